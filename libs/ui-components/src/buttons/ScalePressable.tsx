/*
 * Shrinks and fades a pressable while it is held, with a haptic tick as the press begins. Press-in
 * and press-out drive two shared values, which feed a single animated style, and then call the
 * caller's own handlers.
 */
import { selectionAsync } from 'expo-haptics'
import {
  Pressable,
  type GestureResponderEvent,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'

import { useTouchArea } from '@ui/platform/useTouchArea'

const AnimatedPressable = Animated.createAnimatedComponent(Pressable)

interface ScalePressableProps extends Omit<PressableProps, 'style'> {
  /** The scale while it is held. */
  scaleAmount?: number
  style?: StyleProp<ViewStyle>
}

export function ScalePressable({
  scaleAmount = 0.95,
  style,
  onPressIn,
  onPressOut,
  onLayout,
  ...props
}: ScalePressableProps) {
  // The platform's props also allow null here, which becomes undefined before it is handed on.
  const touchArea = useTouchArea(onLayout ?? undefined)
  const scale = useSharedValue(1)
  const opacity = useSharedValue(1)
  const held = useAnimatedStyle(() => ({ opacity: opacity.get(), transform: [{ scale: scale.get() }] }))

  // Opacity arrives after 150 ms and scale after 200. Each animation starts from the value reached
  // so far, so a release halfway down turns back without a jump.
  const moveTo = (nextScale: number, nextOpacity: number) => {
    scale.set(withTiming(nextScale, { duration: 200 }))
    opacity.set(withTiming(nextOpacity, { duration: 150 }))
  }

  const handlePressIn = (event: GestureResponderEvent) => {
    // Not awaited: the animation and the caller's handler start at once.
    void selectionAsync()
    moveTo(scaleAmount, 0.8)
    onPressIn?.(event)
  }

  const handlePressOut = (event: GestureResponderEvent) => {
    moveTo(1, 1)
    onPressOut?.(event)
  }

  return (
    <AnimatedPressable
      {...props}
      {...touchArea}
      onPressIn={handlePressIn}
      onPressOut={handlePressOut}
      style={[held, style]}
    />
  )
}
