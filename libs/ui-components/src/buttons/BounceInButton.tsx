/*
 * Plays a bounce and a haptic tap on a press, then calls the caller's handler. Each bounce raises
 * a counter that serves as the key of the animated wrapper, and a ref remembers whether a press-in
 * came before the press. With it the press-in handler also runs for presses that arrive alone.
 */
import { ImpactFeedbackStyle, impactAsync } from 'expo-haptics'
import { useRef, useState, type ReactNode } from 'react'
import {
  Pressable,
  type GestureResponderEvent,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import Animated, { BounceIn } from 'react-native-reanimated'

import { useTouchArea } from '@ui/platform/useTouchArea'
import { createStyles } from '@ui/styles/createStyles'

import { pressInDelay } from './pressInDelay'

type PressHandler = (event: GestureResponderEvent) => void

interface BounceInButtonProps extends Omit<PressableProps, 'children' | 'style' | 'onPress' | 'onPressIn'> {
  children: ReactNode
  isBounceDisabled?: boolean
  onPress?: PressHandler
  onPressIn?: PressHandler
  style?: StyleProp<ViewStyle>
}

export function BounceInButton({
  children,
  isBounceDisabled = false,
  onPress,
  onPressIn,
  style,
  ...props
}: BounceInButtonProps) {
  const touchArea = useTouchArea()
  // At 0 the children stand without a wrapper, so the button doesn't bounce when it first appears.
  // Each later count mounts the children again, and state kept inside them starts over.
  const [bounces, setBounces] = useState(0)

  // Gives undefined for a missing handler, so that phase neither bounces nor taps. With both
  // handlers set, one touch bounces twice: the count goes from 0 to 1 at press-in and to 2 at
  // press.
  const withBounce = (handler: PressHandler | undefined) =>
    handler &&
    ((event: GestureResponderEvent) => {
      if (!isBounceDisabled) {
        setBounces(count => count + 1)
        void impactAsync(ImpactFeedbackStyle.Medium)
      }
      handler(event)
    })

  // A screen reader, and in a browser also a very quick tap, only presses.
  const isTouched = useRef(false)
  const handlePressIn = (event: GestureResponderEvent) => {
    isTouched.current = true
    withBounce(onPressIn)?.(event)
  }
  // After a touch the press-in handler has already run and only onPress follows. A press that
  // comes alone finds the ref false and runs both, press-in first, so callers can rely on that
  // order.
  const handlePress = (event: GestureResponderEvent) => {
    if (!isTouched.current) withBounce(onPressIn)?.(event)
    isTouched.current = false
    withBounce(onPress)?.(event)
  }

  // Without a bounce under the finger it dims there.
  const isDimmed = isBounceDisabled || !onPressIn

  return (
    <Pressable
      role="button"
      {...pressInDelay}
      {...touchArea}
      {...props}
      onPress={handlePress}
      onPressIn={handlePressIn}
      style={({ pressed }) => [style, pressed && isDimmed && styles.pressed]}
    >
      {isBounceDisabled || bounces === 0 ? (
        children
      ) : (
        // A new key shows the content anew, which plays its entrance again.
        <Animated.View key={bounces} entering={BounceIn}>
          {children}
        </Animated.View>
      )}
    </Pressable>
  )
}

const styles = createStyles({ pressed: { opacity: 0.6 } })
