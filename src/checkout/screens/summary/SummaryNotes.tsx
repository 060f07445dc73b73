/*
 * Shows the footnotes below the price lines, each under its own condition, so several can appear
 * together or none. The facts come from the checkout state: proration, payment kind, discount,
 * deposit and the class to be booked along with the purchase. Amounts go through
 * useHostPriceFormat and so read like those in the rows above. The member gets no action here; it
 * is text alone.
 */
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'

import { EntityType } from '@/api/enumerations/entities'
import { DiscountVariant } from '@/checkout/core/price/priceTypes'
import { useCheckout } from '@/checkout/core/useCheckout'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { AutoBookSentence } from '../memberships/AutoBookSection'
import { useHostPriceFormat } from './useHostPriceFormat'

/** What the amounts alone don't tell: part of a period, a trial, a deposit. */
export function SummaryNotes() {
  const { t } = useTranslation()
  const entity = useCheckout(({ cart }) => cart.entity)
  const priceInfo = useCheckout(checkout => checkout.priceInfo)
  const { isPriceProrated, isMoneyPayment, isMembershipFreeTrial } = useCheckout(
    ({ derivedData }) => derivedData,
  )
  const discount = useCheckout(({ discountState }) => discountState.discount)
  const isDepositPayment = useCheckout(({ depositPaymentState }) => depositPaymentState.isDepositPayment)
  // The class may have filled up while the member was on the second page.
  const isWaitlistBooked = useCheckout(
    ({ cart: { autoBookEntity, isAutoBookingSelected } }) =>
      isAutoBookingSelected &&
      autoBookEntity?.type === EntityType.SESSION &&
      autoBookEntity.data.isWaitlistJoin,
  )
  const formatPrice = useHostPriceFormat()

  // False unless a discount code also covers renewals; a count of 0 or none gives false too.
  // Otherwise the object is handed whole to the translation, which picks its plural by count: a
  // code valid for 3 renewals gives count 3.
  const codeForRenewals = discount?.variant === DiscountVariant.CODE &&
    !!discount.numberOfRenewalsDiscountIsValidFor && {
      code: discount.usedCode,
      count: discount.numberOfRenewalsDiscountIsValidFor,
    }
  // The renewal price is undefined when there is none to tell; the renewal note then needs a free
  // trial to appear. While that price is being fetched, a skeleton holds its place.
  const { priceFinalWithFeesTaxesDiscount, renewalPriceFinalWithFeesTaxesDiscount } = priceInfo

  // The two notes on a code exclude each other through isPriceProrated: a prorated price gets its
  // own wording, and the general one is left to memberships that renew by themselves. The deposit
  // note tells what is still to be paid: with an original base of 100 and a deposit base of 30, it
  // says 70.
  return (
    <>
      {isPriceProrated && <Note>{t('host.checkout.summary.proratedFootnote.text')}</Note>}
      {isPriceProrated && codeForRenewals && (
        <Note>{t('host.checkout.summary.proratedDiscountFootnote.text', codeForRenewals)}</Note>
      )}
      {isMoneyPayment &&
        (isMembershipFreeTrial || renewalPriceFinalWithFeesTaxesDiscount !== undefined) &&
        entity?.type === EntityType.MEMBERSHIP &&
        (priceInfo.isRenewalPriceFetching ? (
          <Skeleton height={SPACES[16]} borderRadius={RADIUS_PX.full} />
        ) : (
          <Note>
            {t('host.checkout.summary.membershipRenewalPriceFootnote.text', {
              freeTrialPrice: formatPrice(priceFinalWithFeesTaxesDiscount),
              regularPrice: formatPrice(renewalPriceFinalWithFeesTaxesDiscount ?? 0),
              duration: entity.data.duration,
              count: entity.data.duration ?? 1,
              durationUnit: t(entity.data.durationUnit, { count: entity.data.duration ?? 1 }),
            })}
          </Note>
        ))}
      {!isPriceProrated &&
        entity?.type === EntityType.MEMBERSHIP &&
        entity.data.autoRenew &&
        codeForRenewals && (
          <Note>{t('host.checkout.summary.renewalDiscountFootnote.text', codeForRenewals)}</Note>
        )}
      {isWaitlistBooked && (
        <Note>
          <AutoBookSentence />
        </Note>
      )}
      {isDepositPayment && (
        <Note>
          {t('host.checkout.summary.depositFootnote.text', {
            restAmountToPay: formatPrice(priceInfo.originalPriceBase - priceInfo.priceBase),
          })}
        </Note>
      )}
    </>
  )
}

/**
 * Gives the notes one look; the fragment above adds no wrapper, so their spacing is up to the
 * parent's stack.
 */
function Note({ children }: { children: ReactNode }) {
  return (
    <Text variant="caption1" color={COLORS.secondary[500]}>
      {children}
    </Text>
  )
}
