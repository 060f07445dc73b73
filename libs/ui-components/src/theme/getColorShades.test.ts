/*
 * Checks the scales made from readable colours in several notations, and the fallback for
 * unreadable ones.
 */
import { getColorShades } from './colors'

/**
 * Takes the numbers out of a shade: 'hsl(0, 0%, 80%)' gives [0, 0, 80].
 */
const read = (shade: string) => (shade.match(/[\d.]+/g) ?? []).map(Number)

it.each([
  ['a hexadecimal colour', '#6360E1', [241.4, 68.3, 62.9]],
  ['a translucent colour, made opaque', 'rgba(99, 96, 225, 0.4)', [241.4, 68.3, 62.9]],
  ['a shade made here before', 'hsl(241.4, 68.3%, 97%)', [241.4, 68.3, 97]],
  ['a pure red', '#f00', [0, 100, 50]],
  ['a grey', '#808080', [0, 0, 50.2]],
])('%s gives a scale of its hue', (_, color, [hue = 0, saturation = 0, lightness = 0]) => {
  const shades = getColorShades(color)
  const expected = {
    50: [hue, 60, 98],
    100: [hue, saturation, 97],
    200: [hue, saturation, 92],
    300: [hue, saturation, 80],
    500: [hue, saturation, lightness],
    800: [hue, 50, 25],
    900: [hue, 25, 12],
  }

  for (const [shade, numbers] of Object.entries(expected)) {
    // Object.entries gives the keys as text, hence Number. One decimal is compared, as the
    // expected values are rounded.
    read(shades[Number(shade) as 50]).forEach((number, index) =>
      expect(number).toBeCloseTo(numbers[index] ?? NaN, 1),
    )
  }
})

it.each(['', 'none of the colours', '#12'])(
  'an unreadable colour from a host, "%s", still gives greys',
  color => {
    // Shade 300 uses the colour's own saturation, here the fallback's 0.
    expect(read(getColorShades(color)[300])).toEqual([0, 0, 80])
  },
)
