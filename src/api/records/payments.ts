import type { PaymentMethodTypes } from '@/api/enumerations/entities'
import type { MemberBoughtMembershipSeriesCompatibilityDtoIncompatibility } from '@/api/enumerations/generated'
import type { PaymentStatus } from '@/api/enumerations/payments'
import type {
  BoughtMembershipMoneyCreditsType,
  MembershipTypes,
  ResponseStatus,
  WaiverType,
} from '@/api/enumerations/wire'

import type { HandwrittenSignature } from './signature'

/** The answer of every pay call. `Purchased` is the bought record, where the call returns one. */
export type PaymentResponse<Purchased = unknown> =
  | { status: typeof ResponseStatus.SUCCESS_RESPONSE_STATUS; payload?: Purchased }
  | {
      status:
        | typeof ResponseStatus.REDIRECT_RESPONSE_STATUS
        | typeof ResponseStatus.REDIRECT_TO_EXTERNAL_CHECKOUT_STATUS
      payload: { redirectToUrl: string; paymentTransactionId: number }
    }
  | {
      status: typeof ResponseStatus.REQUIRES_PAYMENT_METHOD_STATUS
      /** The secret is for the payment SDK alone: never show, log or store it. */
      payload: { clientSecret: string; paymentTransactionId: number }
    }

export type PaymentTransactionStatus = {
  status: PaymentStatus
  /** How many of the bought items exist so far. */
  purchasedItemsCount: number
  items?: { id: number }[] | null
}

export type PaymentPlanEntry = {
  amountInCurrency: number
  /** 0 is the amount due at purchase. */
  daysAfterPurchase: number | null
  installmentDate: string | null
}

export type PaymentPlan = { entries: PaymentPlanEntry[] }

export type RestrictionReasonType =
  'age-restriction-birthday-missing' | 'age-restriction-incompatible-age' | 'tag-restriction' | 'other'

/** Whether a member account may book or buy something. */
export type RestrictionCheck = {
  hasRestrictedAccess: boolean
  reasonType?: RestrictionReasonType | null
  anyChildHasAccess: boolean
}

export type GuestUsageData = {
  guestCombinedUsageLimits?: { baseLimit?: number | null; used?: number | null } | null
  priceInEventCredits: number
  isGuestPassNewCustomersOnly: boolean
}

/** A bought membership as a means of payment. */
export type CompatibleBoughtMembership = {
  id: number
  /** Credits that belong to no plan have neither a plan nor a name. */
  membershipId: number | null
  name: string | null
  type: MembershipTypes
  classesLeft: number | null
  totalClasses: number | null
  moneyLeft: number | null
  totalMoney: number | null
  /** Null counts as real money. */
  moneyCreditsType: BoughtMembershipMoneyCreditsType | null
  hostId: number
  startDate: string | null
  endDate: string | null
  /** Why it can't pay for this purchase. */
  incompatibility?: string
  /** It may pay all the same. */
  allowOverbooking: boolean
  guestUsageData: GuestUsageData | null
}

export type SeriesCompatibility = {
  incompatibility: MemberBoughtMembershipSeriesCompatibilityDtoIncompatibility | null
}

/** The payment method as pay calls carry it: without card details and form data. */
export type SentPaymentMethod =
  | { type: typeof PaymentMethodTypes.CARD; id: string }
  | { type: typeof PaymentMethodTypes.CARD; isApplePay: true }
  | { type: typeof PaymentMethodTypes.CARD; isGooglePay: true }
  | { type: typeof PaymentMethodTypes.BECS }
  | { type: typeof PaymentMethodTypes.ACH_DIRECT_DEBIT; id?: string }
  | { type: typeof PaymentMethodTypes.IDEAL }

export type SentCard = Extract<SentPaymentMethod, { id: string }>

export type BillingAddress = {
  address: string
  city: string
  country: string
  zipcode: string
}

/** The one thing that is being bought, as query parameters name it. */
export type EntityIdVariable = {
  sessionId?: number
  appointmentServiceId?: number
  appointmentVenueId?: number
  appointmentReservationId?: number
  membershipId?: number
  videoId?: number
  courseId?: number
  productId?: number
  variantId?: number
}

/** Answers by the customer field's id. */
export type CustomerFieldAnswers = Record<string, string>

export type WaiverAcceptance = {
  /** The documents that were not accepted before. */
  waiverTypes: WaiverType[]
  isWaiverAccepted: boolean
  signature: HandwrittenSignature | null
}

/** What every purchase says about its buyer. */
export type PurchaseRequest = Partial<WaiverAcceptance> & {
  customerFields: CustomerFieldAnswers
  homeLocationId?: number
  /** Only when it isn't the signed-in member's own account. */
  buyForMemberId?: number
}
