import { processColor } from 'react-native'

/** The lowest ratio at which each kind of thing stands out from its background. */
const LOWEST_RATIOS = { decorative: 1.5, readable: 3, aa: 4.5, aaa: 7 }

type Rgb = [red: number, green: number, blue: number]

const parseToArgb = (color: string): [alpha: number, ...Rgb] => {
  const argb = processColor(color)
  if (typeof argb !== 'number') return [1, 0, 0, 0]
  const byte = (shift: number) => ((argb >>> shift) & 255) / 255
  return [byte(24), byte(16), byte(8), byte(0)]
}

const toLinear = (channel: number) =>
  channel <= 0.04045 ? channel / 12.92 : ((channel + 0.055) / 1.055) ** 2.4

const getLuminance = ([red, green, blue]: Rgb) =>
  0.2126 * toLinear(red) + 0.7152 * toLinear(green) + 0.0722 * toLinear(blue)

/** Whether a colour, laid over a solid background, is too close to it to be seen as what it's meant for. */
export const hasBadContrast = (color: string, level: keyof typeof LOWEST_RATIOS, background: string) => {
  const [alpha, ...own] = parseToArgb(color)
  const [, ...below] = parseToArgb(background)
  const seen = own.map((channel, index) => channel * alpha + (below[index] ?? 0) * (1 - alpha)) as Rgb

  const [darker, lighter] = [getLuminance(seen), getLuminance(below)].sort((a, b) => a - b) as [
    number,
    number,
  ]
  return (lighter + 0.05) / (darker + 0.05) < LOWEST_RATIOS[level]
}
