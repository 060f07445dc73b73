import { COLORS } from './colors'
import { parseToHsla } from './parseToHsla'

const toLinear = (channel: number) =>
  channel <= 0.04045 ? channel / 12.92 : ((channel + 0.055) / 1.055) ** 2.4

// Of white and near-black, the text with the higher contrast changes at this luminance.
const LIGHT_BACKGROUND = 0.3

/** The text colour that stays readable on a background. */
export const readableColor = (background: string) => {
  const parsed = parseToHsla(background)
  if (!parsed) return COLORS.blacks[500]

  const { hue, saturation, lightness } = parsed
  const amplitude = saturation * Math.min(lightness, 1 - lightness)
  const channel = (offset: number) => {
    const position = (offset + hue / 30) % 12
    return toLinear(lightness - amplitude * Math.max(-1, Math.min(position - 3, 9 - position, 1)))
  }
  const luminance = 0.2126 * channel(0) + 0.7152 * channel(8) + 0.0722 * channel(4)
  return luminance > LIGHT_BACKGROUND ? COLORS.blacks[500] : COLORS.white
}
