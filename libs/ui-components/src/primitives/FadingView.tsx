/*
 * Fades its content in and out by animating the opacity, while the view stays mounted and is
 * closed to touches and screen readers when not visible.
 */
import { useEffect } from 'react'
import type { ViewProps } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'

interface FadingViewProps extends ViewProps {
  visible: boolean
  /** In milliseconds. */
  duration?: number
}

/** Keeps its place while it is faded out. */
export function FadingView({ visible, duration = 200, style, ...props }: FadingViewProps) {
  // Starting from 0, a view that is visible at first fades in too.
  const opacity = useSharedValue(0)
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }))

  useEffect(() => {
    opacity.set(withTiming(visible ? 1 : 0, { duration }))
  }, [visible, duration, opacity])

  return (
    <Animated.View
      aria-hidden={!visible}
      pointerEvents={visible ? 'auto' : 'none'}
      {...props}
      style={[style, fade]}
    />
  )
}
