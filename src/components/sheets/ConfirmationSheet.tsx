/*
 * Puts a yes-or-no question in a sheet and sends the reply back through `closeSheet`, so that
 * whoever opened the sheet gets it as the result. The payload brings the texts and the looks, and
 * what it leaves out falls back to defaults here. Both buttons and the header's close button share
 * one function, so each of them settles the question with a boolean.
 */
import { useTranslation } from 'react-i18next'

import { ScreenHeader } from '@/components/modals/ScreenHeader'
import type { SheetPayload } from '@/navigation/sheetTypes'
import type { SheetViewProps } from '@/navigation/sheetViews'
import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { ActionSheet } from './ActionSheet'
import { closeSheet } from './closeSheet'

/** Asks for a yes or no: answers true, false, or nothing when it is closed by a tap outside it. */
export function ConfirmationSheet({ sheetId, payload = {} }: SheetViewProps<SheetPayload<'confirmation'>>) {
  const { t } = useTranslation()
  // With an empty payload the sheet still works: two subtle buttons, "Yes" and "No", with neither
  // header nor description.
  const {
    name,
    description,
    confirmButtonLabel,
    confirmButtonVariant = ButtonVariant.SUBTLE,
    isDestructive = false,
    cancelButtonLabel,
    cancelButtonVariant = ButtonVariant.SUBTLE,
    safeAreaBottom = false,
  } = payload

  // Closing is asynchronous, but a press handler has nothing to wait for, so the promise is
  // dropped.
  const answer = (isConfirmed: boolean) => void closeSheet(sheetId, isConfirmed)

  // The header's close button counts as a no. Without a name there is no header, which leaves the
  // two buttons.
  return (
    <ActionSheet id={sheetId} useBottomSafeAreaPadding={safeAreaBottom}>
      {!!name && <ScreenHeader title={name} backgroundColor={COLORS.white} onClose={() => answer(false)} />}
      <VStack padding={SPACES[24]} gap={SPACES[24]}>
        {!!description && <Text variant="title3">{description}</Text>}
        <VStack gap={SPACES[8]}>
          <Button
            variant={confirmButtonVariant}
            schema={isDestructive ? 'danger' : 'primary'}
            onPress={() => answer(true)}
          >
            {confirmButtonLabel || t('Yes')}
          </Button>
          <Button variant={cancelButtonVariant} onPress={() => answer(false)}>
            {cancelButtonLabel || t('No')}
          </Button>
        </VStack>
      </VStack>
    </ActionSheet>
  )
}
