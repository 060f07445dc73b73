/*
 * Checks number and unit together for each kind of membership, in euros; the i18n setup is
 * imported first because the units are translated texts.
 */
import '@/i18n/setUp'
import { MembershipTypes } from '@/api/enumerations/wire'

import { formatMembershipCurrencyValue } from './formatMembershipCurrencyValue'

const { PACKAGE_EVENTS, PACKAGE_MONEY, SUBSCRIPTION } = MembershipTypes

// 12.345 shows the rounding to cents, and a missing type gives no text at all.
it.each([
  [1, PACKAGE_EVENTS, '1 credit'],
  [0, PACKAGE_EVENTS, '0 credits'],
  [1, SUBSCRIPTION, '1 credit'],
  // The unit follows the value before it's rounded.
  [1.004, PACKAGE_EVENTS, '1 credits'],
  [12.345, PACKAGE_MONEY, '€12.35 credits'],
  [5, undefined, undefined],
])('shows %s of %s as %s', (value, type, text) => {
  expect(formatMembershipCurrencyValue(value, type, 'EUR')).toBe(text)
})
