import { BlurView as PlatformBlurView } from 'expo-blur'
import type { ReactNode } from 'react'
import { Platform, StyleSheet } from 'react-native'

import { Box, type BoxProps } from '@ui/primitives/Box'
import { COLORS } from '@ui/theme/colors'

export type BlurVariant = 'primary' | 'secondary'

interface BlurViewProps {
  children?: ReactNode
  variant?: BlurVariant
  borderRadius?: BoxProps['borderRadius']
}

const looks = {
  primary: { tint: 'dark', fallbackColor: COLORS.darkAlpha[500] },
  secondary: { tint: 'light', fallbackColor: COLORS.neutralAlpha[500] },
} as const

// Below this the tint is too thin for a white text and a grey cross over a white screen.
const BLUR_INTENSITY = 100

/** A translucent backdrop: blurred, except on Android, where blurring costs frames. */
export function BlurView({ children, variant = 'primary', borderRadius }: BlurViewProps) {
  const { tint, fallbackColor } = looks[variant]

  if (Platform.OS === 'android') {
    return (
      <Box backgroundColor={fallbackColor} borderRadius={borderRadius}>
        {children}
      </Box>
    )
  }
  return (
    <Box borderRadius={borderRadius} overflow="hidden">
      <PlatformBlurView tint={tint} intensity={BLUR_INTENSITY} style={StyleSheet.absoluteFill} />
      {children}
    </Box>
  )
}
