/*
 * Checks getMembershipAvailability by the type it returns: first over kinds of membership and
 * checkout, then over the number of guests who come along.
 */
import { getMembershipAvailability } from './membershipAvailability'

const guests = (baseLimit: number, used: number, priceInEventCredits: number) => ({
  guestCombinedUsageLimits: { baseLimit, used },
  priceInEventCredits,
  isGuestPassNewCustomersOnly: false,
})

// A row holds the title, the fields laid over a plain membership, the guests-only flag and the
// expected type. guests(10, 4, 3) leaves 6 credits, enough for two guests at 3 each; guests(10, 8,
// 3) leaves 2, too few for one.
it.each([
  ['that the server refuses', { incompatibility: 'Used up' }, false, 'incompatible-base'],
  ['that may be overbooked', { incompatibility: 'Used up', allowOverbooking: true }, false, 'available'],
  ['without guest passes', {}, false, 'available'],
  ['without guest passes, for guests only', {}, true, 'incompatible-guest-only-booking'],
  ['with credits for two more guests', { guestUsageData: guests(10, 4, 3) }, true, 'available'],
  [
    'with credits for less than one guest',
    { guestUsageData: guests(10, 8, 3) },
    true,
    'incompatible-guest-only-booking',
  ],
  [
    'with more guests than allowed',
    { guestUsageData: guests(2, 5, 1) },
    true,
    'incompatible-guest-only-booking',
  ],
  [
    'whose guests have no price',
    { guestUsageData: guests(10, 0, 0) },
    true,
    'incompatible-guest-only-booking',
  ],
])('a membership %s', (_, own, isGuestOnlyCheckout, type) => {
  const membership = { allowOverbooking: false, guestUsageData: null, ...own }
  expect(getMembershipAvailability({ membership, isGuestOnlyCheckout }).type).toBe(type)
})

// Two credits at a price of 1 make two tickets. The member needs none of them: 2 < 2 is false, so
// two guests pass, while 2 < 3 refuses the third.
it.each([
  [2, 'available'],
  [3, 'incompatible-guest-only-booking'],
])('with passes for two, the member and %s guests: %s', (guestCount, type) => {
  const membership = { allowOverbooking: false, guestUsageData: guests(2, 0, 1) }
  expect(getMembershipAvailability({ membership, isGuestOnlyCheckout: false, guestCount }).type).toBe(type)
})
