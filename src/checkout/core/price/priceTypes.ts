import type { DiscountCodeType, DiscountedPaymentPlans, DiscountVerification } from '@/api/records/discounts'
import type { PaymentPlanEntry } from '@/api/records/payments'
import type { TuitionInstallments } from '@/api/records/sessions'
import type { RequiredRead } from '@/checkout/core/requiredRead'

export type InstallmentSchedule =
  { type: 'days_after_purchase'; daysAfterPurchase: number } | { type: 'fixed_date'; date: Date }

export type PaymentPlanInstallment = Pick<PaymentPlanEntry, 'amountInCurrency'> & {
  schedule: InstallmentSchedule
  discountAmountInCurrency?: number | null
}

/** All amounts are for one ticket. */
export type CheckoutPaymentPlan = {
  initialAmountInCurrency: number
  orderedInstallments: PaymentPlanInstallment[]
  /** Only in a plan that a code has discounted. */
  discountInfo?: Omit<DiscountedPaymentPlans, 'plans'> & { initialAmountInCurrencyAfterDiscount: number }
}

export const DiscountVariant = { CODE: 'code', OFFER: 'offer' } as const

type CodeDiscount = Omit<DiscountVerification, 'discountedPaymentPlans'> & {
  variant: typeof DiscountVariant.CODE
}
export type CheckoutDiscount =
  | CodeDiscount
  | {
      variant: typeof DiscountVariant.OFFER
      type: Extract<DiscountCodeType, 'value'>
      appliedDiscount: number
    }

/** What a verified code leaves. */
export type DiscountCodeInfo = {
  discount: Omit<DiscountVerification, 'discountedPaymentPlans'>
  paymentPlan?: CheckoutPaymentPlan
  /** For which it was verified. */
  sessionId?: number
}

/** The price as the thing's own record tells it, before tickets, deposit and discount. */
export type BasePrice = {
  /** Missing while it isn't known: that is no price of 0. */
  fixedPrice?: number
  dynamicPriceMin?: number
  dynamicPriceMax?: number
  priceInEventCredits?: number
  /** What a membership costs after its trial or its first period. */
  renewalPrice?: number
  deposit?: number | null
  priceRulesIds: number[]
}

/** Amounts are in the host's currency and never rounded: only where they are shown. */
export type ItemPriceInfo = {
  /** Between which amounts the member names the price. */
  dynamicPriceMin?: number
  dynamicPriceMax?: number
  userSelectedDynamicPriceDefault?: number
  userSelectedDynamicPriceFinal?: number
  priceDiscount: number
  priceDiscountWithoutTaxes: number
  /** Due now, before the discount: all tickets, or the deposit. */
  priceBase: number
  priceBasePerTicket: number
  priceBaseWithoutTaxes: number
  /** Due now after the discount: what the purchase sends. */
  priceFinal: number
  /** What the member pays now. */
  priceFinalWithFeesTaxesDiscount: number
  priceFinalTax: number
  creditCardFeeInCurrency: number
  customerFeeInCurrency: number
  taxRate?: number
  priceInEventCredits?: number
  priceRulesIds?: number[]
  /** Only after a trial, or after a first period that costs nothing. */
  renewalPriceFinal?: number
  renewalPriceFinalWithFeesTaxesDiscount?: number
  isRenewalPriceFetching: boolean
  /** Some of it isn't there yet, or could not be read. */
  isPriceFetching: boolean
  /** Its taxes or fees could not be read. */
  isPriceFailed: boolean
  /** False while there is no price, its request failed, or it still belongs to earlier choices: not payable, not free. */
  isPriceKnown: boolean
  originalPriceBase: number
  deposit?: number | null
}

export type PriceDerivedData = {
  totalPriceInCredits: number
  /** Nothing is due, now or later; but so is a trial that costs nothing. */
  isFreeBooking: boolean
  /** Nothing is due now, but payments follow, by a means that is left for them. */
  isAllDueLater: boolean
  isPriceProrated: boolean
  isDynamicPricePending: boolean
  isDynamicPriceActive: boolean
}

export type PaymentPlanState = {
  paymentPlan?: CheckoutPaymentPlan
  isPaymentPlanFetching: boolean
  applyPaymentPlan: boolean
  selectApplyPaymentPlan: (isApplied: boolean) => void
}

export type TuitionState = {
  isTuitionAvailable: boolean
  isTuitionActive: boolean
  tuitionData: TuitionInstallments | null
  tuitionRead: RequiredRead
  hasDueNowRegistrationFee: boolean
  /** It is chosen, and all of it is paid later. */
  isNothingDueNow: boolean
  registrationFeePriceInfo: ItemPriceInfo
  selectIsTuitionActive: (isActive: boolean) => void
}
