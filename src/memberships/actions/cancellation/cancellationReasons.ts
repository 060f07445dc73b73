/*
 * Holds the survey's categories and the reasons under each, and answers which reasons a category
 * has and which of them ask for free text. The second answer rests on the position in the list, so
 * the order of the lists is part of the logic and not just of the display.
 */
import { MemberBoughtMembershipsCancelRenewalDtoReasonType as Reason } from '@/api/enumerations/generated'

/** Only the app knows these; they are never sent. */
export const MembershipCancellationReasonCategory = {
  COST: 'cost',
  NOT_USED: 'not_used',
  TOO_BUSY: 'too_busy',
  DIFFERENT_PLACE: 'different-place',
  SUBSCRIPTION_ISSUES: 'subscription-issues',
  LIFE_CHANGE: 'life-change',
  OTHER: 'other',
} as const
/**
 * A union of the values, such as 'cost' or 'different-place', not of the constant names. Records
 * keyed by it must cover each one, so a new category fails to compile until it has its reasons and
 * its text key.
 */
export type MembershipCancellationReasonCategory =
  (typeof MembershipCancellationReasonCategory)[keyof typeof MembershipCancellationReasonCategory]

// Each ends with the reason that the member puts into words.
const reasonsByCategory: Record<MembershipCancellationReasonCategory, readonly Reason[]> = {
  cost: [
    Reason.SHIFTED_FINANCIAL_PRIORITIES,
    Reason.VALUE_COST_MISMATCH,
    Reason.INCOME_REDUCED,
    Reason.CHEAPER_ALTERNATIVE,
    Reason.SAVING_MONEY,
    Reason.INFREQUENT_USE,
    Reason.COST_OTHER,
  ],
  not_used: [
    Reason.LOST_INTEREST,
    Reason.NEW_HOBBY_FOUND,
    Reason.NO_PROGRESS,
    Reason.FRIEND_QUIT,
    Reason.UNCOMFORTABLE_ENVIRONMENT,
    Reason.VALUES_MISALIGNED,
    Reason.NOT_USED_OTHER,
  ],
  too_busy: [
    Reason.WORK_DEMANDS_INCREASED,
    Reason.FAMILY_NEEDS_GREW,
    Reason.FOCUSING_ON_STUDIES,
    Reason.REEVALUATING_TIME_PRIORITIES,
    Reason.OVERWHELMED_BY_COMMITMENTS,
    Reason.TRAVELING_MORE,
    Reason.TOO_BUSY_OTHER,
  ],
  'different-place': [
    Reason.SUPERIOR_FACILITIES_ELSEWHERE,
    Reason.LOCATION_IS_CLOSER,
    Reason.BETTER_SOCIAL_SCENE,
    Reason.ALIGNS_WITH_GOALS,
    Reason.FRIENDS_RECOMMENDATIONS,
    Reason.ATTRACTIVE_PROMOTIONS_FOUND,
    Reason.DIFFERENT_PLACE_OTHER,
  ],
  'subscription-issues': [
    Reason.BILLING_ERRORS,
    Reason.SUBSCRIPTION_MANAGEMENT_DIFFICULTIES,
    Reason.PLAN_LACKS_FLEXIBILITY,
    Reason.POOR_CUSTOMER_SERVICE,
    Reason.CONFUSED_BY_TERMS,
    Reason.ACCOUNT_ACCESS_ISSUES,
    Reason.SUBSCRIPTION_ISSUES_OTHER,
  ],
  'life-change': [
    Reason.MOVED_TO_NEW_LOCATION,
    Reason.HEALTH_CONCERNS_AROSE,
    Reason.RELATIONSHIP_STATUS_CHANGED,
    Reason.FINANCIAL_SITUATION_CHANGED,
    Reason.NEW_FAMILY_MEMBER,
    Reason.CAREER_PATH_SHIFTED,
    Reason.LIFE_CHANGE_OTHER,
  ],
  other: [Reason.OTHER],
}

/**
 * Returns the shared list itself, not a copy; the readonly type keeps callers from changing it.
 */
export const getCancellationReasonsForCategory = (category: MembershipCancellationReasonCategory) =>
  reasonsByCategory[category]

/**
 * True when the reason closes one of the lists. COST_OTHER is last under cost, so it matches;
 * SAVING_MONEY stands earlier and does not. OTHER, alone in its list, is also its last entry and
 * matches. A reason added after a catch-all would take over its role.
 */
export const isOtherReason = (reason: Reason) =>
  Object.values(reasonsByCategory).some(reasons => reasons.at(-1) === reason)
