/*
 * Checks the cases that rounding decides: a sum of cents, a price a tenth of a cent higher, a
 * currency with three decimals, and event credits, which keep two decimals whatever the currency.
 */
import { MembershipTypes } from '@/api/enumerations/wire'

import { areCreditsEnough } from './areCreditsEnough'

const { PACKAGE_MONEY, PACKAGE_EVENTS } = MembershipTypes

it.each([
  [4.35 + 5.55, 9.9, PACKAGE_MONEY, 'EUR', true],
  [9.89, 9.9, PACKAGE_MONEY, 'EUR', false],
  [17.99, 17.991, PACKAGE_MONEY, 'EUR', true],
  [1.254, 1.255, PACKAGE_MONEY, 'KWD', false],
  [1, 1.4, PACKAGE_EVENTS, 'JPY', false],
])('%s pay for %s (%s, %s): %s', (credits, price, type, currency, areEnough) =>
  expect(areCreditsEnough(credits, price, { type, currency })).toBe(areEnough),
)
