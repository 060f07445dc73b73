/*
 * Checks the offered amounts and the single steps against tables, one case in each row.
 */
import { getDefaultQuickPriceOptions, stepPrice } from './priceEntry'

// Limits are rounded inwards first: 10.5 and 99.2 become 11 and 99, and the middle is 11 + 44 =
// 55. A single limit is offered unrounded.
it.each([
  [0, 100, [0, 50, 100]],
  [10.5, 99.2, [11, 55, 99]],
  [5, 6, [5, 6]],
  [5, 7, [5, 6, 7]],
  [7.2, 7.8, []],
  [8, 8, [8]],
  [undefined, 80, [80]],
  [12.5, undefined, [12.5]],
  [undefined, undefined, []],
])('between %s and %s offers %j', (minValue, maxValue, options) => {
  expect(getDefaultQuickPriceOptions({ minValue, maxValue })).toEqual(options)
})

it.each([
  ['up to the maximum', 10.5, 1, { maxValue: 11 }, 11],
  ['down to the minimum', 10.5, -1, { minValue: 10 }, 10],
  ['down to nothing without a minimum', 0.5, -1, {}, 0],
  ['in whole cents', 0.1 + 0.2, 1, {}, 1.3],
] as const)('a price steps %s', (_, price, step, limits, next) => {
  expect(stepPrice(price, step, limits)).toBe(next)
})
