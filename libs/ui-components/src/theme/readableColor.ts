import { COLORS } from './colors'
import { getLuminance, hasBadContrast } from './contrast'
import { parseToRgba } from './parseColor'

// Of white and near-black, the text with the higher contrast changes at this luminance.
const LIGHT_BACKGROUND = 0.3

/** The text colour that stays readable on a background. */
export const readableColor = (background: string) => {
  const parsed = parseToRgba(background)
  return parsed && getLuminance(parsed) <= LIGHT_BACKGROUND ? COLORS.white : COLORS.blacks[500]
}

/** White on most editions. A brand's own colour can be too light for it. */
export const onPrimary = readableColor(COLORS.primary[500])

const isPrimaryTooLight = hasBadContrast(COLORS.primary[500], 'readable', COLORS.white)

/** The colour as texts and icons can wear it on light ground, where a light brand's own would vanish. */
export const toInk = (color: string) =>
  isPrimaryTooLight && color === COLORS.primary[500] ? COLORS.primary[800] : color
