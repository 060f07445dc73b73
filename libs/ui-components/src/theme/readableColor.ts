import { COLORS } from './colors'
import { getLuminance } from './contrast'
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
