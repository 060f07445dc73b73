export { DEFAULT_CURRENCY } from '@shared/currency'

/** What a checkout sells; also the kind segment of checkout links. */
export const EntityType = {
  SESSION: 'session',
  APPOINTMENT: 'appointment',
  MEMBERSHIP: 'membership',
  ONDEMAND_VIDEO: 'ondemand-video',
  ONDEMAND_COURSE: 'ondemand-course',
  PRODUCT: 'product',
  GIFT_CARD: 'gift-card',
} as const
/**
 * Type and object share one name, and an import brings both. `keyof typeof` takes the keys and the
 * index turns them into values, so a new entry above widens the type by itself.
 */
export type EntityType = (typeof EntityType)[keyof typeof EntityType]

/** How the member attends a hybrid session. */
export const AttendanceOptions = {
  IN_PERSON: 'in-person',
  ONLINE: 'online',
} as const
/**
 * Rests on the `as const` above: without it both values would widen to `string`, and any text
 * would pass.
 */
export type AttendanceOptions = (typeof AttendanceOptions)[keyof typeof AttendanceOptions]

/** Why a booking or purchase is refused; worked out on the device, never sent. */
export const RestrictionType = {
  TAG_RESTRICTION: 'tag-restriction',
  AGE_RESTRICTION: 'age-restriction',
  GUEST_PASSES_REQUIRED_RESTRICTION: 'guest-passes-required-restriction',
  REQUIRED_MEMBERSHIP_RESTRICTION: 'required-membership-restriction',
  SESSION_CLOSED: 'session-closed',
  SESSION_CANCELLED: 'session-cancelled',
  SESSION_FULL: 'session-full',
  SESSION_DELETED: 'session-deleted',
  OFFER_UNAVAILABLE: 'offer-unavailable',
  SESSION_TUITION_EXCLUSIVE_GUEST_ONLY: 'session-tuition-exclusive-guest-only',
  SESSION_TUITION_EXCLUSIVE_WAITLIST: 'session-tuition-exclusive-waitlist',
  NO_AVAILABLE_PAYMENT_METHOD: 'no-available-payment-method',
  CARD_REQUIRED_BUT_NOT_AVAILABLE: 'card-required-but-not-available',
} as const
/**
 * Holds the values, not the keys: 'session-full' fits, 'SESSION_FULL' does not.
 */
export type RestrictionType = (typeof RestrictionType)[keyof typeof RestrictionType]

export const AppointmentCheckoutFlowParts = {
  VENUE: 'venue',
  STAFF: 'staff',
  TIME: 'time',
} as const
export type AppointmentCheckoutFlowParts =
  (typeof AppointmentCheckoutFlowParts)[keyof typeof AppointmentCheckoutFlowParts]

/**
 * 'none' is a text like the others and therefore truthy: compare with `NONE` instead of testing
 * whether a mode is set.
 */
export const AppointmentRandomPickingModes = {
  NONE: 'none',
  CUSTOMER_PICK: 'customer-pick',
  AUTO_PICK: 'auto-pick',
} as const
export type AppointmentRandomPickingModes =
  (typeof AppointmentRandomPickingModes)[keyof typeof AppointmentRandomPickingModes]

/**
 * Location, staff or both can be required; there is no value for requiring neither.
 */
export const AppointmentServiceCheckoutBehaviour = {
  REQUIRE_LOCATION_ONLY: 'require-location-only',
  REQUIRE_STAFF_ONLY: 'require-staff-only',
  REQUIRE_LOCATION_AND_STAFF: 'require-location-and-staff',
} as const
export type AppointmentServiceCheckoutBehaviour =
  (typeof AppointmentServiceCheckoutBehaviour)[keyof typeof AppointmentServiceCheckoutBehaviour]

export const AppointmentBoardViewType = {
  DAY: 'day',
  WEEK: 'week',
} as const
export type AppointmentBoardViewType =
  (typeof AppointmentBoardViewType)[keyof typeof AppointmentBoardViewType]

/**
 * Not interchangeable with `PaymentMethodTypes`: only 'card' and 'yappy' stand in both. A debit is
 * the one value 'direct-debit' here, while that set has 'becs' and 'ach-direct-debit'.
 */
export const PaymentType = {
  CARD: 'card',
  MEMBERSHIP: 'membership',
  PAY_LATER: 'pay-later',
  DIRECT_DEBIT: 'direct-debit',
  APPLE_OR_GOOGLE_PAY: 'apple-or-google-pay',
  YAPPY: 'yappy',
} as const
export type PaymentType = (typeof PaymentType)[keyof typeof PaymentType]

/**
 * All but 'yappy' are spelled as in `StripePaymentMethodDtoType`, which knows more methods.
 */
export const PaymentMethodTypes = {
  CARD: 'card',
  BECS: 'becs',
  IDEAL: 'ideal',
  ACH_DIRECT_DEBIT: 'ach-direct-debit',
  YAPPY: 'yappy',
} as const
export type PaymentMethodTypes = (typeof PaymentMethodTypes)[keyof typeof PaymentMethodTypes]

/**
 * 'access-code' is missing from `CheckoutPaymentMethodType`; the other four values are spelled the
 * same there.
 */
export const TransactionTypes = {
  STRIPE: 'stripe',
  ACCESS_CODE: 'access-code',
  IMPORTED: 'imported',
  CASH: 'cash',
  FREE: 'free',
} as const
export type TransactionTypes = (typeof TransactionTypes)[keyof typeof TransactionTypes]

/**
 * Each role is a value of its own: a comparison with `HOST` matches neither 'host-operations' nor
 * 'host-frontdesk'.
 */
export const UserRoleTypes = {
  ADMIN: 'admin',
  HOST: 'host',
  HOST_OPERATIONS: 'host-operations',
  HOST_FRONTDESK: 'host-frontdesk',
  FRANCHISE_OWNER: 'franchise-owner',
  KIOSK: 'kiosk',
  TEACHER: 'teacher',
  MEMBER: 'member',
} as const
export type UserRoleTypes = (typeof UserRoleTypes)[keyof typeof UserRoleTypes]

export const PollQuestionTypes = {
  SINGLE_CHOICE: 'SINGLE_CHOICE',
} as const
export type PollQuestionTypes = (typeof PollQuestionTypes)[keyof typeof PollQuestionTypes]

/**
 * 'subscription-included-on-demand' and 'on-demand-subscription' are two different grounds in
 * spite of their like words.
 */
export const VideoAuthorizationTypes = {
  NETFLIX: 'netflix',
  SUBSCRIPTION_INCLUDED_ON_DEMAND: 'subscription-included-on-demand',
  ON_DEMAND_SUBSCRIPTION: 'on-demand-subscription',
  VIDEO_RENTAL: 'video-rental',
} as const
export type VideoAuthorizationTypes = (typeof VideoAuthorizationTypes)[keyof typeof VideoAuthorizationTypes]

/**
 * Overlaps with `EntityType` without matching it: 'session' is in both, but 'course' here is
 * 'ondemand-course' there.
 */
export const TagTypes = {
  MEMBERSHIP: 'membership',
  SESSION: 'session',
  PRODUCT: 'product',
  APPOINTMENT: 'appointment',
  COURSE: 'course',
  COLLECTION: 'collection',
  CUSTOMER: 'customer',
} as const
export type TagTypes = (typeof TagTypes)[keyof typeof TagTypes]
