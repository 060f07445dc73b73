import type { PaymentPlanEntry } from './payments'

export type DiscountCodeType = 'value' | 'percentage'

export type DiscountedPaymentPlanEntry = PaymentPlanEntry & {
  amountInCurrencyAfterDiscount: number
  discountAmountInCurrency?: number | null
}

export type DiscountedPaymentPlans = {
  plans: DiscountedPaymentPlanEntry[]
  discountCodeType: DiscountCodeType
  /** For one ticket. */
  initialPaymentDiscount: number
}

export type DiscountVerification = {
  type: DiscountCodeType
  /** An amount in the host's currency, or a percentage. */
  appliedDiscount: number
  /** The code as the server accepted it, sent back as `discountCode`. */
  usedCode: string
  /** When set, a membership's prorated first price gets no discount. */
  numberOfRenewalsDiscountIsValidFor: number | null
  discountedPaymentPlans?: DiscountedPaymentPlans
}

export type DiscountVerifyRequest = {
  /** The server only checks the code. */
  price: 0
  accessCode: string
  sessionId?: number
  videoId?: number
  courseId?: number
  membershipId?: number
  appointmentServiceId?: number
  productId?: number
  isCustomGiftCard: boolean
  isMembershipProrated: boolean
}
