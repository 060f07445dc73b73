/*
 * Types the params of the membership action routes by merging them into the app-wide RouteParams.
 * The params grow along the survey: the ids come first, then a category or a reason, then the full
 * reason, so each screen gets the earlier answers from its route and not from shared state.
 */
import type { MemberBoughtMembershipsCancelRenewalDtoReasonType } from '@/api/enumerations/generated'
import type { Screens } from '@/navigation/screens'

import type { MembershipCancellationReasonCategory } from './cancellation/cancellationReasons'

type Ids = {
  boughtMembershipId: number
  /** Its plan. */
  membershipId: number
}

/** What the survey has found out; without the member's own words when a listed reason was picked. */
export type FullReason = {
  reason: MemberBoughtMembershipsCancelRenewalDtoReasonType
  customText?: string
}

declare module '@/navigation/params' {
  interface RouteParams {
    /** Opens on one of its screens. */
    [Screens.BOUGHT_MEMBERSHIP_ACTIONS]: {
      screen:
        | typeof Screens.BOUGHT_MEMBERSHIP_TRANSFER_SELECTION
        | typeof Screens.BOUGHT_MEMBERSHIP_CANCEL_REASON_CATEGORY
      params: Ids
    }
    [Screens.BOUGHT_MEMBERSHIP_TRANSFER_SELECTION]: Ids
    [Screens.BOUGHT_MEMBERSHIP_TRANSFER_CONFIRMATION]: Ids & { newMembershipId: number }
    [Screens.BOUGHT_MEMBERSHIP_CANCEL_REASON_CATEGORY]: Ids
    [Screens.BOUGHT_MEMBERSHIP_CANCEL_REASON]: Ids & {
      reasonCategory: MembershipCancellationReasonCategory
    }
    /**
     * Carries the bare reason, because the custom text is written on this screen and joined to it
     * there.
     */
    [Screens.BOUGHT_MEMBERSHIP_CANCEL_REASON_OTHER]: Ids & Pick<FullReason, 'reason'>
    [Screens.BOUGHT_MEMBERSHIP_CANCEL_TRANSFER_OFFER]: Ids & { fullReason: FullReason }
    /**
     * The plan id is no longer needed here, as the cancellation is sent by the bought membership's
     * id.
     */
    [Screens.BOUGHT_MEMBERSHIP_CANCEL_CONFIRMATION]: { boughtMembershipId: number; fullReason: FullReason }
  }
}
