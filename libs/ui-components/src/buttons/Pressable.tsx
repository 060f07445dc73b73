/*
 * Wraps the platform's pressable so that each use carries a name for screen readers and visibly
 * answers a touch. The caller's `onLayout` goes through `useTouchArea`, whose result is spread
 * after the other props and so wins over them.
 */
import type { ReactNode, Ref } from 'react'
import {
  Platform,
  Pressable as PlatformPressable,
  type PressableProps as PlatformPressableProps,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native'

import { useTouchArea } from '@ui/platform/useTouchArea'
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'

import { pressInDelay } from './pressInDelay'

/** What screen readers say: a label, or the texts inside. */
type Name = { 'aria-label': string; namedByContent?: never } | { 'aria-label'?: never; namedByContent: true }

/**
 * The union makes the compiler demand one of the two names and refuse both together.
 * `namedByContent` is taken out before the props are passed on, so it never reaches the platform
 * component.
 */
export type PressableProps = Name &
  Pick<
    PlatformPressableProps,
    | 'onPress'
    | 'onPressIn'
    | 'onLongPress'
    | 'onAccessibilityTap'
    | 'disabled'
    | 'aria-checked'
    | 'aria-expanded'
    | 'aria-selected'
    | 'aria-hidden'
    | 'onLayout'
    | 'tabIndex'
    | 'testID'
  > & {
    role?: 'button' | 'link' | 'checkbox' | 'radio' | 'tab' | 'menuitem'
    children?: ReactNode
    style?: StyleProp<ViewStyle>
    ref?: Ref<View>
  }

/** Whatever can be pressed and is neither a `Button` nor a `Card`: answers a touch, and is never too small for it. */
export function Pressable({
  namedByContent,
  role = 'button',
  disabled,
  onLayout,
  style,
  ...props
}: PressableProps) {
  const touchArea = useTouchArea(onLayout)

  // Without an `onPressIn` the first spread adds nothing, and presses start with no delay from
  // here.
  return (
    <PlatformPressable
      {...(props.onPressIn && pressInDelay)}
      {...props}
      {...touchArea}
      role={role}
      disabled={disabled}
      android_ripple={RIPPLE}
      style={({ pressed }) => [style, pressed && !hasRipple && styles.pressed]}
    />
  )
}

/**
 * On Android the ripple already shows the press, so the fade to 0.6 is left to the other
 * platforms.
 */
const hasRipple = Platform.OS === 'android'
const RIPPLE = { color: COLORS.neutralAlpha[600], foreground: true }

const styles = createStyles({ pressed: { opacity: 0.6 } })
