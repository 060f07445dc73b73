import { isAmountInProgress, readAmount } from './readAmount'

it.each([
  ['12,5', 12.5],
  ['12.50', 12.5],
  [' 7 ', 7],
  ['', undefined],
  ['.', undefined],
  ['3+5', undefined],
  ['1,000', undefined],
])('reads %j as %s', (text, amount) => {
  expect(readAmount(text)).toBe(amount)
})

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
