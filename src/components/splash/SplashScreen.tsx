/*
 * Draws the splash art over the whole screen with the logo above it, and whatever children it is
 * given on top of the art. The background colour of the build fills the ground and also decides
 * whether the status bar is dark or light.
 */
import type { ReactNode } from 'react'
import { Image, type ImageSourcePropType, Pressable, View } from 'react-native'

import { ScreenContent } from '@ui/layout/ScreenContent'
import { StatusBar } from '@ui/layout/StatusBar'
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'

import { hasBadContrastWithSplashBackground, splashBackgroundColor } from './splashBackground'

/** Another edition brings its own two files. */
const NativeImages = {
  SPLASH: require('../../../assets/splash.png') as ImageSourcePropType,
  LOGO: require('../../../assets/logo.png') as ImageSourcePropType,
}

interface SplashScreenProps {
  /** Rendered over the splash art. */
  children?: ReactNode
  /**
   * Without it a long press does nothing. The logo is kept out of the accessibility tree and the
   * tab order, so this can't be the only way to something members need.
   */
  onLongPressLogo?: () => void
}

/**
 * The status bar turns dark just where white would be hard to see on the background.
 */
export function SplashScreen({ children, onLongPressLogo }: SplashScreenProps) {
  return (
    <View style={styles.screen}>
      <StatusBar style={hasBadContrastWithSplashBackground(COLORS.white) ? 'dark' : 'light'} />
      <Pressable style={styles.logo} onLongPress={onLongPressLogo} accessible={false} tabIndex={-1}>
        <Image source={NativeImages.LOGO} style={styles.logoImage} />
      </Pressable>
      <ScreenContent safeAreaTop safeAreaBottom={false} backgroundColor={splashBackgroundColor}>
        <Image source={NativeImages.SPLASH} style={styles.art} resizeMode="cover" />
        {children}
      </ScreenContent>
    </View>
  )
}

const LOGO_SIZE = 180
/**
 * Counted from the top of the screen, not of the safe area, as the logo stands outside
 * `ScreenContent`. Its `zIndex` lifts it above the art, which is rendered later.
 */
const LOGO_TOP = 170

const styles = createStyles({
  screen: { flex: 1 },
  logo: { position: 'absolute', top: LOGO_TOP, alignSelf: 'center', zIndex: 1 },
  logoImage: { width: LOGO_SIZE, height: LOGO_SIZE },
  art: { position: 'absolute', width: '100%', height: '100%' },
})
