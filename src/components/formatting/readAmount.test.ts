/*
 * Checks how typed amounts are read with the decimals of their currency, and what a field lets
 * through while somebody is still typing.
 */
import { isAmountInProgress, readAmount } from './readAmount'

it.each([
  ['12,5', 'EUR', 12.5],
  ['12.50', 'EUR', 12.5],
  [' 7 ', 'EUR', 7],
  ['', 'EUR', undefined],
  ['.', 'EUR', undefined],
  ['3+5', 'EUR', undefined],
  ['1,000', 'EUR', undefined],
  ['1200', 'JPY', 1200],
  ['1200.5', 'JPY', undefined],
  ['1.255', 'KWD', 1.255],
])('reads %j in %s as %s', (text, currency, amount) => {
  expect(readAmount(text, currency)).toBe(amount)
})

// No currency is passed here, so the limit of two decimals is what `getMinorDigits` gives without
// one.
it.each([
  ['12,', true],
  ['12,55', true],
  ['', true],
  ['12,555', false],
  ['1.2,3', false],
  ['-1', false],
])('lets %j be typed as an amount: %s', (text, isAllowed) => {
  expect(isAmountInProgress(text)).toBe(isAllowed)
})
