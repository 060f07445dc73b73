/*
 * Asks the member to confirm that a booking beyond the membership's limit will be charged at
 * renewal. The sheet decides nothing itself: it closes with true for using the membership and
 * false for cancelling, and leaves it to the opener to act on that answer.
 */
import { useTranslation } from 'react-i18next'

import { ActionSheet } from '@/components/sheets/ActionSheet'
import { closeSheet } from '@/components/sheets/closeSheet'
import type { SheetPayload } from '@/navigation/sheetTypes'
import type { SheetViewProps } from '@/navigation/sheetViews'
import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

/** Asks before a subscription pays for more than it holds. */
export function MembershipOverbookingSheet({
  sheetId,
  payload,
}: SheetViewProps<SheetPayload<'membership-overbooking'>>) {
  const { t } = useTranslation()
  // Comes after the translation hook, since hooks must run in the same order on each render.
  if (!payload) return null

  // The English sentence is also the key of its translation, so it has to match letter for letter,
  // including the two spaces after the price. The price arrives already formatted.
  return (
    <ActionSheet id={sheetId}>
      <VStack gap={SPACES[16]} padding={SPACES[24]}>
        <Text variant="title3" role="heading">
          {t('Confirm overbooking')}
        </Text>
        <Text>
          {t(
            'Your selected membership has already reached its limit of bookings; but you can overbook, which means you will be charged {{price}}  for the booking when your membership renews.',
            { price: payload.formattedPrice },
          )}
        </Text>
        <VStack gap={SPACES[8]}>
          <Button onPress={() => void closeSheet(sheetId, true)}>{t('Use membership')}</Button>
          <Button
            variant={ButtonVariant.SUBTLE}
            schema="secondary"
            onPress={() => void closeSheet(sheetId, false)}
          >
            {t('Cancel')}
          </Button>
        </VStack>
      </VStack>
    </ActionSheet>
  )
}
