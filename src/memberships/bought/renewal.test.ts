/*
 * Checks the two renewal rules on plain records, without rendering or network. Each case overrides
 * a few fields of one base subscription, so the fields it names are what changes the outcome.
 */
import { getRenewalCancellation, getWillBeAutoRenewed, type RenewingMembership } from './renewal'

/**
 * Passed in as an argument, which keeps the results independent of the clock. It lies a month
 * before the base end date.
 */
const now = Date.parse('2026-03-01T12:00:00Z')
/**
 * Passes every check: the end lies ahead, renewal is on and no refusal applies. The empty object
 * counts as a planned renewal, because the rule only asks whether one is there.
 */
const subscription: RenewingMembership = {
  endDate: '2026-04-01T12:00:00Z',
  membershipActivateOnFirstUse: false,
  membershipAutoRenew: true,
  scheduledRenew: {},
  renewalsLeftUntilMax: null,
  renewalCancelled: false,
  canBeCancelledDueToMinimumAutoRenews: true,
  isShared: false,
  isFreezed: false,
  isComplementary: false,
}

// Cases with two obstacles pin the order of the refusals: shared, frozen, contract, linked.
it.each<[string, Partial<RenewingMembership>, ReturnType<typeof getRenewalCancellation>]>([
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
  expect(getRenewalCancellation({ ...subscription, ...record }, undefined, now)).toEqual(expected)
})

// The refusal is looked up before the host's setting, so the setting only removes a permission.
it('offers nothing where the host cancels itself, but still says why one is bound', () => {
  const host = { membershipSettings: { disableMembershipCancellationByUser: true } }
  expect(getRenewalCancellation(subscription, host, now)).toBeUndefined()
  expect(getRenewalCancellation({ ...subscription, isShared: true }, host, now)?.refusal).toBe('shared')
})

// A null count of renewals left sets no bound, while 0 stops the renewal.
it.each<[string, Partial<RenewingMembership>, boolean]>([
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
