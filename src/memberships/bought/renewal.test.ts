import type { BoughtMembership } from '@/api/records/memberships'

import { buyPlan } from '../../../dev/server/world/memberships/buyPlan'
import { createPlans, PLAN } from '../../../dev/server/world/memberships/plans'
import { getRenewalCancellation, getWillBeAutoRenewed } from './renewal'

const now = new Date()
const plan = createPlans(now).find(({ id }) => id === PLAN.YOGA_TWICE)
if (!plan) throw new Error('The demo world sells no subscription')
const subscription = buyPlan(plan, { id: 1, memberId: 2, startsAt: now })

it.each<[string, Partial<BoughtMembership>, ReturnType<typeof getRenewalCancellation>]>([
  ['a running one', {}, { isAllowed: true }],
  ['one whose renewal is off already', { renewalCancelled: true }, undefined],
  ['one without end', { endDate: null }, undefined],
  ['a shared and frozen one', { isShared: true, isFreezed: true }, { isAllowed: false, refusal: 'shared' }],
  [
    'a frozen one in contract',
    { isFreezed: true, canBeCancelledDueToMinimumAutoRenews: false },
    { isAllowed: false, refusal: 'frozen' },
  ],
  [
    'a complementary one in contract',
    { isComplementary: true, canBeCancelledDueToMinimumAutoRenews: false },
    { isAllowed: false, refusal: 'restrictedByContract' },
  ],
  ['a complementary one', { isComplementary: true }, { isAllowed: false, refusal: 'linked' }],
])('says whether a member may cancel %s', (_, record, expected) => {
  expect(getRenewalCancellation({ ...subscription, ...record }, undefined, now.getTime())).toEqual(expected)
})

it('offers nothing where the host cancels itself, but still says why one is bound', () => {
  const host = { membershipSettings: { disableMembershipCancellationByUser: true } }
  expect(getRenewalCancellation(subscription, host, now.getTime())).toBeUndefined()
  expect(getRenewalCancellation({ ...subscription, isShared: true }, host, now.getTime())?.refusal).toBe(
    'shared',
  )
})

it.each<[string, Partial<BoughtMembership>, boolean]>([
  ['with a renewal planned', {}, true],
  ['after its last renewal', { renewalsLeftUntilMax: 0 }, false],
  ['with none planned', { scheduledRenew: null }, false],
  [
    'that waits for its first use',
    { scheduledRenew: null, membershipActivateOnFirstUse: true, endDate: null },
    true,
  ],
])('knows whether a subscription %s renews', (_, record, expected) => {
  expect(getWillBeAutoRenewed({ ...subscription, ...record })).toBe(expected)
})
