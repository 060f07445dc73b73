import { buildConfig } from '@/config/buildConfig'
import { COLORS } from '@ui/theme/colors'
import { hasBadContrast } from '@ui/theme/contrast'

export const splashBackgroundColor = buildConfig.SPLASH_SCREEN_BACKGROUND_COLOR || '#151121'

/** Whether a colour is hard to see on the splash art. */
export const hasBadContrastWithSplashBackground = (color: string) =>
  hasBadContrast(color, 'decorative', splashBackgroundColor)

/** Of texts on the splash art. Where it has the brand's own light colour, only black is left. */
export const splashTextColor =
  [COLORS.white, COLORS.primary[500]].find(color => !hasBadContrastWithSplashBackground(color)) ??
  COLORS.black
