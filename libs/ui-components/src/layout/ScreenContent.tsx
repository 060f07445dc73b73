/*
 * Renders a full-height box whose top and bottom padding can include the device's safe-area
 * insets. While loading it shows the skeleton instead of the children, which are unmounted and
 * lose their state.
 */
import type { ReactNode } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Box, type BoxProps } from '@ui/primitives/Box'
import { addValueToDimensionValue } from '@ui/styles/px'

/**
 * Taken from the helper's first parameter, so the two paddings accept exactly what the helper can
 * add an inset to.
 */
type Length = Parameters<typeof addValueToDimensionValue>[0]

interface ScreenContentProps extends Omit<BoxProps, 'paddingTop' | 'paddingBottom'> {
  isLoading?: boolean
  /** Shown in place of the children while loading. */
  loadingSkeleton?: ReactNode
  /**
   * Off by default, unlike the bottom one: a screen that reaches under the notch has to ask for
   * it.
   */
  safeAreaTop?: boolean
  safeAreaBottom?: boolean
  paddingTop?: Length
  paddingBottom?: Length
}

/** The body of a screen, clear of the notch and the home indicator. */
export function ScreenContent({
  children,
  isLoading = false,
  loadingSkeleton,
  safeAreaTop = false,
  safeAreaBottom = true,
  paddingTop,
  paddingBottom,
  ...box
}: ScreenContentProps) {
  const { top, bottom } = useSafeAreaInsets()

  return (
    <Box
      flex={1}
      paddingTop={safeAreaTop ? addValueToDimensionValue(paddingTop, top) : paddingTop}
      paddingBottom={safeAreaBottom ? addValueToDimensionValue(paddingBottom, bottom) : paddingBottom}
      {...box}
    >
      {isLoading ? loadingSkeleton : children}
    </Box>
  )
}
