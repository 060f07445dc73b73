/*
 * Keeps its children clear of the keyboard through an animated style. Layout events store the
 * view's frame and first height in shared values, and the style worklet combines them with the
 * keyboard's height. Depending on `behavior` the result is a padding, a reduced height or an
 * upward shift.
 */
import { useRef, type ReactNode, type Ref } from 'react'
import type { LayoutChangeEvent, LayoutRectangle, StyleProp, View, ViewProps, ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'

import { useKeyboard } from '@ui/platform/useKeyboard'

import { getKeyboardLift, type KeyboardBehavior } from './keyboardLift'

interface KeyboardAvoidingViewProps extends ViewProps {
  behavior?: KeyboardBehavior
  enabled?: boolean
  keyboardVerticalOffset?: number
  /** Style of the inner view that `position` moves. */
  contentContainerStyle?: StyleProp<ViewStyle>
  children?: ReactNode
  ref?: Ref<View>
}

export function KeyboardAvoidingView({
  behavior = 'padding',
  enabled = true,
  keyboardVerticalOffset = 0,
  contentContainerStyle,
  style,
  onLayout,
  children,
  ...props
}: KeyboardAvoidingViewProps) {
  const { keyboardHeight, windowHeight } = useKeyboard()
  // A ref, because changing it must not cause a render.
  const isMeasured = useRef(false)
  const initialHeight = useSharedValue(0)
  const frame = useSharedValue<LayoutRectangle | undefined>(undefined)

  const handleLayout = (event: LayoutChangeEvent) => {
    const { layout } = event.nativeEvent
    // The keyboard may already be up at a later layout: the full height is the first one.
    if (!isMeasured.current) initialHeight.set(layout.height)
    isMeasured.current = true
    frame.set(layout)
    onLayout?.(event)
  }

  const keyboardStyle = useAnimatedStyle(() => {
    if (!enabled) return {}
    if (behavior === 'height') {
      const height = initialHeight.get() - keyboardHeight.get()
      // A first height of 800 and a keyboard of 300 give 500. `flex: 0` keeps a flex from the
      // caller's style from stretching the view again. Before the first layout, or when nothing
      // would remain, the view keeps its normal size.
      return initialHeight.get() > 0 && height > 0 ? { height, flex: 0 } : {}
    }
    const lift = getKeyboardLift({
      keyboardHeight: keyboardHeight.get(),
      windowHeight,
      keyboardVerticalOffset,
      frame: frame.get(),
    })
    return behavior === 'position' ? { bottom: lift } : { paddingBottom: lift }
  })

  // The outer view is the one measured and stays in place; moving it instead of the inner view
  // would mix the lift into the layout.
  if (behavior === 'position') {
    return (
      <Animated.View {...props} style={style} onLayout={handleLayout}>
        <Animated.View style={[contentContainerStyle, keyboardStyle]}>{children}</Animated.View>
      </Animated.View>
    )
  }
  // `keyboardStyle` comes last, so with `padding` its `paddingBottom` replaces one from `style`,
  // even when the lift is 0.
  return (
    <Animated.View {...props} style={[style, keyboardStyle]} onLayout={handleLayout}>
      {children}
    </Animated.View>
  )
}
