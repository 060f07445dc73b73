/*
 * Runs numbers and prices through the fully set up i18next, to see that separators follow the
 * current language.
 */
import i18next, { t } from 'i18next'

import { formatCurrencyValue } from '@/components/formatting/formatCurrencyValue'

import './setUp'

// The i18next instance is shared, so a language left behind would reach the next test.
afterEach(() => i18next.changeLanguage('en'))

// 8.875 keeps its three decimals, and 1000 stays ungrouped in plain text while prices are grouped.
it.each([
  ['en', '8.875 of 1000', '$1,234.50'],
  ['de', '8,875 von 1000', '1.234,50 $'],
  ['fr', '8,875 sur 1000', '1 234,50 $US'],
])('writes the numbers in a text as "%s" does', async (language, text, price) => {
  await i18next.changeLanguage(language)

  expect(t('{{number}} of {{total}}', { number: 8.875, total: 1000 })).toBe(text)
  // Some blanks are narrow or don't break.
  expect(formatCurrencyValue(1234.5).replace(/\s/g, ' ')).toBe(price)
})

it('shows the bare number where a host has no real currency', () => {
  expect(formatCurrencyValue(12.5, '?')).toBe('12.5')
})
