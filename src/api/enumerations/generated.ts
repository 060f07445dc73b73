// The server's interface description names an enumeration after every field that has one. Each set of
// values stands here once; sets with several fields are offered under all their names.

export const MobileV3SettingsPushNotificationsTopicDtoTopic = {
  INBOX_NEW_MESSAGE: 'INBOX_NEW_MESSAGE',
  CUSTOMER_REVIEW_REQUEST: 'CUSTOMER_REVIEW_REQUEST',
  SPOTFILLER_OFFER: 'SPOTFILLER_OFFER',
} as const
/**
 * A promise to the compiler only. Types are gone at run time, so a topic that is not listed here
 * would still arrive as a plain text, and code that reads answers needs a branch for it.
 */
export type MobileV3SettingsPushNotificationsTopicDtoTopic =
  (typeof MobileV3SettingsPushNotificationsTopicDtoTopic)[keyof typeof MobileV3SettingsPushNotificationsTopicDtoTopic]

/**
 * The order carries the grouping: each run of related reasons ends with its own catch-all, from
 * 'cost-other' to 'life-change-other', and a bare 'other' closes the list. No value names its
 * group, so a new reason belongs before the catch-all of its run.
 */
export const MemberBoughtMembershipsCancelRenewalDtoReasonType = {
  SHIFTED_FINANCIAL_PRIORITIES: 'shifted-financial-priorities',
  VALUE_COST_MISMATCH: 'value-cost-mismatch',
  INCOME_REDUCED: 'income-reduced',
  CHEAPER_ALTERNATIVE: 'cheaper-alternative',
  SAVING_MONEY: 'saving-money',
  INFREQUENT_USE: 'infrequent-use',
  COST_OTHER: 'cost-other',
  LOST_INTEREST: 'lost-interest',
  NEW_HOBBY_FOUND: 'new-hobby-found',
  NO_PROGRESS: 'no-progress',
  FRIEND_QUIT: 'friend-quit',
  UNCOMFORTABLE_ENVIRONMENT: 'uncomfortable-environment',
  VALUES_MISALIGNED: 'values-misaligned',
  NOT_USED_OTHER: 'not-used-other',
  WORK_DEMANDS_INCREASED: 'work-demands-increased',
  FAMILY_NEEDS_GREW: 'family-needs-grew',
  FOCUSING_ON_STUDIES: 'focusing-on-studies',
  REEVALUATING_TIME_PRIORITIES: 'reevaluating-time-priorities',
  OVERWHELMED_BY_COMMITMENTS: 'overwhelmed-by-commitments',
  TRAVELING_MORE: 'traveling-more',
  TOO_BUSY_OTHER: 'too-busy-other',
  SUPERIOR_FACILITIES_ELSEWHERE: 'superior-facilities-elsewhere',
  LOCATION_IS_CLOSER: 'location-is-closer',
  BETTER_SOCIAL_SCENE: 'better-social-scene',
  ALIGNS_WITH_GOALS: 'aligns-with-goals',
  FRIENDS_RECOMMENDATIONS: 'friends-recommendations',
  ATTRACTIVE_PROMOTIONS_FOUND: 'attractive-promotions-found',
  DIFFERENT_PLACE_OTHER: 'different-place-other',
  BILLING_ERRORS: 'billing-errors',
  SUBSCRIPTION_MANAGEMENT_DIFFICULTIES: 'subscription-management-difficulties',
  PLAN_LACKS_FLEXIBILITY: 'plan-lacks-flexibility',
  POOR_CUSTOMER_SERVICE: 'poor-customer-service',
  CONFUSED_BY_TERMS: 'confused-by-terms',
  ACCOUNT_ACCESS_ISSUES: 'account-access-issues',
  SUBSCRIPTION_ISSUES_OTHER: 'subscription-issues-other',
  MOVED_TO_NEW_LOCATION: 'moved-to-new-location',
  HEALTH_CONCERNS_AROSE: 'health-concerns-arose',
  RELATIONSHIP_STATUS_CHANGED: 'relationship-status-changed',
  FINANCIAL_SITUATION_CHANGED: 'financial-situation-changed',
  NEW_FAMILY_MEMBER: 'new-family-member',
  CAREER_PATH_SHIFTED: 'career-path-shifted',
  LIFE_CHANGE_OTHER: 'life-change-other',
  OTHER: 'other',
} as const
export type MemberBoughtMembershipsCancelRenewalDtoReasonType =
  (typeof MemberBoughtMembershipsCancelRenewalDtoReasonType)[keyof typeof MemberBoughtMembershipsCancelRenewalDtoReasonType]

/**
 * `Date`, `Number` and `Boolean` are harmless as properties, but taken out by destructuring they
 * would hide the globals of the same name. 'date', 'date-time' and 'date-of-birth' are separate
 * kinds: a check for `Date` alone misses the other two.
 */
export const CustomerFieldDtoType = {
  Text: 'text',
  Number: 'number',
  Date: 'date',
  DateTime: 'date-time',
  Dropdown: 'dropdown',
  Boolean: 'boolean',
  DateOfBirth: 'date-of-birth',
} as const
/**
 * These are texts that name a kind of field: 'number' here is the word, not the TypeScript type.
 */
export type CustomerFieldDtoType = (typeof CustomerFieldDtoType)[keyof typeof CustomerFieldDtoType]

/**
 * Lists reasons against only. There is no value for a membership that does fit, so that has to be
 * told by something other than this set.
 */
export const MemberBoughtMembershipSeriesCompatibilityDtoIncompatibility = {
  NotUsableForThisSession: 'not-usable-for-this-session',
  UsageLimitsAreTooLow: 'usage-limits-are-too-low',
  MissingUsageLimitInterval: 'missing-usage-limit-interval',
  RenewingSubscriptionRequired: 'renewing-subscription-required',
} as const
export type MemberBoughtMembershipSeriesCompatibilityDtoIncompatibility =
  (typeof MemberBoughtMembershipSeriesCompatibilityDtoIncompatibility)[keyof typeof MemberBoughtMembershipSeriesCompatibilityDtoIncompatibility]

/**
 * Written in capitals, unlike `AttendanceOptions` with its 'in-person' and 'online'. The two never
 * compare as equal, and once both are widened to `string` the compiler no longer points that out:
 * map one to the other explicitly.
 */
export const MemberSessionsTierDtoAttendanceType = {
  IN_PERSON: 'IN_PERSON',
  ONLINE: 'ONLINE',
} as const
export type MemberSessionsTierDtoAttendanceType =
  (typeof MemberSessionsTierDtoAttendanceType)[keyof typeof MemberSessionsTierDtoAttendanceType]

/**
 * Compare whole values, not parts of them: 'VISITS_COUNT' is contained in three of the five, and
 * so is 'TENURE_DAYS'. The two joined values differ only in OR and AND, which decides whether one
 * measure is enough or both are needed.
 */
export const MobileV3MembersHostsCustomerRankingMemberExtendedDtoPromotionCriteria = {
  NONE: 'NONE',
  VISITS_COUNT: 'VISITS_COUNT',
  TENURE_DAYS: 'TENURE_DAYS',
  VISITS_COUNT_OR_TENURE_DAYS: 'VISITS_COUNT_OR_TENURE_DAYS',
  VISITS_COUNT_AND_TENURE_DAYS: 'VISITS_COUNT_AND_TENURE_DAYS',
} as const
export type MobileV3MembersHostsCustomerRankingMemberExtendedDtoPromotionCriteria =
  (typeof MobileV3MembersHostsCustomerRankingMemberExtendedDtoPromotionCriteria)[keyof typeof MobileV3MembersHostsCustomerRankingMemberExtendedDtoPromotionCriteria]

/**
 * 'canceled' has one "l" here, while `RestrictionType` spells 'session-cancelled' with two. Use
 * the constants rather than typing the text.
 */
export const MobileV3MembersHostsSpotfillerAttemptDtoStatus = {
  PENDING: 'pending',
  NOTIFIED: 'notified',
  ACCEPTED: 'accepted',
  CANCELED: 'canceled',
} as const
export type MobileV3MembersHostsSpotfillerAttemptDtoStatus =
  (typeof MobileV3MembersHostsSpotfillerAttemptDtoStatus)[keyof typeof MobileV3MembersHostsSpotfillerAttemptDtoStatus]

/**
 * 'none' is a non-empty text, so a test for truthiness takes it for a real way of scoring.
 */
export const WorkoutScoringType = {
  NONE: 'none',
  WEIGHT: 'weight',
  DISTANCE: 'distance',
  TIME: 'time',
  AMRAP: 'amrap',
  ENERGY: 'energy',
  PROGRESS: 'progress',
  RPE: 'rpe',
} as const
export type WorkoutScoringType = (typeof WorkoutScoringType)[keyof typeof WorkoutScoringType]
/**
 * The exported name stands for both the object and the type, so each alias carries both. They are
 * the same object under other names: a value read through one alias equals that read through
 * another, and a new entry above reaches all six at once.
 */
export {
  WorkoutScoringType as MobileV3WorkoutComponentItemDtoPrimaryScoringType,
  WorkoutScoringType as MobileV3WorkoutComponentItemDtoSecondaryScoringType,
  WorkoutScoringType as MobileV3WorkoutComponentItemDtoTertiaryScoringType,
  WorkoutScoringType as MobileV3WorkoutScoredComponentItemChartItemDtoPrimaryScoringType,
  WorkoutScoringType as MobileV3WorkoutScoredComponentItemChartItemDtoSecondaryScoringType,
  WorkoutScoringType as MobileV3WorkoutScoredComponentItemChartItemDtoTertiaryScoringType,
}

/**
 * Nothing ties a unit to a `WorkoutScoringType`: to the compiler, 'weight' with 'seconds' is as
 * good as 'weight' with 'kilos'. 'rounds_repetitions' is written with an underscore, where other
 * sets in use here join words with hyphens.
 */
export const WorkoutScoringUnit = {
  POUNDS: 'pounds',
  KILOS: 'kilos',
  METRES: 'metres',
  KILOMETRES: 'kilometres',
  FEET: 'feet',
  MILES: 'miles',
  SECONDS: 'seconds',
  MINUTES: 'minutes',
  HOURS: 'hours',
  DAYS: 'days',
  ROUNDS: 'rounds',
  REPETITIONS: 'repetitions',
  ROUNDS_REPETITIONS: 'rounds_repetitions',
  KILOCALORIES: 'kilocalories',
  KILOJOULES: 'kilojoules',
  PERCENTAGE: 'percentage',
  SCALE: 'scale',
} as const
export type WorkoutScoringUnit = (typeof WorkoutScoringUnit)[keyof typeof WorkoutScoringUnit]
/**
 * The leaderboard item has an alias for its primary unit, but none among the scoring types above.
 */
export {
  WorkoutScoringUnit as MobileV3WorkoutComponentItemDtoPrimaryScoringUnit,
  WorkoutScoringUnit as MobileV3WorkoutComponentItemDtoSecondaryScoringUnit,
  WorkoutScoringUnit as MobileV3WorkoutComponentItemDtoTertiaryScoringUnit,
  WorkoutScoringUnit as MobileV3WorkoutComponentsLeaderboardItemDtoPrimaryScoringUnit,
  WorkoutScoringUnit as MobileV3WorkoutScoredComponentItemChartItemDtoPrimaryScoringUnit,
  WorkoutScoringUnit as MobileV3WorkoutScoredComponentItemChartItemDtoSecondaryScoringUnit,
  WorkoutScoringUnit as MobileV3WorkoutScoredComponentItemChartItemDtoTertiaryScoringUnit,
}

/**
 * The values are numbers, unlike those of the other sets here. A period that comes as text, say
 * '30' from a link, equals none of them until it is converted.
 */
export const MobileV3WorkoutComponentsControllerListMemberScoringsChartPeriod = {
  NUMBER_7: 7,
  NUMBER_30: 30,
  NUMBER_90: 90,
  NUMBER_180: 180,
  NUMBER_365: 365,
} as const
/**
 * Comes out as 7 | 30 | 90 | 180 | 365. A plain `number` is not accepted, and a literal 60 fails
 * to compile.
 */
export type MobileV3WorkoutComponentsControllerListMemberScoringsChartPeriod =
  (typeof MobileV3WorkoutComponentsControllerListMemberScoringsChartPeriod)[keyof typeof MobileV3WorkoutComponentsControllerListMemberScoringsChartPeriod]

/**
 * Names to look up, not colours to draw with: 'steel', for one, is no CSS colour name, so a style
 * needs a table that maps each entry to a real colour.
 */
export const MobileV3WorkoutTrackDtoColor = {
  RED: 'red',
  PINK: 'pink',
  PURPLE: 'purple',
  BLUE: 'blue',
  CYAN: 'cyan',
  GREEN: 'green',
  LIME: 'lime',
  ORANGE: 'orange',
  YELLOW: 'yellow',
  BROWN: 'brown',
  STEEL: 'steel',
} as const
export type MobileV3WorkoutTrackDtoColor =
  (typeof MobileV3WorkoutTrackDtoColor)[keyof typeof MobileV3WorkoutTrackDtoColor]

/**
 * In capitals, as values and not just as keys: 'asc' does not fit the type.
 */
export const SortOrder = {
  ASC: 'ASC',
  DESC: 'DESC',
} as const
export type SortOrder = (typeof SortOrder)[keyof typeof SortOrder]
/**
 * All aliases share the one object, so a direction chosen for one list can be handed to another
 * without conversion. Should one call ever take a further value, it needs a set of its own, or
 * every name here would allow it.
 */
export {
  SortOrder as BankCodesControllerGetBankCodesSortOrder,
  SortOrder as MobileV3HostsSearchControllerGetSortOrder,
  SortOrder as MobileV3MembersHostsCustomerRankingsControllerListMemberRankingsSortOrder,
  SortOrder as MobileV3MembersHostsSearchControllerGetSortOrder,
  SortOrder as MobileV3MembersHostsWorkoutScoringsControllerGetListSortOrder,
  SortOrder as MobileV3MembersSessionsWorkoutCompatibleControllerListWorkoutCompatibleSortOrder,
  SortOrder as MobileV3WorkoutComponentsControllerListLeaderboardSortOrder,
  SortOrder as MobileV3WorkoutComponentsControllerListMemberItemsSortOrder,
  SortOrder as MobileV3WorkoutComponentsControllerListMemberScoringsSortOrder,
  SortOrder as MobileV3WorkoutsControllerGetListSortOrder,
  SortOrder as PaginatedResponseDataDtoSortOrder,
}

/**
 * Do not derive a value from its key: `STRIPE_AU_BECS` is 'stripe-becs' without the country, while
 * `STRIPE_NZ_BECS` is 'stripe-nz-becs'. Nor does the beginning of the text tell enough: a check
 * for 'stripe' at the start also takes in 'stripe-refund' and 'stripe-reader', and leaves out
 * 'scheduled-stripe'.
 */
export const CheckoutPaymentMethodType = {
  STRIPE: 'stripe',
  STRIPE_AU_BECS: 'stripe-becs',
  STRIPE_NZ_BECS: 'stripe-nz-becs',
  STRIPE_IDEAL: 'stripe-ideal',
  STRIPE_IDEAL_SEPA_DIRECT_DEBIT: 'stripe-ideal-sepa-direct-debit',
  STRIPE_BANCONTACT: 'stripe-bancontact',
  STRIPE_BANCONTACT_SEPA_DIRECT_DEBIT: 'stripe-bancontact-sepa-direct-debit',
  STRIPE_SEPA_DIRECT_DEBIT: 'stripe-sepa-direct-debit',
  STRIPE_ACH_DIRECT_DEBIT: 'stripe-ach-direct-debit',
  STRIPE_ACSS_DEBIT: 'stripe-acss-debit',
  STRIPE_BACS_DIRECT_DEBIT: 'stripe-bacs-direct-debit',
  STRIPE_REFUND: 'stripe-refund',
  MEMBERSHIP: 'membership',
  CASH: 'cash',
  FREE: 'free',
  IMPORTED: 'imported',
  CUSTOM: 'custom',
  SCHEDULED_STRIPE: 'scheduled-stripe',
  PAYPAL: 'paypal',
  XENDIT: 'xendit',
  CLASSPASS: 'classpass',
  GYMPASS: 'gympass',
  GIFT_CARD: 'gift-card',
  STRIPE_READER: 'stripe-reader',
  PAY_LATER: 'pay-later',
  PAY_AT_START: 'pay-at-start',
  MONEY_CREDIT_CORRECTION: 'money-credit-correction',
  MONEY_CREDIT_REFUND: 'money-credit-refund',
  EVENT_CREDIT_CORRECTION: 'event-credit-correction',
  EVENT_CREDIT_REFUND: 'event-credit-refund',
  TUITION: 'tuition',
  URBAN_SPORTS_CLUB: 'urban-sports-club',
  MY_CLUBS: 'my-clubs',
  REFERRAL_REWARD: 'referral-reward',
  REFERRAL_GIFT: 'referral-gift',
  CAMPAIGN_SEQUENCE_ACTION: 'campaign-sequence-action',
  MULTIPLE_PAYMENT_METHODS: 'multiple-payment-methods',
  YAPPY: 'yappy',
  ODIN_CARD: 'odin-card',
  ODIN_ACH: 'odin-ach',
} as const
export type CheckoutPaymentMethodType =
  (typeof CheckoutPaymentMethodType)[keyof typeof CheckoutPaymentMethodType]
/**
 * The names sound narrower than the types are. Each alias allows the whole set, so the type for
 * the free method accepts 'cash' as well: the right key still has to be picked by whoever builds
 * the record.
 */
export {
  CheckoutPaymentMethodType as MobileV3MembersCheckoutCartPaymentMethodDtoType,
  CheckoutPaymentMethodType as MobileV3MembersCheckoutCartPaymentMethodFreeDtoType,
  CheckoutPaymentMethodType as MobileV3MembersCheckoutCartPaymentMethodGiftCardDtoType,
  CheckoutPaymentMethodType as MobileV3MembersCheckoutCartPaymentMethodMembershipDtoType,
  CheckoutPaymentMethodType as MobileV3MembersCheckoutCartPaymentMethodStripeDebitDtoType,
  CheckoutPaymentMethodType as MobileV3MembersCheckoutCartPaymentMethodStripeDtoType,
  CheckoutPaymentMethodType as MobileV3MembersCheckoutCartTotalByPaymentMethodDtoType,
}

/**
 * Several values also occur in other sets: 'membership', 'gift-card' and 'stripe-refund' are
 * payment methods too, so the bare text does not tell whether an item or a method is meant.
 * Against `EntityType` the spelling differs: 'video' and 'course' here, 'ondemand-video' and
 * 'ondemand-course' there. The appointment entries are told apart by their full text, and of the
 * new-attendee ones the deposit exists for a new reservation only.
 */
export const CheckoutCartItemType = {
  MEMBERSHIP: 'membership',
  SESSION: 'session',
  PRODUCT: 'product',
  VIDEO: 'video',
  COURSE: 'course',
  GIFT_CARD: 'gift-card',
  CUSTOM_GIFT_CARD: 'custom-gift-card',
  MONTHLY_SUBSCRIPTION: 'monthly-subscription',
  POS_CART: 'pos-cart',
  CHECKOUT_CART: 'checkout-cart',
  CUSTOM_MEMBER_PAYMENT_PLAN_INSTALLMENT: 'custom-member-payment-plan-installment',
  MONEY_CREDIT: 'money-credit',
  EVENT_CREDIT: 'event-credit',
  AUTO_ATTENDANCE_PENALTY: 'auto-attendance-penalty',
  STRIPE_REFUND: 'stripe-refund',
  TIPS: 'tips',
  TUITION_INSTALLMENT: 'tuition-installment',
  TUITION_REGISTRATION_FEE: 'tuition-registration-fee',
  APPOINTMENT_ATTENDEE: 'appointment-attendee',
  APPOINTMENT_ADDON: 'appointment-addon',
  APPOINTMENT_DEPOSIT: 'appointment-deposit',
  APPOINTMENT_NEW_ATTENDEE_NEW_RESERVATION: 'appointment-new-attendee-new-reservation',
  APPOINTMENT_NEW_ATTENDEE_EXISTING_RESERVATION: 'appointment-new-attendee-existing-reservation',
  APPOINTMENT_NEW_ATTENDEE_DEPOSIT_NEW_RESERVATION: 'appointment-new-attendee-deposit-new-reservation',
  OPEN_AREA_VISIT: 'open-area-visit',
  APPOINTMENT: 'appointment',
  NEW_APPOINTMENT: 'new-appointment',
} as const
export type CheckoutCartItemType = (typeof CheckoutCartItemType)[keyof typeof CheckoutCartItemType]
/**
 * A gift card and a custom gift card share this type under their aliases, so the compiler does not
 * notice when 'gift-card' is given where 'custom-gift-card' is meant.
 */
export {
  CheckoutCartItemType as MobileV3MembersCheckoutCustomGiftCardCartItemDtoType,
  CheckoutCartItemType as MobileV3MembersCheckoutCustomGiftCardCartItemResultDtoType,
  CheckoutCartItemType as MobileV3MembersCheckoutGiftCardCartItemDtoType,
  CheckoutCartItemType as MobileV3MembersCheckoutGiftCardCartItemResultDtoType,
  CheckoutCartItemType as MobileV3MembersCheckoutProcessedItemGiftCardDtoType,
}

/**
 * Apart from 'card', each value is found in `CheckoutPaymentMethodType` with 'stripe-' in front:
 * 'nz-becs' is 'stripe-nz-becs' there. The rule breaks for 'card', since that set has no
 * 'stripe-card', so a conversion must treat it separately.
 */
export const StripePaymentMethodDtoType = {
  CARD: 'card',
  BECS: 'becs',
  NZ_BECS: 'nz-becs',
  IDEAL: 'ideal',
  IDEAL_SEPA_DIRECT_DEBIT: 'ideal-sepa-direct-debit',
  BANCONTACT: 'bancontact',
  BANCONTACT_SEPA_DIRECT_DEBIT: 'bancontact-sepa-direct-debit',
  SEPA_DIRECT_DEBIT: 'sepa-direct-debit',
  ACH_DIRECT_DEBIT: 'ach-direct-debit',
  ACSS_DEBIT: 'acss-debit',
  BACS_DIRECT_DEBIT: 'bacs-direct-debit',
} as const
export type StripePaymentMethodDtoType =
  (typeof StripePaymentMethodDtoType)[keyof typeof StripePaymentMethodDtoType]

/**
 * The ending is no test for a discount: 'discount-code', 'price-rule' and 'membership-renewal'
 * belong to the set without ending in '-discount'.
 */
export const AppliedDiscountType = {
  DISCOUNT_CODE: 'discount-code',
  PRICE_RULE: 'price-rule',
  CUSTOM_DISCOUNT: 'custom-discount',
  REFERRAL_DISCOUNT: 'referral-discount',
  MEMBERSHIP_RENEWAL: 'membership-renewal',
  TUITION_DISCOUNT: 'tuition-discount',
  TOTAL_TUITION_LEDGER_PRICE_CAP_DISCOUNT: 'total-tuition-ledger-price-cap-discount',
  SPOTFILLER_DISCOUNT: 'spotfiller-discount',
} as const
export type AppliedDiscountType = (typeof AppliedDiscountType)[keyof typeof AppliedDiscountType]
/**
 * Neither alias is narrowed to the kind in its name. Where just one may stand, `typeof
 * AppliedDiscountType.DISCOUNT_CODE` gives that single literal.
 */
export {
  AppliedDiscountType as MobileV3AppliedDiscountTypeDiscountCodeDtoType,
  AppliedDiscountType as MobileV3AppliedDiscountTypePriceRuleDtoType,
}

/**
 * The same key as in `AppliedDiscountType`, but another text: 'discountCode' here and
 * 'discount-code' there. Exchanging the two constants changes what is compared or sent.
 */
export const MobileV3MembersCheckoutCartDiscountsDtoType = {
  DISCOUNT_CODE: 'discountCode',
} as const
export type MobileV3MembersCheckoutCartDiscountsDtoType =
  (typeof MobileV3MembersCheckoutCartDiscountsDtoType)[keyof typeof MobileV3MembersCheckoutCartDiscountsDtoType]

/**
 * The keys say more than the values: `CUSTOMER_WAIVER` is a plain 'waiver', and
 * `MEMBERSHIP_TERMS_AND_CONDITIONS` is 'membership-waiver'. Searching the code for a value seen in
 * a request therefore leads here, not to the places that use the key.
 */
export const AppointmentsCreateWaitlistRequestDtoWaiverTypesItem = {
  CUSTOMER_WAIVER: 'waiver',
  MEMBERSHIP_TERMS_AND_CONDITIONS: 'membership-waiver',
  CHILD_BOOKING_WAIVER: 'child-waiver',
  PRIVACY_POLICY: 'privacy-policy',
} as const
export type AppointmentsCreateWaitlistRequestDtoWaiverTypesItem =
  (typeof AppointmentsCreateWaitlistRequestDtoWaiverTypesItem)[keyof typeof AppointmentsCreateWaitlistRequestDtoWaiverTypesItem]

/**
 * Tells kinds of topics apart, not the topics themselves; which topic is of which kind is not
 * recorded in either set.
 */
export const PushNotificationTopicType = {
  MARKETING: 'MARKETING',
  TRANSACTIONAL: 'TRANSACTIONAL',
} as const
export type PushNotificationTopicType =
  (typeof PushNotificationTopicType)[keyof typeof PushNotificationTopicType]
export {
  PushNotificationTopicType as MobileV3SettingsPushNotificationsTopicTypeDtoTopicType,
  PushNotificationTopicType as MobileV3SettingsPushNotificationsTopicTypeNestedDtoTopicType,
}

/**
 * The key is in lower case like its value, so it is `SortByField.name`, not `NAME`.
 */
export const SortByField = {
  name: 'name',
} as const
export type SortByField = (typeof SortByField)[keyof typeof SortByField]
/**
 * Both lists also have an alias of `SortOrder` for the direction. The leaderboard has only that
 * one, and no field to sort by here.
 */
export {
  SortByField as MobileV3WorkoutComponentsControllerListMemberItemsSortBy,
  SortByField as MobileV3WorkoutComponentsControllerListMemberScoringsSortBy,
}

/**
 * With a single entry the type is the literal 'video', so after a check for it the compiler holds
 * the other branch to be unreachable. A second entry turns the type into a union, and such
 * branches then have to deal with it.
 */
export const MobileV3WorkoutComponentItemAttachmentDtoType = {
  VIDEO: 'video',
} as const
export type MobileV3WorkoutComponentItemAttachmentDtoType =
  (typeof MobileV3WorkoutComponentItemAttachmentDtoType)[keyof typeof MobileV3WorkoutComponentItemAttachmentDtoType]
