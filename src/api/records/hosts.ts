import type {
  AppointmentCheckoutFlowParts,
  AppointmentRandomPickingModes,
  PaymentMethodTypes,
} from '@/api/enumerations/entities'
import type { CustomerFieldDtoType } from '@/api/enumerations/generated'
import type { AppointmentPriceDisplayBehavior, HostReferralConditionOperator } from '@/api/enumerations/wire'

export type HostRegion = {
  id: number
  name: string
}

/** Keys of the host's words for the things that it offers. */
export type HostWordingKeys = {
  sessionTranslationKey?: string | null
  courseTranslationKey?: string | null
  teacherTranslationKey?: string | null
  semesterTranslationKey?: string | null
  businessTranslationKey?: string | null
  retreatTranslationKey?: string | null
  workoutTranslationKey?: string | null
  workoutTrackTranslationKey?: string | null
  customerRankingTranslationKey?: string | null
}

/** The host's account at the payment provider. */
export type HostStripeAccount = {
  /** The platform's id, sent as `stripeConnectedAccountId`. */
  id: number
  /** The payment provider's id, for its SDK. */
  accountId: string | null
  countryCode: string | null
}

export type HostReferralSettings = {
  isEnabled?: boolean
  receivingRequirementsConditionOperator?: HostReferralConditionOperator | null
  spendingThreshold?: number | null
  receivingBuysMembership?: { name: string }[] | null
  rewardAmountForReceivingInMoneyCredits?: number | null
  rewardAmountForReceivingInClassCredits?: number | null
  rewardAmountForGivingInMoneyCredits?: number | null
  rewardAmountForGivingInClassCredits?: number | null
  rewardForReceivingMembership?: { name: string }[] | null
  rewardForGivingMembership?: { name: string }[] | null
}

/** A missing group or setting counts as off, except `enableRealSignatures`, which counts as on. */
export type HostSettings = {
  /** What applies to appointment boards that leave a value unset. */
  appointmentSettings?: {
    boardDefaultCheckoutFlowOrder?: AppointmentCheckoutFlowParts[] | null
    boardDefaultDaysShownInAdvance?: number | null
    boardDefaultStaffRandomPickingMode?: AppointmentRandomPickingModes | null
    boardDefaultVenueRandomPickingMode?: AppointmentRandomPickingModes | null
    priceDisplayBehaviour?: AppointmentPriceDisplayBehavior | null
  } | null
  appointmentWaitlistSettings?: { isEnabled?: boolean } | null
  customerReviewSettings?: { googleReviewLink?: string | null } | null
  giftCardsCheckoutSettings?: {
    enabled?: boolean
    /** The member picks one of the preset values. */
    enableChoice?: boolean
    /** The member enters a value between the two prices, which are decimal texts. */
    enableCustomPrice?: boolean
    customMinPrice?: string | null
    customMaxPrice?: string | null
    expiresAfterDays?: number | null
  } | null
  memberChildrenSettings?: { alwaysShowChildrenWhenBooking?: boolean } | null
  memberHomeLocationSettings?: {
    isEnabled?: boolean
    alwaysRequireHomeLocationOnCheckout?: boolean
  } | null
  memberKeySettings?: { enableManagedMemberKeys?: boolean } | null
  membershipSettings?: {
    disableMembershipCancellationByUser?: boolean
    enableMembershipTransferByMember?: boolean
  } | null
  ondemandSettings?: { disableCourseDripping?: boolean; disableVideoRentals?: boolean } | null
  referralSettings?: HostReferralSettings | null
  sessionSettings?: {
    enableMultipleTickets?: boolean
    enableSubscriptionBasedRecurringBookings?: boolean
    cancelUnsettledBookings?: boolean
    settleUnpaidBookingsBeforeStart?: boolean
    enableSettlementWithSavedPaymentMethod?: boolean
  } | null
  taxSettings?: { isVatAppliedToMoneyCreditPurchases?: boolean } | null
  waiverSettings?: { enableRealSignatures?: boolean } | null
}

/** A host as the server describes it to a member. All its amounts are in its `currency`. */
export type Host = HostSettings & {
  id: number
  name: string
  franchiseName?: string | null
  profileImage: string
  currency?: string | null
  timeZone?: string | null
  /** Only corporate customers' hosts have one. */
  region?: HostRegion | null
  industry: HostWordingKeys & { name: string }
  /** Each word set here wins over the industry's. */
  wordingCustomizations?: HostWordingKeys | null
  customization?: {
    /** Heading of the memberships offered with a session. */
    checkoutEventPacksText?: string | null
    spotPickerSpotColor?: string | null
    spotPickerSpotTakenColor?: string | null
    spotPickerCanvasColor?: string | null
  } | null
  showSpotsRemaining?: boolean
  /** Members sign the four documents below at checkout. */
  showWaiverCheckbox?: boolean
  terms?: string | null
  childWaiverText?: string | null
  membershipWaiver?: string | null
  privacyPolicy?: string | null
  stripeConnect?: HostStripeAccount | null
}

/** What the host offers; it decides which tabs the host shows. */
export type HostEntitiesCount = {
  sessionsCount: number
  appointmentBoardsCount: number
  isWorkoutsAddonEnabled: boolean
  isCustomerRankingVisible: boolean
  ondemandCoursesCount: number
  ondemandVideosCount: number
  membershipsCount: number
  kisiLocksCount: number
  productsCount: number
}

/** Which of the host's documents the member, and the children asked about, have accepted. */
export type MemberWaiversStatus = {
  memberId: number
  hasHostWaiverAccepted: boolean
  hasHostChildWaiverAccepted: boolean
  hasHostMembershipWaiverAccepted: boolean
  hasHostPrivacyPolicyAccepted: boolean
}

export type HostLocation = {
  id: number
  /** Its display name. */
  location: string
}

export type Teacher = {
  id: number
  firstName: string
  lastName: string
  picture?: string | null
  bio?: string | null
  /** The teacher's own price, only in the staff list of an appointment board. */
  appointmentService?: { priceInCurrency: number }
}

export type Tag = {
  id: number
  name: string
  badgeLabel?: string | null
}

/** A question that the host asks its members at checkout, or about a new child account. */
export type CustomerField = {
  id: number
  type: CustomerFieldDtoType
  label: string
  /** Shown at checkout in place of `label`. */
  checkoutPageLabel?: string | null
  requiredForCheckout: boolean
  dropdownOptions?: { id: number; value: string }[] | null
}

export type CustomerFields = { fields: CustomerField[] }

/** Decimal texts; a missing fee is 0. */
export type HostFees = {
  creditCardFeeInCurrency?: string | null
  customerFeeInCurrency?: string | null
}

export type LatestPaymentMethod = {
  /** The payment provider's id of the saved method. */
  paymentMethod: string
  last4?: string | null
  expiresAt?: string | null
}

export type MemberIdLookup = {
  /** Missing when the host has no member with that e-mail. */
  memberId?: number
}

export type SavedPaymentMethodType =
  typeof PaymentMethodTypes.CARD | typeof PaymentMethodTypes.ACH_DIRECT_DEBIT
