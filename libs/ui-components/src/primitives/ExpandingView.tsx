import { useEffect, type ReactNode } from 'react'
import { StyleSheet, type LayoutChangeEvent } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'

interface ExpandingViewProps {
  children: ReactNode
  visible: boolean
  dimension?: 'width' | 'height'
  /** In milliseconds. */
  duration?: number
}

/**
 * Opens and closes its content. A width opens over the container's width, also when it is first
 * shown; a height that is visible from the start is there at once, so that nothing below it moves.
 */
export function ExpandingView({
  children,
  visible,
  dimension = 'height',
  duration = 250,
}: ExpandingViewProps) {
  const isWidth = dimension === 'width'
  const openness = useSharedValue(visible && !isWidth ? 1 : 0)
  const contentHeight = useSharedValue(0)

  useEffect(() => {
    openness.set(withTiming(visible ? 1 : 0, { duration }))
  }, [visible, duration, openness])

  const frameStyle = useAnimatedStyle(() => {
    const open = openness.get()
    if (isWidth) return { width: `${open * 100}%` }
    return { height: open === 1 ? 'auto' : open * contentHeight.get() }
  })

  const contentStyle = useAnimatedStyle(() => {
    const open = openness.get()
    // The content keeps the container's width, so that it does not wrap anew at every step.
    if (isWidth) return { width: `${100 / Math.max(open, 0.001)}%` }
    return { display: open === 0 ? 'none' : 'flex' }
  })

  const handleLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    contentHeight.set(nativeEvent.layout.height)
  }

  return (
    <Animated.View aria-hidden={!visible} style={[styles.frame, frameStyle]}>
      <Animated.View style={[styles.content, contentStyle]} onLayout={isWidth ? undefined : handleLayout}>
        {children}
      </Animated.View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  content: { flexShrink: 0 },
})
