/*
 * Checks that toInk gives a colour readable on white, replacing a light brand colour and keeping a
 * darker one.
 */
import { hasBadContrast } from './contrast'

const loadBrand = async (color: string) => {
  jest.resetModules()
  // Set before the imports below, because the brand's contrast is judged once, while readableColor
  // loads.
  globalThis.plavernValues = { WHITELABEL_CONFIG: JSON.stringify({ PRIMARY_COLOR: color }) }
  const { COLORS } = await import('./colors')
  const { toInk } = await import('./readableColor')
  return { own: COLORS.primary[500], ink: toInk(COLORS.primary[500]) }
}

it.each([
  ['a yellow brand', '#FFE600', false],
  ['a violet brand', '#6360E1', true],
])('texts of %s can be read on white', async (_, brand, isOwnColor) => {
  const { own, ink } = await loadBrand(brand)
  expect(hasBadContrast(ink, 'readable', 'white')).toBe(false)
  expect(ink === own).toBe(isOwnColor)
})
