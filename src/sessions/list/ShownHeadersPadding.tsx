import Animated, { useAnimatedStyle } from 'react-native-reanimated'

import { useCollapsibleHeader } from '@ui/collapsing-header/CollapsibleHeaderContext'
import { useScrollSharedValue } from '@ui/collapsing-header/ScrollSharedValueContext'

import { useCollapseDistance } from './useCollapseDistance'

/** What can't scroll begins right below the headers, wherever the last list has left them. */
export function ShownHeadersPadding() {
  const { totalAnimatedHeaderHeight } = useCollapsibleHeader()
  const { scrollValue } = useScrollSharedValue()
  const collapseDistance = useCollapseDistance()
  const style = useAnimatedStyle(() => ({
    paddingTop:
      totalAnimatedHeaderHeight.get() - Math.min(Math.max(0, scrollValue.get()), collapseDistance.get()),
  }))

  return <Animated.View style={style} />
}
