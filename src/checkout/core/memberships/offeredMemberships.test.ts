/*
 * Tests the choice among a member's memberships: how offers are formed and ordered, which packs
 * are picked for a price, how a toggle changes the chosen packs, and which subscription pays.
 * Small builders spread a few values over defaults, so that a case states only what matters to it.
 * The offers come from getOfferedMemberships instead of being written by hand, so folding and
 * order are tested along with the picking.
 */
import { BoughtMembershipMoneyCreditsType, MembershipTypes } from '@/api/enumerations/wire'
import type { CompatibleBoughtMembership } from '@/api/records/payments'

import { categorizeMemberships, pickMembershipType } from './membershipRules'
import {
  getOfferedMemberships,
  type OfferedMembership,
  pickCredits,
  pickSubscription,
  toggleCredits,
} from './offeredMemberships'

const { PACKAGE_EVENTS, PACKAGE_MONEY, SUBSCRIPTION } = MembershipTypes

/**
 * Belongs to a plan and has no credits by default, so it stays an offer of its own. Passing
 * `membershipId: null` is what makes it foldable.
 */
const pack = (id: number, values: Partial<CompatibleBoughtMembership> = {}): CompatibleBoughtMembership => ({
  id,
  membershipId: 7,
  name: `Pack ${id}`,
  type: PACKAGE_EVENTS,
  classesLeft: 0,
  totalClasses: null,
  moneyLeft: null,
  totalMoney: null,
  moneyCreditsType: null,
  hostId: 1,
  startDate: null,
  endDate: null,
  allowOverbooking: false,
  guestUsageData: null,
  ...values,
})
const credits = (id: number, classesLeft: number) => pack(id, { classesLeft })
/**
 * Has no plan, so these packs fold into one offer; the case about cents sets `membershipId` again
 * to keep them apart.
 */
const money = (id: number, moneyLeft: number, isPromotional = false) =>
  pack(id, {
    type: PACKAGE_MONEY,
    membershipId: null,
    moneyLeft,
    moneyCreditsType: isPromotional ? BoughtMembershipMoneyCreditsType.PROMOTIONAL : null,
  })
const idsOf = (memberships: readonly { id: number }[]) => memberships.map(({ id }) => id)

// Each row holds a name, the offers, the price and the expected ids. In the first, 3 credits don't
// cover 5, the second pack brings them to 7, and the third is left out.
it.each<[string, OfferedMembership[], number, number[]]>([
  [
    'packs in their order, until the price is covered',
    getOfferedMemberships([credits(1, 3), credits(2, 4), credits(3, 5)], { type: PACKAGE_EVENTS }),
    5,
    [1, 2],
  ],
  [
    'bought packs before credits without a plan',
    getOfferedMemberships([pack(1, { membershipId: null, classesLeft: 9 }), credits(2, 1)], {
      type: PACKAGE_EVENTS,
    }),
    2,
    [2, 1],
  ],
  [
    'no pack that is refused or empty',
    getOfferedMemberships(
      [pack(1, { classesLeft: 9, incompatibility: 'No' }), credits(2, 0), credits(3, 1)],
      {
        type: PACKAGE_EVENTS,
      },
    ),
    1,
    [3],
  ],
  [
    'money to the cent',
    getOfferedMemberships(
      [money(1, 4.35), money(2, 5.55), money(3, 1)].map(credit => ({ ...credit, membershipId: 7 })),
      { type: PACKAGE_MONEY },
    ),
    9.9,
    [1, 2],
  ],
  ['nothing for a price of nothing', getOfferedMemberships([credits(1, 3)], { type: PACKAGE_EVENTS }), 0, []],
])('chooses %s', (_, offered, price, ids) => {
  expect(idsOf(pickCredits(offered, price))).toEqual(ids)
})

it('offers credits without a plan as one, parted by their source where that counts', () => {
  const memberships = [money(1, 10), money(2, 5, true), money(3, 2.5)]
  const read = (enableNonTaxableMoneyCredits: boolean) =>
    getOfferedMemberships(memberships, { type: PACKAGE_MONEY, enableNonTaxableMoneyCredits }).map(
      ({ membership, packs }) => [membership.moneyLeft, idsOf(packs)],
    )

  // 10 + 5 + 2.5: the source isn't looked at without the flag.
  expect(read(false)).toEqual([[17.5, [1, 2, 3]]])
  // Promotional credits come first; the other two packs fold to 10 + 2.5.
  expect(read(true)).toEqual([
    [5, [2]],
    [12.5, [1, 3]],
  ])
})

it('takes all packs that one choice stands for, and gives them back', () => {
  const bought = credits(9, 1)
  const offered = getOfferedMemberships(
    [bought, pack(1, { membershipId: null }), pack(2, { membershipId: null })],
    { type: PACKAGE_EVENTS },
  )
  // The folded offer stands last, under an id that none of its packs has.
  const id = offered.at(-1)?.id ?? 0

  const chosen = toggleCredits({ offered, chosen: [bought], id })
  // One id brings both folded packs, behind the one chosen before.
  expect(idsOf(chosen)).toEqual([9, 1, 2])
  expect(idsOf(toggleCredits({ offered, chosen, id }))).toEqual([9])
  // Chosen again, a pack is used up last.
  const others = toggleCredits({ offered, chosen, id: 9 })
  expect(idsOf(toggleCredits({ offered, chosen: others, id: 9 }))).toEqual([1, 2, 9])
})

it('keeps the chosen subscription while it may pay, and never chooses one that would be overbooked', () => {
  const limited = pack(1, { type: SUBSCRIPTION, allowOverbooking: true })
  const free = pack(2, { type: SUBSCRIPTION })
  const both = getOfferedMemberships([limited, free], { type: SUBSCRIPTION })

  // The first one allows overbooking, so it is passed over unless the member chose it, as in the
  // next line.
  expect(pickSubscription(both)).toBe(free)
  expect(pickSubscription(both, [limited])).toBe(limited)
  // The chosen one is no longer on offer and the one left allows overbooking, so nothing is
  // picked.
  expect(pickSubscription(both.slice(0, 1), [free])).toBeUndefined()
})

it('turns to money credits when the price turns out to be a deposit', () => {
  const owned = [pack(1, { type: SUBSCRIPTION }), money(2, 50)]
  const pick = (isDepositPayment: boolean) =>
    pickMembershipType(
      categorizeMemberships(owned, { isDepositPayment, isForGuests: false }).types,
      SUBSCRIPTION,
    )
  // The chosen kind is the same both times; a deposit leaves only money credits on offer, so the
  // pick falls back to the first kind offered.
  expect([pick(false), pick(true)]).toEqual([SUBSCRIPTION, PACKAGE_MONEY])
})
