import type { ReactNode, Ref } from 'react'
import type { ScrollViewProps } from 'react-native'
import Animated from 'react-native-reanimated'

import { ScrollView } from '@ui/platform/scroll/ScrollView'
import type { BoxProps } from '@ui/primitives/Box'
import { splitBoxProps } from '@ui/primitives/boxStyle'

/** Its style may follow shared values, and its `onScroll` run on the UI thread. */
export const AnimatedScrollView = Animated.createAnimatedComponent(ScrollView)

export interface ScrolledScreenContentProps extends ScrollViewProps {
  isLoading?: boolean
  /** Shown in place of the children while loading. */
  loadingSkeleton?: ReactNode
  paddingTop?: BoxProps['paddingTop']
  paddingBottom?: BoxProps['paddingBottom']
  paddingH?: BoxProps['paddingH']
  paddingV?: BoxProps['paddingV']
  backgroundColor?: string
  zIndex?: number
  ref?: Ref<ScrollView>
}

export function ScrolledScreenContent({
  children,
  isLoading = false,
  loadingSkeleton,
  paddingTop,
  paddingBottom,
  paddingH,
  paddingV,
  backgroundColor,
  zIndex,
  style,
  ...props
}: ScrolledScreenContentProps) {
  // A padding of 0 counts as none, so that it does not undo the general one.
  const { boxStyle } = splitBoxProps({
    paddingTop: paddingTop || undefined,
    paddingBottom: paddingBottom || undefined,
    paddingH: paddingH || undefined,
    paddingV: paddingV || undefined,
    backgroundColor,
    zIndex,
  })

  return (
    <AnimatedScrollView {...props} style={[boxStyle, style]}>
      {isLoading ? loadingSkeleton : children}
    </AnimatedScrollView>
  )
}
