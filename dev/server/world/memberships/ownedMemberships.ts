/*
 * Seeds the memberships and the account credit that exist when the world starts. Each membership
 * goes through `buyPlan`, so it has the same shape as one bought later, and the extras then set
 * the usage and balances that make it look used. Start dates are counted from the given `now`,
 * which keeps the data current on any day.
 */
import { BoughtMembershipMoneyCreditsType, MembershipTypes } from '@/api/enumerations/wire'
import type { BoughtMembership } from '@/api/records/memberships'

import { found } from '../../http/refusal'
import { HOST } from '../hosts'
import { ACCOUNT } from '../people'
import { DAY, after } from '../time'
import { CANCELLED_RENEWAL, buyPlan } from './buyPlan'
import type { AccountCredit } from './credits'
import { PLAN, type Plan } from './plans'

/** What the demo member and the children own on the first day. */
export const createOwnedMemberships = (plans: Plan[], now: Date): BoughtMembership[] => {
  // A negative `daysAgo` lies ahead: -5 starts the membership five days from now, unless the plan
  // has a fixed start date. The extras come last, so a `memberId` among them replaces Robin as the
  // owner.
  const own = (id: number, planId: number, daysAgo: number, extras: Partial<BoughtMembership> = {}) =>
    buyPlan(
      found(
        plans.find(plan => plan.id === planId),
        'Plan',
      ),
      { id, memberId: ACCOUNT.ROBIN, startsAt: after(now, -daysAgo * DAY), ...extras },
    )
  return [
    own(701, PLAN.YOGA_TWICE, 12, {
      usedSessions: 5,
      boughtMembershipNumberInSeries: 4,
      numberOfBoughtMembershipsInSeries: 4,
    }),
    own(702, PLAN.YOGA_TEN, 70, { classesLeft: 4, sharedWithMemberIds: [ACCOUNT.MILA], isShared: true }),
    own(703, PLAN.YOGA_HOME, 20),
    own(704, PLAN.IRON_ALL, 9, { combinedUsage: 6, usedSessions: 6, usedGuestPasses: 1 }),
    own(705, PLAN.IRON_RIDES, -5),
    own(706, PLAN.IRON_DAY, 30, { classesLeft: 3 }),
    own(707, PLAN.MUSIC_TEN, 45, { memberId: ACCOUNT.MILA, classesLeft: 6 }),
    own(708, PLAN.CARE_MONEY, 90, { moneyLeft: 118.5 }),
    own(709, PLAN.YOGA_FRIENDS, 25, CANCELLED_RENEWAL),
    // Its contract waits for a signature.
    own(710, PLAN.MUSIC_RENTAL, 3),
    // No card holds the four credits that a song course takes; together they do.
    own(711, PLAN.MUSIC_TEN, 200, { classesLeft: 1 }),
    own(712, PLAN.MUSIC_TEN, 150, { classesLeft: 2 }),
    own(713, PLAN.MUSIC_TEN, 100, { classesLeft: 3 }),
    own(721, PLAN.CLAY_MONEY, 10, { memberId: ACCOUNT.KIM }),
    own(722, PLAN.BELT_MONEY, 10, { memberId: ACCOUNT.KIM }),
    own(723, PLAN.CARE_MONEY, 10, { memberId: ACCOUNT.KIM, moneyLeft: 12.3 }),
  ]
}

/**
 * The wallet searches memberships first and then these credits by the same id, so an id here must
 * differ from those of the memberships above. With `classesLeft` at null, only the money changes
 * on payment.
 */
export const createAccountCredits = (): AccountCredit[] => [
  {
    id: 752,
    hostId: HOST.HARBOUR_YOGA,
    memberId: ACCOUNT.ROBIN,
    type: MembershipTypes.PACKAGE_MONEY,
    classesLeft: null,
    moneyLeft: 80,
    moneyCreditsType: BoughtMembershipMoneyCreditsType.REAL_MONEY,
  },
]
