/*
 * Checks the path from a lock's visit types to the request that opens its door. The fixtures go
 * through createLockPaymentMethods, so the plans are tested on lists that are really sorted and
 * split. The table then runs getUnlockPlan and toUnlockRequest together, from what is required and
 * chosen to what would be sent.
 */
import { MembershipTypes } from '@/api/enumerations/wire'
import type { LockVisitType } from '@/api/records/locks'
import type { CompatibleBoughtMembership } from '@/api/records/payments'

import { createLockPaymentMethods, type PaymentMethodIds } from './lockPaymentMethods'
import { getUnlockPlan, toUnlockRequest } from './unlockPlan'
import type { LockUnlockRequirements } from './useLockUnlockRequirements'

/**
 * Usable unless a reason is passed: any non-empty incompatibility makes its payment method
 * unavailable.
 */
const membership = (id: number, incompatibility?: string): CompatibleBoughtMembership => ({
  id,
  membershipId: 1,
  name: `Pack ${id}`,
  type: MembershipTypes.PACKAGE_EVENTS,
  classesLeft: 5,
  totalClasses: 10,
  moneyLeft: null,
  totalMoney: null,
  moneyCreditsType: null,
  hostId: 1,
  startDate: null,
  endDate: null,
  incompatibility,
  allowOverbooking: false,
  guestUsageData: null,
})

/**
 * The last argument switches off the whole visit type, whatever its memberships allow.
 */
const visit = (
  visitTypeId: number,
  priceInEventCredits: number,
  compatibleMemberships: CompatibleBoughtMembership[],
  isAvailable = true,
): LockVisitType => ({
  visitTypeId,
  visitTypeName: `Visit ${visitTypeId}`,
  priceInEventCredits,
  isAvailable,
  compatibleMemberships,
})

/**
 * Five pairs come out of this. Membership 10 appears under all three visits but can pay only for
 * the first, which shows that a membership alone doesn't identify a method.
 */
const methods = createLockPaymentMethods({
  visitTypes: [
    visit(1, 3, [membership(10)]),
    visit(2, 1, [membership(10, 'Used up'), membership(11), membership(12)]),
    visit(3, 0, [membership(10)], false),
  ],
  canRetryUntil: null,
})
/**
 * Has no visitInDoubt, so a plan made from it depends on the retry flag and the choice; the row
 * that needs a doubtful visit adds one.
 */
const paid: LockUnlockRequirements = { purchaseRequired: true, ...methods }

it('offers the cheapest way to pay first, equal prices in their order, and what cannot pay last', () => {
  const toPairs = (list: typeof methods.unavailablePaymentMethods) =>
    list.map(({ membership: { id }, visitType }) => `${id} for visit ${visitType.visitTypeId}`)

  // Prices are 1, 1 and 3. Memberships 11 and 12 tie and keep the order in which they were listed.
  expect(toPairs(methods.availablePaymentMethodsSorted)).toEqual([
    '11 for visit 2',
    '12 for visit 2',
    '10 for visit 1',
  ])
  // The first is refused for its membership, the second for its visit type, although that visit
  // costs 0.
  expect(toPairs(methods.unavailablePaymentMethods)).toEqual(['10 for visit 2', '10 for visit 3'])
})

const chosen = (selectedBoughtMembershipId: number, selectedVisitTypeId: number): PaymentMethodIds => ({
  selectedBoughtMembershipId,
  selectedVisitTypeId,
})
/**
 * Matches chosen(10, 1), whose price of 3 comes from visit 1. It also serves as the visit in
 * doubt, where it must win over another choice.
 */
const purchase = { priceInEventCredits: 3, boughtMembershipId: 10, openAreaVisitTypeId: 1 }

type Request = { isRetry: boolean; purchase?: typeof purchase }

// Each row holds a title, the requirements, the retry flag, the chosen ids and the expected
// request, where undefined means that the door can't be opened.
it.each<
  [string, LockUnlockRequirements | undefined, boolean, PaymentMethodIds | undefined, Request | undefined]
>([
  ['a free door without payment', { purchaseRequired: false }, false, undefined, { isRetry: false }],
  ['a paid door with what was chosen', paid, false, chosen(10, 1), { isRetry: false, purchase }],
  ['a door paid a moment ago without a second charge', paid, true, chosen(10, 1), { isRetry: true }],
  [
    'a door that may be paid with what was sent, whatever is chosen now',
    { ...paid, visitInDoubt: purchase },
    false,
    chosen(11, 2),
    { isRetry: false, purchase },
  ],
  ['no door with what cannot pay', paid, false, chosen(10, 2), undefined],
  ['no door with nothing chosen', paid, false, undefined, undefined],
  ['no door while the price is unknown', undefined, false, chosen(10, 1), undefined],
])('opens %s', (_, unlockRequirements, isRetry, selectedPaymentMethodIds, request) => {
  const plan = getUnlockPlan({ unlockRequirements, isRetry, selectedPaymentMethodIds })

  // A missing plan stays undefined on both sides. toEqual ignores undefined properties, so a free
  // or retried door needs no purchase in its row.
  expect(plan && toUnlockRequest(plan)).toEqual(
    request && { isRetry: request.isRetry, visitPurchaseDetails: request.purchase },
  )
})
