/*
 * Builds the price summary from the checkout state: rows for what is bought, then discount, tax,
 * fees and total, then the notes. getSummaryAmounts decides which lines exist, and an undefined
 * amount means no row; the section adds labels, formatting and loading states. The rows for the
 * item and for guest passes share one value, which is a plan's name rather than an amount when a
 * subscription pays.
 */
import type { TFunction } from 'i18next'
import { useTranslation } from 'react-i18next'

import { EntityType, PaymentType } from '@/api/enumerations/entities'
import type { Membership } from '@/api/records/memberships'
import { useCheckout } from '@/checkout/core/useCheckout'
import { Separator } from '@ui/cards/Separator'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { useDiscountTexts } from '../discount/useDiscountTexts'
import { getEntityName } from './getEntityName'
import { getSummaryAmounts } from './summaryAmounts'
import { SummaryNotes } from './SummaryNotes'
import { SummaryRow } from './SummaryRow'
import { useHostPriceFormat } from './useHostPriceFormat'

/** How the price is made. */
export function SummarySection() {
  const { t } = useTranslation()
  const cart = useCheckout(checkout => checkout.cart)
  const priceInfo = useCheckout(checkout => checkout.priceInfo)
  const derivedData = useCheckout(checkout => checkout.derivedData)
  const discount = useCheckout(({ discountState }) => discountState.discount)
  const boughtMemberships = useCheckout(({ membershipState }) => membershipState.boughtMemberships)
  const { isGuestPass, includeMainTicket, additionalTicketCount, totalTicketCount } = useCheckout(
    ({ additionalTicketsState }) => additionalTicketsState,
  )
  const formatPrice = useHostPriceFormat()
  const { getDiscountLabel } = useDiscountTexts()

  const { entity, paymentType } = cart
  const { isPriceFetching } = priceInfo
  const amounts = getSummaryAmounts({ cart, priceInfo, derivedData })

  // An empty string when there is no tax mark; the item's label filters it out before joining, so
  // no blank is left at its end.
  const taxLabel = amounts.isWithoutTax ? t('host.checkout.summary.excludingTax.label') : ''
  // With guest passes the guests have a row of their own, so the member's row counts 1. Otherwise
  // one row stands for all: a member with two drop-in guests gives x3.
  const quantity = `x${isGuestPass ? 1 : totalTicketCount}`
  const isFreeTrial = derivedData.isMoneyPayment && derivedData.isMembershipFreeTrial
  // A subscription's row shows the name of the first bought membership and needs no price, so it
  // never waits for one. Other payments show a skeleton until a price is known; a later refetch
  // alone doesn't bring it back, unlike in the rows for tax, fees and total.
  const item = {
    value: derivedData.isSubscription ? (boughtMemberships[0]?.name ?? '') : formatPrice(amounts.item),
    isLoading: !derivedData.isSubscription && !priceInfo.isPriceKnown,
  }
  // False when guests come on passes without the member. If no guest has been added either, the
  // empty message takes the place of both rows.
  const isItemShown = !isGuestPass || includeMainTicket
  // Picks the label of the fee row; the amount is the same either way.
  const isFeeOfCard = paymentType === PaymentType.CARD || paymentType === PaymentType.APPLE_OR_GOOGLE_PAY

  // Returns false for a missing amount, which React renders as nothing.
  const renderAmount = (label: string, amount?: number) =>
    amount !== undefined && (
      <SummaryRow label={label} value={formatPrice(amount)} isLoading={isPriceFetching} />
    )

  return (
    <VStack gap={SPACES[8]}>
      {isItemShown && (
        <SummaryRow
          label={
            (isFreeTrial && entity?.type === EntityType.MEMBERSHIP && getTrialLabel(entity.data, t)) ||
            [getEntityName(entity, t), quantity, taxLabel].filter(Boolean).join(' ')
          }
          {...item}
        />
      )}
      {isGuestPass && additionalTicketCount > 0 && (
        <SummaryRow
          label={t('host.checkout.summary.guestPassesRow.label', { count: additionalTicketCount })}
          {...item}
        />
      )}
      {!isItemShown && additionalTicketCount === 0 && (
        <Text variant="footnote" color={COLORS.secondary[500]}>
          {t('host.checkout.summary.emptyMessage.text')}
        </Text>
      )}
      {amounts.discount !== undefined && (
        <SummaryRow
          // Without a tax mark the text has two blanks in a row.
          label={t('host.checkout.summary.discountRow.label', {
            taxLabel,
            code: getDiscountLabel(discount),
          }).replace(/ +/g, ' ')}
          value={formatPrice(amounts.discount)}
        />
      )}
      {renderAmount(t('host.checkout.summary.taxRateRow.label', { taxRate: priceInfo.taxRate }), amounts.tax)}
      {renderAmount(t('host.checkout.summary.serviceFeeRow.label'), amounts.serviceFee)}
      {renderAmount(
        t(`host.checkout.summary.${isFeeOfCard ? 'cardFeeRow' : 'processingFeeRow'}.label`),
        amounts.cardFee,
      )}
      {amounts.total !== undefined && (
        <>
          <Separator color={COLORS.gray[400]} />
          <SummaryRow
            label={t('host.checkout.summary.totalRow.label')}
            value={formatPrice(amounts.total)}
            isLoading={isPriceFetching}
            isEmphasized
          />
        </>
      )}
      <SummaryNotes />
    </VStack>
  )
}

/** A trial that costs something isn't called free; one without a length goes by the plan's name. */
const getTrialLabel = ({ freeTrialDurationInDays: days, paidTrialAmount }: Membership, t: TFunction) => {
  // No length, or 0 days, gives undefined, and the caller's || then falls back to name, quantity
  // and tax mark.
  if (!days) return undefined
  // A paid amount of 0 counts as free. With 7 days and an amount of 5, the text has the form
  // "7-day trial".
  return paidTrialAmount
    ? t('{{count}}-day trial', { count: days })
    : t('host.checkout.summary.membershipFreeTrial.label', { freeTrialDuration: days, count: days })
}
