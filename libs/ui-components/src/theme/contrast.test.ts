/*
 * Tests the decorative level, where a ratio below 1.5 is bad. On #999999 the translucent grey
 * reaches about 1.3; solid, it would reach 2.4.
 */
import { hasBadContrast } from './contrast'

it.each([
  ['white on near-black', '#FFFFFF', '#151121', false],
  ['a translucent grey on near-black', 'rgba(235, 235, 245, 0.3)', '#151121', false],
  ['the same grey on white', 'rgba(235, 235, 245, 0.3)', 'white', true],
  [
    'the same grey on a middle grey, where it would stand out if it were solid',
    'rgba(235, 235, 245, 0.3)',
    '#999999',
    true,
  ],
])('%s', (_, color, background, isBad) => {
  expect(hasBadContrast(color, 'decorative', background)).toBe(isBad)
})
