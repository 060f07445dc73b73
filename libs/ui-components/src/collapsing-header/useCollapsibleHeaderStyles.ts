import { Platform } from 'react-native'
import { useAnimatedStyle, useDerivedValue } from 'react-native-reanimated'

import { createStyles } from '@ui/styles/createStyles'

import { useCollapsibleHeader } from './CollapsibleHeaderContext'
import { getHeaderTop, getHiddenShare } from './headerMotion'
import { useScrollSharedValue } from './ScrollSharedValueContext'

const isBrowser = Platform.OS === 'web'

/** A browser leads the Tab key and screen readers also to what nobody sees, unless it is told. */
const showIf = (isSeen: boolean) => {
  'worklet'
  return isBrowser ? { visibility: isSeen ? 'inherit' : 'hidden' } : {}
}

/** Every collapsing header lies over its list. */
export const { header: COMMON_COLLAPSIBLE_STYLE } = createStyles({
  header: { position: 'absolute', top: 0, width: '100%', backgroundColor: 'white', zIndex: 100 },
})

/** The styles with which the nearest header level follows its screen's lists. */
export const useCollapsibleHeaderStyles = () => {
  const { scrollValue } = useScrollSharedValue()
  const { topOffset, animatedHeaderHeight, handleHeaderLayout, isStickToTop, stickToTopOffset } =
    useCollapsibleHeader()

  const place = useDerivedValue(() => ({
    scrolled: scrollValue.get(),
    headerHeight: animatedHeaderHeight.get(),
    topOffset: topOffset.get(),
  }))
  const slidingStyle = useAnimatedStyle(() => {
    const top = getHeaderTop(place.get(), isStickToTop ? stickToTopOffset.get() : undefined)
    const { headerHeight } = place.get()
    return { transform: [{ translateY: top }], ...showIf(headerHeight === 0 || top > -headerHeight) }
  })
  const headerOpacityStyle = useAnimatedStyle(() => ({ opacity: 1 - getHiddenShare(place.get()) }))
  const navBarTitleOpacityStyle = useAnimatedStyle(() => {
    const opacity = getHiddenShare(place.get())
    return { opacity, ...showIf(opacity > 0) }
  })

  return {
    handleHeaderLayout,
    headerStyle: [COMMON_COLLAPSIBLE_STYLE, slidingStyle],
    headerOpacityStyle,
    navBarTitleOpacityStyle,
  }
}
