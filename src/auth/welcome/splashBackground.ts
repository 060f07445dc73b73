import { buildConfig } from '@/config/buildConfig'
import { hasBadContrast } from '@ui/theme/contrast'

export const splashBackgroundColor = buildConfig.SPLASH_SCREEN_BACKGROUND_COLOR || '#151121'

/** Whether a colour is hard to see on the splash art. */
export const hasBadContrastWithSplashBackground = (color: string) =>
  hasBadContrast(color, 'decorative', splashBackgroundColor)
