/*
 * Shows a fixed title and text about the last-minute offer. It reads nothing from the checkout, so
 * whoever renders it decides whether an offer applies.
 */
import { useTranslation } from 'react-i18next'

import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

/** Tells that the booking answers a last-minute offer. */
export function OfferSection() {
  const { t } = useTranslation()

  return (
    <VStack gap={SPACES[4]}>
      <Text variant="subhead">{t('host.checkout.offerSection.lastMinute.title')}</Text>
      <Text variant="caption1">{t('host.checkout.offerSection.lastMinute.text')}</Text>
    </VStack>
  )
}
