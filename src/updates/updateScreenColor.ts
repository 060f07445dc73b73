/*
 * Gives white, or the primary colour where white contrasts badly with the splash background.
 */
import { hasBadContrastWithSplashBackground } from '@/auth/welcome/splashBackground'
import { COLORS } from '@ui/theme/colors'

export const updateScreenColor = hasBadContrastWithSplashBackground(COLORS.white)
  ? COLORS.primary[500]
  : COLORS.white
