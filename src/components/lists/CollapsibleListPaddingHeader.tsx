import type { ReactNode } from 'react'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'

import { useCollapsibleHeader } from '@ui/collapsing-header/CollapsibleHeaderContext'

/** The first element of a list that scrolls under collapsing headers: it starts below them. */
export function CollapsibleListPaddingHeader({ children }: { children?: ReactNode }) {
  const { totalAnimatedHeaderHeight } = useCollapsibleHeader()
  const style = useAnimatedStyle(() => ({ paddingTop: totalAnimatedHeaderHeight.get() }))

  return <Animated.View style={style}>{children}</Animated.View>
}
