/*
 * Offers a button that opens the reservation page from the customer settings outside the app's own
 * screens.
 */
import { useTranslation } from 'react-i18next'
import { Linking } from 'react-native'

import { toOpenableAddress } from '@/components/html/toOpenableAddress'
import { customerSettings } from '@/customizations/customerSettings'
import { Button } from '@ui/buttons/Button'
import { SectionHeader } from '@ui/cards/SectionHeader'
import { Box } from '@ui/primitives/Box'
import { VStack } from '@ui/primitives/Stack'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

/** The way to the tables of the one venue that takes reservations on a page of its own. */
export function CorvaneBookSection() {
  const { t } = useTranslation()
  // Without an address that can be opened, the section still shows but its button is disabled. The
  // press handler checks the address again, which also narrows its type for openURL.
  const address = toOpenableAddress(customerSettings.corvaneReservationUrl)

  // The promise of openURL is deliberately not awaited: nothing here depends on its outcome.
  return (
    <VStack>
      <SectionHeader title={t('Book a table')} />
      <Box padding={SPACES[16]} borderRadius={RADIUS_PX['2xl']} backgroundColor={COLORS.neutralAlpha[500]}>
        <Button disabled={!address} onPress={() => address && void Linking.openURL(address)}>
          {t('Go to booking site')}
        </Button>
      </Box>
    </VStack>
  )
}
