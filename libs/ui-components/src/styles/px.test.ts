/*
 * Covers the sum of a length and a number, including lengths not in px and missing arguments.
 */
import { addValueToDimensionValue } from './px'

it.each([
  ['16px', 34, '50px'],
  ['16px', 20.5, '36.5px'],
  ['16px', 0, '16px'],
  ['16px', undefined, '16px'],
  ['50%', 20, '50%'],
  ['auto', 20, 'auto'],
  [undefined, 0, '0px'],
  [undefined, undefined, undefined],
] as const)('%s plus %s is %s', (dimension, value, sum) => {
  expect(addValueToDimensionValue(dimension, value)).toBe(sum)
})
