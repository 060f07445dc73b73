import { parseToRgba, type Rgb } from './parseColor'

/** The lowest ratio at which each kind of thing stands out from its background. */
const LOWEST_RATIOS = { decorative: 1.5, readable: 3, aa: 4.5, aaa: 7 }

const BLACK = { red: 0, green: 0, blue: 0, alpha: 1 }

const toLinear = (channel: number) =>
  channel <= 0.04045 ? channel / 12.92 : ((channel + 0.055) / 1.055) ** 2.4

/** How light a colour looks: 0 for black, 1 for white. */
export const getLuminance = ({ red, green, blue }: Rgb) =>
  0.2126 * toLinear(red) + 0.7152 * toLinear(green) + 0.0722 * toLinear(blue)

/** Whether a colour, laid over a solid background, is too close to it to be seen as what it's meant for. */
export const hasBadContrast = (color: string, level: keyof typeof LOWEST_RATIOS, background: string) => {
  const own = parseToRgba(color) ?? BLACK
  const below = parseToRgba(background) ?? BLACK
  const mix = (channel: keyof Rgb) => own[channel] * own.alpha + below[channel] * (1 - own.alpha)

  const seen = getLuminance({ red: mix('red'), green: mix('green'), blue: mix('blue') })
  const behind = getLuminance(below)
  return (Math.max(seen, behind) + 0.05) / (Math.min(seen, behind) + 0.05) < LOWEST_RATIOS[level]
}
