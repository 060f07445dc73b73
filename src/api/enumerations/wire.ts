/**
 * Gives names to the fixed strings that the app compares and passes on, so that callers needn't
 * repeat literals. Apart from the numeric id at the end, each `as const` object has a union type
 * of the same name: the object exists at runtime, the type only while compiling. No code here
 * checks incoming data, so a string outside a union gets through unnoticed and matches none of the
 * constants. Keys can be renamed along with their uses, but the values must stay exactly as they
 * are wherever the server sends or expects them.
 */
export const ResponseStatus = {
  SUCCESS_RESPONSE_STATUS: 'success',
  REDIRECT_RESPONSE_STATUS: 'redirect',
  REQUIRES_PAYMENT_METHOD_STATUS: 'requires_payment_method',
  REDIRECT_TO_EXTERNAL_CHECKOUT_STATUS: 'redirect_to_external_checkouts',
} as const
/**
 * Indexing the object's type with its own keys gives the union of its values, here 'success' |
 * 'redirect' | 'requires_payment_method' | 'redirect_to_external_checkouts'. Without `as const`
 * the properties would widen to `string`, and the union with them. The other types below are
 * derived in the same way.
 */
export type ResponseStatus = (typeof ResponseStatus)[keyof typeof ResponseStatus]

export const PaymentProcessor = {
  STRIPE: 'stripe',
  XENDIT: 'xendit',
  YAPPY: 'yappy',
} as const
export type PaymentProcessor = (typeof PaymentProcessor)[keyof typeof PaymentProcessor]

export const PriceTypes = {
  DYNAMIC: 'dynamic',
  FIXED_PRICE: 'fixed-price',
} as const
export type PriceTypes = (typeof PriceTypes)[keyof typeof PriceTypes]

export const PriceRuleType = {
  PERCENTAGE_DISCOUNT: 'percentage-discount',
  DISCOUNT_VALUE_IN_CURRENCY: 'discount-value-in-currency',
} as const
export type PriceRuleType = (typeof PriceRuleType)[keyof typeof PriceRuleType]

export const BoughtMembershipMoneyCreditsType = {
  REAL_MONEY: 'real-money',
  PROMOTIONAL: 'promotional',
} as const
export type BoughtMembershipMoneyCreditsType =
  (typeof BoughtMembershipMoneyCreditsType)[keyof typeof BoughtMembershipMoneyCreditsType]

/**
 * 'special-event' and 'special-event-new' are separate values, so a check for one doesn't cover
 * the other.
 */
export const SessionType = {
  PRIVATE: 'private',
  SPECIAL_EVENT: 'special-event',
  SPECIAL_EVENT_NEW: 'special-event-new',
  RETREAT: 'retreat',
  FITNESS: 'fitness',
  COURSE: 'course',
  SEMESTER: 'semester',
} as const
export type SessionType = (typeof SessionType)[keyof typeof SessionType]

/** Entries of a session's `sessionStatus` list. */
export const SessionStatus = {
  SESSION_CLOSED: 'session-closed',
  SESSION_FULL: 'session-full',
  SESSION_BOOKED: 'session-booked',
  SESSION_CANCELLED: 'session-cancelled',
  WAITLIST_FULL: 'waitlist-full',
  WAITLIST_BOOKED: 'waitlist-booked',
} as const
/**
 * The type of a single entry, not of the list. Since a session carries a list, several of these
 * can hold at once, and code should look for an entry rather than compare the whole.
 */
export type SessionStatus = (typeof SessionStatus)[keyof typeof SessionStatus]

/**
 * The values don't follow one pattern: a session's waitlist is plain 'waitlist', while an
 * appointment's carries its prefix.
 */
export const MemberEventType = {
  APPOINTMENT: 'appointment',
  SESSION: 'session',
  SESSION_WAITLIST: 'waitlist',
  APPOINTMENT_WAITLIST: 'appointment-waitlist',
  WORKOUT: 'workout',
} as const
export type MemberEventType = (typeof MemberEventType)[keyof typeof MemberEventType]

/** A session's or event's state as its card shows it; worked out on the device. */
export const MemberEventStateType = {
  AVAILABLE: 'available',
  WAITLIST_AVAILABLE: 'waitlist-available',
  BOOKED: 'booked',
  WAITLIST_BOOKED: 'waitlist-booked',
  CLOSED: 'closed',
  FULL: 'full',
  CANCELED: 'canceled',
  LATE_CANCELED: 'late-canceled',
} as const
/**
 * Only 'waitlist-booked' is also a SessionStatus. The rest differ in wording or spelling, such as
 * 'full' against 'session-full' and 'canceled' against 'session-cancelled', so a session's status
 * has to be mapped to a state and can't be assigned to it.
 */
export type MemberEventStateType = (typeof MemberEventStateType)[keyof typeof MemberEventStateType]

export const CustomerReviewStatus = {
  PENDING: 'pending',
  COMPLETED: 'completed',
} as const
export type CustomerReviewStatus = (typeof CustomerReviewStatus)[keyof typeof CustomerReviewStatus]

/**
 * Upper case, unlike the other values in these enumerations. Comparisons are case-sensitive, so
 * 'asc' would not match.
 */
export const CursorPaginationSort = {
  ASC: 'ASC',
  DESC: 'DESC',
} as const
export type CursorPaginationSort = (typeof CursorPaginationSort)[keyof typeof CursorPaginationSort]

export const MembershipSubscriptionType = {
  SPECIFIC: 'specific',
  ABSOLUTE: 'absolute',
} as const
export type MembershipSubscriptionType =
  (typeof MembershipSubscriptionType)[keyof typeof MembershipSubscriptionType]

/**
 * 'freezed' and the double l of 'cancelled' are part of the values. CancellationMessageCode spells
 * its own with a single l, so the two can't be compared with each other.
 */
export const BoughtMembershipSubscriptionSeriesStatus = {
  ACTIVE: 'active',
  FREEZED: 'freezed',
  CANCELLED: 'cancelled',
  AWAITS_ACTIVATION: 'awaits-activation',
} as const
export type BoughtMembershipSubscriptionSeriesStatus =
  (typeof BoughtMembershipSubscriptionSeriesStatus)[keyof typeof BoughtMembershipSubscriptionSeriesStatus]

/**
 * A value can't be worked out from its key: PRICE_IN_EVENT_CREDIT_ONLY holds the plural 'credits',
 * while PRICE_IN_CURRENCY_AND_IN_EVENT_CREDITS ends in the singular 'credit'. The two combined
 * behaviors differ in which price is named first.
 */
export const AppointmentPriceDisplayBehavior = {
  PRICE_IN_CURRENCY_ONLY: 'price-in-currency-only',
  PRICE_IN_EVENT_CREDIT_ONLY: 'price-in-event-credits-only',
  PRICE_IN_CURRENCY_AND_IN_EVENT_CREDITS: 'price-in-currency-and-event-credit',
  PRICE_IN_EVENT_CREDITS_AND_IN_CURRENCY: 'price-in-event-credits-and-in-currency',
  NO_PRICE_DISPLAY: 'no-price-display',
} as const
export type AppointmentPriceDisplayBehavior =
  (typeof AppointmentPriceDisplayBehavior)[keyof typeof AppointmentPriceDisplayBehavior]

export const HostReferralConditionOperator = {
  AND: 'and',
  OR: 'or',
} as const
export type HostReferralConditionOperator =
  (typeof HostReferralConditionOperator)[keyof typeof HostReferralConditionOperator]

/**
 * The key for the membership's terms and its value 'membership-waiver' share only their first
 * word, so search for both when tracing its uses.
 */
export const WaiverType = {
  WAIVER: 'waiver',
  MEMBERSHIP_TERMS_AND_CONDITIONS: 'membership-waiver',
  CHILD_WAIVER: 'child-waiver',
  PRIVACY_POLICY: 'privacy-policy',
} as const
export type WaiverType = (typeof WaiverType)[keyof typeof WaiverType]

/**
 * Joined with underscores, where most multi-word values here use hyphens.
 */
export const QuizQuestionType = {
  SINGLE_CHOICE: 'single_choice',
  MULTIPLE_CHOICE: 'multiple_choice',
} as const
export type QuizQuestionType = (typeof QuizQuestionType)[keyof typeof QuizQuestionType]

export const VideoFileType = {
  COLLECTION_PREVIEW: 'collection-preview',
  COLLECTION_VIDEO: 'collection-video',
  COURSE_PREVIEW: 'course-preview',
  COURSE_VIDEO: 'course-video',
  FEED_POST_ATTACHMENT: 'feed-post-attachment',
} as const
export type VideoFileType = (typeof VideoFileType)[keyof typeof VideoFileType]

export const VideoFileStatus = {
  UPLOADED: 'uploaded',
  TRANSCODING: 'transcoding',
  TRANSCODED: 'transcoded',
} as const
export type VideoFileStatus = (typeof VideoFileStatus)[keyof typeof VideoFileStatus]

/**
 * 'on-demand-subscription' is a type of its own, so a check for SUBSCRIPTION leaves it out.
 */
export const MembershipTypes = {
  SUBSCRIPTION: 'subscription',
  PACKAGE_EVENTS: 'package-events',
  PACKAGE_MONEY: 'package-money',
  ON_DEMAND_SUBSCRIPTION: 'on-demand-subscription',
  PATRON: 'patron',
} as const
export type MembershipTypes = (typeof MembershipTypes)[keyof typeof MembershipTypes]

/** The values are also the translation keys of the unit words. */
export const MembershipDurationUnits = {
  DAYS: 'days',
  MONTHS: 'months',
  YEARS: 'years',
} as const
/**
 * Plural even for a duration of one. Changing a value would break the look-up of its translation
 * as well as comparisons with it.
 */
export type MembershipDurationUnits = (typeof MembershipDurationUnits)[keyof typeof MembershipDurationUnits]

export const ContentStatus = {
  NEW: 'new',
  PURCHASED: 'purchased',
} as const
export type ContentStatus = (typeof ContentStatus)[keyof typeof ContentStatus]

/** The server spells "occurrences" this way. */
export const AppointmentGroupEndModes = {
  WITH_DATE: 'with_date',
  AFTER_MAX_OCURRENCES: 'after_max_ocurrences',
} as const
export type AppointmentGroupEndModes =
  (typeof AppointmentGroupEndModes)[keyof typeof AppointmentGroupEndModes]

/**
 * Compare these codes whole. 'canceled' occurs inside all six, even in
 * 'not-canceled-not-paid-late-cancel', so a substring test would take a booking that still stands
 * for a canceled one.
 */
export const CancellationMessageCode = {
  NOT_CANCELED_NOT_PAID_LATE_CANCEL: 'not-canceled-not-paid-late-cancel',
  CANCELED_CLOSE_TO_EVENT: 'canceled-close-to-event',
  CANCELED: 'canceled',
  CANCELED_NO_REFUND: 'canceled-no-refund',
  CANCELED_FULL_REFUND: 'canceled-full-refund',
  CANCELED_CREDIT_REFUND: 'canceled-credit-refund',
} as const
export type CancellationMessageCode = (typeof CancellationMessageCode)[keyof typeof CancellationMessageCode]

/** The server sees directions from the host's side, so each key carries the opposite word. */
export const MessageDirections = {
  OUTGOING: 'incoming',
  INCOMING: 'outgoing',
} as const
/**
 * For example, a message that the member wrote comes as 'incoming' and equals
 * MessageDirections.OUTGOING. Compare through the keys, since a bare literal reads as the reverse
 * of what it means in the app.
 */
export type MessageDirections = (typeof MessageDirections)[keyof typeof MessageDirections]

export const ChannelTypes = {
  EMAIL: 'email',
  SMS: 'sms',
  IN_APP: 'in-app',
} as const
export type ChannelTypes = (typeof ChannelTypes)[keyof typeof ChannelTypes]

export const ContentType = {
  POST: 'post',
  CHAT: 'chat',
} as const
export type ContentType = (typeof ContentType)[keyof typeof ContentType]

/** The id of the choices "any staff" and "any location". */
export const RANDOMLY_SELECTED_VENUE_OR_STAFF_ID = -1
