import { PaymentType } from '@/api/enumerations/entities'
import { MembershipTypes } from '@/api/enumerations/wire'
import { describeEntity } from '@/checkout/core/kinds/kinds'

import { type BasePriceInput, getBasePrice, getDefaultDynamicPrice, hasDynamicPrice } from './basePrice'
import { getItemDiscountValue, getPaymentPlanDiscountForAllTickets } from './discountValue'
import { OfferStatus } from './offer'
import type { CheckoutDiscount, CheckoutPaymentPlan } from './priceTypes'

export type ItemPriceInput = BasePriceInput & {
  numberOfTickets: number
  /** What the member has named. */
  userSelectedDynamicPrice?: number
  /** Offered, and switched on. */
  appliedPaymentPlan?: CheckoutPaymentPlan
  discount?: CheckoutDiscount
  isDepositPayment: boolean
}

/** The price before taxes and fees. */
export const getItemPrice = ({
  numberOfTickets,
  userSelectedDynamicPrice,
  appliedPaymentPlan,
  discount,
  isDepositPayment,
  ...input
}: ItemPriceInput) => {
  const { entity, offerState } = input
  const base = getBasePrice(input)
  const { isPricedAsWhole, isPriceProrated, isTrial } = describeEntity(entity) ?? {}
  const isDynamic = hasDynamicPrice(base)
  const userSelectedDynamicPriceDefault = getDefaultDynamicPrice(base)
  const userSelectedDynamicPriceFinal = isDynamic
    ? (userSelectedDynamicPrice ?? userSelectedDynamicPriceDefault)
    : undefined

  // The offer has a price of its own, so it withdraws the plan.
  const plan = offerState.offerStatus === OfferStatus.ACTIVE ? undefined : appliedPaymentPlan
  const pricePerTicket = plan?.initialAmountInCurrency ?? userSelectedDynamicPriceFinal ?? base.fixedPrice
  const priceBasePerTicket = pricePerTicket ?? 0

  const originalPriceBase = priceBasePerTicket * (isPricedAsWhole ? 1 : numberOfTickets)
  const priceBase = isDepositPayment ? base.deposit || originalPriceBase : originalPriceBase
  const priceDiscount = plan
    ? getPaymentPlanDiscountForAllTickets(
        discount?.type,
        plan.discountInfo?.initialPaymentDiscount,
        numberOfTickets,
      )
    : getItemDiscountValue(priceBase, discount, isPriceProrated)

  const priceFinal = priceBase - priceDiscount

  const getRenewalPrice = () => {
    if (isTrial || !base.renewalPrice) return base.renewalPrice
    const isFirstPeriodFree = priceFinal === 0 && !plan
    return isFirstPeriodFree ? (userSelectedDynamicPriceFinal ?? base.renewalPrice) : undefined
  }
  const renewalPrice = getRenewalPrice()
  // In full after a first period that costs nothing: a note tells of renewals that a code counts for, too.
  const renewalDiscount = isTrial ? getItemDiscountValue(renewalPrice, discount, isPriceProrated) : 0

  return {
    isPriceMissing: !entity || pricePerTicket === undefined,
    dynamicPriceMin: base.dynamicPriceMin,
    dynamicPriceMax: base.dynamicPriceMax,
    userSelectedDynamicPriceDefault,
    userSelectedDynamicPriceFinal,
    priceBasePerTicket,
    originalPriceBase,
    priceBase,
    priceDiscount,
    priceFinal,
    renewalPrice: renewalPrice || undefined,
    renewalDiscount,
    renewalPriceFinal: renewalPrice ? renewalPrice - renewalDiscount : undefined,
    priceInEventCredits: base.priceInEventCredits,
    priceRulesIds: base.priceRulesIds,
    deposit: base.deposit,
  }
}

/** A deposit is paid only where it is a part of the price. */
export const isDepositOffered = ({
  deposit,
  originalPriceBase,
}: {
  deposit?: number | null
  originalPriceBase: number
}) => deposit != null && deposit > 0 && deposit < originalPriceBase

type TaxInput = {
  paymentType?: PaymentType
  membershipType?: MembershipTypes
  isVatAppliedToMoneyCreditPurchases?: boolean
}

/** Credits were taxed when they were bought; money credits are at some hosts taxed when they are spent. */
export const areTaxesApplied = ({
  paymentType,
  membershipType,
  isVatAppliedToMoneyCreditPurchases = false,
}: TaxInput) =>
  paymentType !== undefined &&
  (paymentType !== PaymentType.MEMBERSHIP ||
    (membershipType === MembershipTypes.PACKAGE_MONEY && isVatAppliedToMoneyCreditPurchases))
