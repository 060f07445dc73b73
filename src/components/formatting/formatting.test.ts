/*
 * Checks the formatting helpers with tables of inputs and expected texts, in English except for
 * the last test.
 */
import i18next from 'i18next'

import { formatCurrencyValue } from './formatCurrencyValue'
import { formatDistance } from './formatDistance'
import { formatInitials } from './formatInitials'

it.each([
  ['anna', 'smith', 'AS'],
  ['Émile', '', 'É'],
  [null, undefined, ''],
])('%s %s has the initials "%s"', (firstName, lastName, initials) => {
  expect(formatInitials(firstName, lastName)).toBe(initials)
})

// Covers zero as a real amount, the default currency, a currency without decimals and a missing
// amount.
it.each([
  [0, undefined, '$0.00'],
  [1234.5, 'EUR', '€1,234.50'],
  [900, 'JPY', '¥900'],
  [null, 'EUR', undefined],
])('%s %s is %s', (amount, currency, text) => {
  expect(formatCurrencyValue(amount, currency)).toBe(text)
})

// The rows at 1000 and 1001 pin the limit between metres and kilometres. The value "0.8" has a
// point on a German device because the number follows the app's language, not the device's.
it.each([
  ['de-DE', { distance: 0.8, unit: 'kilometers', useLowerUnitIfSuitable: true }, '800', 'm'],
  ['de-DE', { distance: 0.8, unit: 'kilometers' }, '0.8', 'km'],
  ['de-DE', { distance: 1000, useLowerUnitIfSuitable: true }, '1000', 'm'],
  ['de-DE', { distance: 1001, useLowerUnitIfSuitable: true }, '1', 'km'],
  ['en-US', { distance: 500, useLowerUnitIfSuitable: true }, '1640.42', 'ft'],
  ['en-US', { distance: 2000, useLowerUnitIfSuitable: true }, '1.24', 'mi'],
] as const)('on a phone set to %s %j is %s %s', (language, options, value, unit) => {
  // Configurable, so that the next row can define it again.
  Object.defineProperty(globalThis, 'navigator', { value: { languages: [language] }, configurable: true })
  expect(formatDistance(options)).toEqual({ value, unit })
})

it('writes distances with the decimal sign of the app’s language', async () => {
  await i18next.changeLanguage('de')
  // Accepts either system: 2.5 km is "2,5" in kilometres and "1,55" in miles.
  expect(formatDistance({ distance: 2.5, unit: 'kilometers' }).value).toMatch(/^[12],\d+$/)
  // The language is shared by the whole i18next instance, so it is set back.
  await i18next.changeLanguage('en')
})
