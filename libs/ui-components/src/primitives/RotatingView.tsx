/*
 * Turns its content endlessly with a CSS animation of Reanimated, for as long as the caller asks
 * for it.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import Animated, { css, type CSSAnimationTimingFunction } from 'react-native-reanimated'

interface RotatingViewProps {
  children: ReactNode
  rotating: boolean
  config?: {
    /** One turn, in milliseconds. */
    duration?: number
    easing?: CSSAnimationTimingFunction
  }
}

/**
 * Both ends look the same, so the repeat shows no jump.
 */
const turn = css.keyframes({
  from: { transform: [{ rotate: '0deg' }] },
  to: { transform: [{ rotate: '360deg' }] },
})

/**
 * Without rotating the animation styles are gone, and the content stands upright again.
 */
export function RotatingView({ children, rotating, config }: RotatingViewProps) {
  // The easing applies to each turn; anything but linear changes speed within every round.
  const { duration = 1000, easing = 'linear' } = config ?? {}
  return (
    <Animated.View
      style={[
        styles.content,
        rotating && {
          animationName: turn,
          animationDuration: duration,
          animationTimingFunction: easing,
          animationIterationCount: 'infinite',
        },
      ]}
    >
      {children}
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  content: { alignSelf: 'center' }, // stretched, it would turn around a point beside the content
})
