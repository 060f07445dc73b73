import { BoughtMembershipMoneyCreditsType, MembershipTypes } from '@/api/enumerations/wire'

import { anything, decimal, flag, integer, oneOf, optional, record, text } from '../http/fields'
import { hostApi } from '../http/routes'
import { findDiscount } from '../world/discounts'
import { accountsOf } from '../world/people'

export const creditRoutes = [
  hostApi.get('money-credits', {}, ({ world, member, host }) => {
    const accountIds = accountsOf(member).map(({ id }) => id)
    const credits = world.accountCredits.filter(
      credit => credit.hostId === host.id && accountIds.includes(credit.memberId),
    )
    return {
      totalAccountMoneyCreditsInCurrency: credits.reduce((sum, { moneyLeft }) => sum + (moneyLeft ?? 0), 0),
      totalAccountEventCreditsInCurrency: credits.reduce(
        (sum, { classesLeft }) => sum + (classesLeft ?? 0),
        0,
      ),
    }
  }),
  hostApi.post(
    'money-credits/recharge',
    {
      body: record({
        amount: decimal,
        paymentMethod: record({ id: text, type: oneOf('card'), cardData: optional(anything) }),
        forMemberId: optional(integer),
      }),
    },
    ({ world, member, host, body }) => {
      world.accountCredits.push({
        id: world.newId(),
        hostId: host.id,
        memberId: body.forMemberId ?? member.memberId,
        type: MembershipTypes.PACKAGE_MONEY,
        classesLeft: null,
        moneyLeft: body.amount,
        moneyCreditsType: BoughtMembershipMoneyCreditsType.REAL_MONEY,
      })
    },
  ),
  hostApi.post(
    'discounts/verify',
    {
      body: record({
        price: oneOf(0),
        accessCode: text,
        sessionId: optional(integer),
        videoId: optional(integer),
        courseId: optional(integer),
        membershipId: optional(integer),
        appointmentServiceId: optional(integer),
        productId: optional(integer),
        isCustomGiftCard: flag,
        isMembershipProrated: flag,
      }),
    },
    ({ world, body }) => {
      const paymentPlan =
        world.plans.find(plan => plan.id === body.membershipId)?.paymentPlan ??
        world.sessions.find(session => session.id === body.sessionId)?.paymentPlan
      return findDiscount(body.accessCode, paymentPlan)
    },
  ),
]
