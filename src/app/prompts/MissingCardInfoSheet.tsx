/*
 * Names the hosts that lack a card for a renewing membership and offers to add one or to dismiss
 * the matter. The choice goes back as the sheet's result to useMissingCardInfoChecker, which opens
 * the card screen or remembers the dismissal.
 */
import { useTranslation } from 'react-i18next'
import { ScrollView } from 'react-native-actions-sheet'

import { ActionSheet } from '@/components/sheets/ActionSheet'
import { closeSheet } from '@/components/sheets/closeSheet'
import type { SheetPayload, SheetResult } from '@/navigation/sheetTypes'
import type { SheetViewProps } from '@/navigation/sheetViews'
import { Button } from '@ui/buttons/Button'
import { ButtonVariant } from '@ui/buttons/buttonLooks'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

/**
 * The default payload keeps the destructuring from throwing when the sheet is rendered without
 * one.
 */
export function MissingCardInfoSheet({
  sheetId,
  payload: { missingCards } = { missingCards: [] },
}: SheetViewProps<SheetPayload<'missing-card-info'>>) {
  const { t } = useTranslation()
  // Hosts "A & B" and "C" give "A & B, C". The minus in {{-hosts}} below turns off i18next's
  // escaping, which would otherwise garble the ampersand.
  const hosts = missingCards.map(({ hostName }) => hostName).join(', ')

  const answer = (result: SheetResult<'missing-card-info'>) => void closeSheet(sheetId, result)

  return (
    <ActionSheet id={sheetId} mustAnswer>
      {/* The names of many hosts are taller than a phone. */}
      <ScrollView>
        <VStack padding={SPACES[24]} gap={SPACES[24]}>
          <Text variant="title3" role="heading">
            {t('It looks like you have a renewing membership and no saved card for {{-hosts}}', { hosts })}
          </Text>
          <VStack gap={SPACES[8]}>
            <Button variant={ButtonVariant.SUBTLE} onPress={() => answer('add')}>
              {t('Add card')}
            </Button>
            <Button variant={ButtonVariant.SUBTLE} schema="secondary" onPress={() => answer('dismiss')}>
              {t('Dismiss')}
            </Button>
          </VStack>
        </VStack>
      </ScrollView>
    </ActionSheet>
  )
}
