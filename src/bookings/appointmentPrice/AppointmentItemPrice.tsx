/*
 * Shows a price in currency, in credits, in both or not at all. getShownPrices turns the host's
 * setting and the two hiding flags into an ordered list of kinds, and each kind becomes a row of
 * its own, aligned to the right. An empty list leaves an empty stack.
 */
import { useTranslation } from 'react-i18next'

import { MembershipTypes } from '@/api/enumerations/wire'
import { useHost } from '@/host/context/useHost'
import { useHostCurrencyFormat } from '@/host/currency/useHostCurrencyFormat'
import { HStack, VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

import { getShownPrices } from './getShownPrices'

interface AppointmentItemPriceProps {
  /** Of the row that the price stands in. */
  color?: string
  listPrice: number
  /** What the member pays, where it differs. */
  price?: number
  /**
   * Formatted as it is: a differing price affects the currency row alone.
   */
  credits: number
  /** "+ " for what comes on top. */
  prefix?: string
  isCurrencyHidden?: boolean
  areCreditsHidden?: boolean
}

/** What an appointment or an add-on costs, told in the way that the host has chosen. */
export function AppointmentItemPrice({
  color,
  listPrice,
  price = listPrice,
  credits,
  prefix = '',
  ...hidden
}: AppointmentItemPriceProps) {
  const { t } = useTranslation()
  const { host } = useHost()
  const { formatHostCurrencyValue, formatHostMembershipValue } = useHostCurrencyFormat()
  // Undefined while there is no host or setting, which getShownPrices treats as currency only.
  const behaviour = host?.appointmentSettings?.priceDisplayBehaviour

  return (
    <VStack alignItems="flex-end">
      {getShownPrices({ behaviour, ...hidden }).map((kind, index) => {
        // The first kind gets the larger text; a later one is smaller and has the separator before
        // it. With listPrice 50, price 40, credits 2, prefix "+ " and currency first, row one
        // holds a struck-out "+ 50" and "+ 40", row two the separator and "+ 2", each amount in
        // the host's format. A price of 0 still counts as differing, since only undefined falls
        // back to listPrice.
        const variant = index === 0 ? 'footnote' : 'caption2'
        return (
          <HStack key={kind} gap={SPACES[4]} alignItems="center" justifyContent="flex-end" flexWrap="wrap">
            {index > 0 && (
              <Text variant={variant} color={color} style={styles.price}>
                {t('appointment.itemPrices.separator')}
              </Text>
            )}
            {kind === 'currency' && price !== listPrice && (
              <Text variant={variant} color={color} strikeThrough style={styles.listPrice}>
                {prefix + formatHostCurrencyValue(listPrice)}
              </Text>
            )}
            <Text variant={variant} color={color} style={styles.price}>
              {prefix +
                (kind === 'currency'
                  ? formatHostCurrencyValue(price)
                  : formatHostMembershipValue(credits, MembershipTypes.PACKAGE_EVENTS))}
            </Text>
          </HStack>
        )
      })}
    </VStack>
  )
}

const styles = createStyles({
  price: { opacity: 0.7 },
  // Fainter than the price, and still to be read.
  listPrice: { opacity: 0.5 },
})
