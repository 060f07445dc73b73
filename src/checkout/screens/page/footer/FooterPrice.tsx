/*
 * Shows the amount due now next to the pay button, as money, money credits or event credits.
 * getFooterAmount decides the unit and the number, and the component disappears when it gives
 * none. While the price is unknown or being fetched again, a skeleton stands in for the number,
 * but the notes below it stay.
 */
import { useTranslation } from 'react-i18next'

import { MembershipTypes } from '@/api/enumerations/wire'
import { useCheckout } from '@/checkout/core/useCheckout'
import { useHostCurrencyFormat } from '@/host/currency/useHostCurrencyFormat'
import { formatNumber } from '@/i18n/formatNumber'
import { roundNumber } from '@shared/numbers'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { HStack, VStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { getFooterAmount } from './footerRules'

/**
 * Plain money has no entry, so the lookup below has to rule out that unit first.
 */
const unitTypes = {
  'money-credits': MembershipTypes.PACKAGE_MONEY,
  'event-credits': MembershipTypes.PACKAGE_EVENTS,
} as const

/** What is paid now, beside the button that pays it. */
export function FooterPrice() {
  const { t } = useTranslation()
  const { formatHostCurrencyValue } = useHostCurrencyFormat()
  // getFooterAmount builds a new object on each call, so the two fields are selected apart as
  // plain values, which compare equal when nothing has changed.
  const unit = useCheckout(checkout => getFooterAmount(checkout)?.unit)
  const amount = useCheckout(checkout => getFooterAmount(checkout)?.amount)
  const isPriceKnown = useCheckout(({ priceInfo }) => priceInfo.isPriceKnown && !priceInfo.isPriceFetching)
  const isOnlyPartDue = useCheckout(
    ({ paymentPlanState, tuitionState }) => paymentPlanState.applyPaymentPlan || tuitionState.isTuitionActive,
  )

  // Compared with undefined on purpose: an amount of 0 is still shown, as when tuition leaves
  // nothing due now.
  if (unit === undefined || amount === undefined) return null

  const value = unit === 'event-credits' ? formatNumber(roundNumber(amount)) : formatHostCurrencyValue(amount)
  // Skipped notes are false and get filtered out. Money credits under a payment plan give two
  // notes joined by a space; plain money paid in full gives none, and the line is left out.
  const notes = [
    unit !== 'money' && t(`currency-${unitTypes[unit]}`, { count: amount }),
    isOnlyPartDue && t('Due now'),
  ].filter(note => note !== false)

  return (
    <VStack width="35%" justifyContent="center">
      {isPriceKnown ? (
        <HStack alignItems="center" gap={SPACES[4]}>
          {unit === 'event-credits' && <Icon name={PlavernIcon.EventCreditsOutline_20} />}
          <Text variant="bodyBold" numberOfLines={1} adjustsFontSizeToFit>
            {value}
          </Text>
        </HStack>
      ) : (
        <Skeleton width="80%" height={SPACES[22]} borderRadius={RADIUS_PX.lg} />
      )}
      {notes.length > 0 && (
        <Text variant="footnote" color={COLORS.secondary[500]}>
          {notes.join(' ')}
        </Text>
      )}
    </VStack>
  )
}
