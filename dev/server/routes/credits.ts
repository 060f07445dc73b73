/*
 * Reports and tops up the credit members hold at a host, and checks discount codes. A recharge is
 * validated, then charged through pay, whose callback adds the credit to world.accountCredits, the
 * list the balance route sums. The discount check looks up the plan or session being bought and
 * passes what matters about it to findDiscount.
 */
import { BoughtMembershipMoneyCreditsType, MembershipTypes, ResponseStatus } from '@/api/enumerations/wire'

import { Mismatch, anything, decimal, flag, integer, oneOf, optional, record, text } from '../http/fields'
import { refuse } from '../http/refusal'
import { hostApi } from '../http/routes'
import { isProrated } from '../world/memberships/planPrice'
import { pay } from '../world/payments'
import { accountsOf } from '../world/people'
import { findDiscount } from '../world/prices/discounts'

export const creditRoutes = [
  hostApi.get('money-credits', {}, ({ world, member, host }) => {
    // The totals cover the accounts returned by accountsOf and not just the requesting member. An
    // entry with moneyLeft 20 and classesLeft null plus one with classesLeft 3 and moneyLeft null
    // gives totals of 20 and 3, and no entries at all give 0 for both.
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
      const { amount, paymentMethod } = body
      // The decimal field lets fractions through, so 12.5 is stopped here, as are 0 and negative
      // amounts, before any payment starts.
      if (!Number.isInteger(amount) || amount < 1) throw new Mismatch('body.amount: expected a whole amount')
      // The card must match on host and payment method together, so one saved only for another
      // host is rejected.
      if (!world.cards.some(card => card.host.id === host.id && card.paymentMethodId === paymentMethod.id)) {
        throw new Mismatch('body.paymentMethod: this card was not set up for the host')
      }
      const payment = {
        hostId: host.id,
        price: amount,
        paymentMethod,
        stripeConnectedAccountId: host.stripeConnect?.id,
        isWithoutExtras: true,
      }
      // The credit is created inside the callback, which leaves it to pay whether and when it
      // comes into being. Moving the push outside would grant credit even for a refused payment.
      const { status } = pay(world, payment, () => {
        // The credit goes to forMemberId when that is given, otherwise to the requesting member.
        // It holds money only, so classesLeft is null and counts as 0 in the balance above.
        const credit = {
          id: world.newId(),
          hostId: host.id,
          memberId: body.forMemberId ?? member.memberId,
          type: MembershipTypes.PACKAGE_MONEY,
          classesLeft: null,
          moneyLeft: amount,
          moneyCreditsType: BoughtMembershipMoneyCreditsType.REAL_MONEY,
        }
        world.accountCredits.push(credit)
        return [credit]
      })
      // Nobody is asked here.
      if (status !== ResponseStatus.SUCCESS_RESPONSE_STATUS)
        throw refuse(402, 'Your bank refused the payment')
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
      // Without a membershipId nothing matches and plan stays undefined, which the lines below
      // read as "not a membership".
      const plan = world.plans.find(({ id }) => id === body.membershipId)
      // The client's flag must agree with the plan. With no plan, false passes and true is
      // rejected; with a prorated plan, false is rejected with "expected true".
      if (body.isMembershipProrated !== (plan !== undefined && isProrated(plan))) {
        throw new Mismatch(`body.isMembershipProrated: expected ${!body.isMembershipProrated}`)
      }
      const session = world.sessions.find(({ id }) => id === body.sessionId)
      // The plan's own payment plan wins, and the session's is used only when the plan is missing
      // or has none.
      return findDiscount(body.accessCode, {
        isMembership: plan !== undefined,
        paymentPlan: plan?.paymentPlan ?? session?.paymentPlan,
      })
    },
  ),
]
