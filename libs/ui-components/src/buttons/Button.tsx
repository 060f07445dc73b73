/*
 * Draws a button from a variant, a colour schema and a size. The look supplies the colours, the
 * size table supplies the measures, and both meet in one content row, which then goes into either
 * a fading or a scaling pressable. While loading, a spinner takes the place of label and icons and
 * presses are blocked. A press first hides the error toast and then calls the caller's handler.
 */
import type { ReactNode } from 'react'
import { TouchableOpacity, View, useWindowDimensions } from 'react-native'
import type { GestureResponderEvent, StyleProp, ViewStyle } from 'react-native'

import { Icon, type IconName } from '@ui/icons/Icon'
import { useTouchArea } from '@ui/platform/useTouchArea'
import { loadedLater } from '@ui/primitives/loadedLater'
import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import type { ColorSchema } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { STYLED_BUTTONS } from '@ui/theme/sizes'
import { SPACES } from '@ui/theme/spaces'
import { useToast } from '@ui/toast/toastContext'

import { ButtonSize, ButtonVariant, getButtonLook } from './buttonLooks'

// Most buttons need neither.
const LoadingIcon = loadedLater(async () => (await import('./LoadingIcon')).LoadingIcon)
/**
 * The import is unpacked to the named export, since loadedLater is given a function that resolves
 * to the component itself.
 */
const ScalePressable = loadedLater(async () => (await import('./ScalePressable')).ScalePressable)

export interface ButtonProps {
  children?: ReactNode
  variant?: ButtonVariant
  size?: ButtonSize
  schema?: ColorSchema
  disabled?: boolean
  /**
   * Blocks presses just as disabled does but keeps the enabled colours, because only disabled is
   * passed on to the look.
   */
  loading?: boolean
  leadingIcon?: IconName
  trailingIcon?: IconName
  /**
   * Replaces the look's colour for label, icons and the spinner's ring alike.
   */
  textColor?: string
  bold?: boolean
  rounded?: boolean
  /**
   * Set on the outer pressable, whereas style goes to the row inside it. Zero counts as absent.
   */
  flex?: number
  /** Of the content row. */
  style?: StyleProp<ViewStyle>
  /**
   * For children that aren't a plain string, give an accessibilityLabel too, or the button has no
   * name once the label is hidden.
   */
  hideTextOnSmallScreen?: boolean
  scalePressAnimation?: boolean
  onPress?: (event: GestureResponderEvent) => void
  onPressIn?: (event: GestureResponderEvent) => void
  /** What screen readers say; a text label serves by itself. */
  accessibilityLabel?: string
  testID?: string
}

export function Button({
  children,
  variant = ButtonVariant.FILLED,
  size = ButtonSize.MEDIUM,
  schema = 'primary',
  disabled = false,
  loading = false,
  leadingIcon,
  trailingIcon,
  textColor,
  bold,
  rounded,
  flex,
  style,
  hideTextOnSmallScreen,
  scalePressAnimation,
  onPress,
  onPressIn,
  accessibilityLabel = typeof children === 'string' ? children : undefined,
  testID,
}: ButtonProps) {
  const { hideError } = useToast()
  const touchArea = useTouchArea()
  const { iconSize, textVariant, loadingIconSize } = STYLED_BUTTONS.size[size]
  const look = getButtonLook(variant, schema, disabled)
  const color = textColor ?? look.color
  const isLink = variant === ButtonVariant.LINK

  // Strings and numbers get the size's typography and the button's colour. Other children are used
  // as given and have to bring their own styles.
  const label =
    typeof children === 'string' || typeof children === 'number' ? (
      <Text
        variant={textVariant}
        color={color}
        bold={bold}
        textAlign="center"
        style={[styles.label, look.textOpacity !== undefined && styles.dimmed]}
      >
        {children}
      </Text>
    ) : (
      children
    )

  // The order matters, as later styles win: a link's padding replaces that of the size, the
  // rounded corners replace the size's radius, and the caller's style has the last word.
  // IconButton relies on this to turn the row into a square.
  const content = (
    <View
      style={[
        styles.row,
        sizeStyles[size],
        isLink && styles.link,
        look.rowStyle,
        rounded && styles.rounded,
        style,
      ]}
    >
      {loading ? (
        <LoadingIcon size={loadingIconSize} backgroundColor={color} foregroundColor={look.backgroundColor} />
      ) : (
        <>
          {leadingIcon && <Icon name={leadingIcon} size={iconSize} color={color} />}
          {children !== '' && (hideTextOnSmallScreen ? <WideScreenOnly>{label}</WideScreenOnly> : label)}
          {trailingIcon && <Icon name={trailingIcon} size={iconSize} color={color} />}
        </>
      )}
    </View>
  )

  const handlePress = (event: GestureResponderEvent) => {
    // The member goes on: the error of the last attempt is out of date.
    hideError()
    onPress?.(event)
  }

  // Shared by both kinds of pressable, so that they behave and are announced alike. The label is
  // given apart from the content, which keeps the button's name while the spinner hides the text.
  const pressable = {
    accessibilityRole: 'button', // TouchableOpacity knows no `role` on phones.
    accessibilityLabel,
    'aria-busy': loading,
    disabled: disabled || loading,
    onPress: handlePress,
    onPressIn,
    style: flex ? { flex } : undefined,
    testID,
  } as const

  // A link fades to 0.4 under the finger, the other variants just to 0.8.
  return scalePressAnimation ? (
    <ScalePressable {...pressable} scaleAmount={size === ButtonSize.MEDIUM ? 0.95 : 0.97}>
      {content}
    </ScalePressable>
  ) : (
    <TouchableOpacity {...pressable} {...touchArea} activeOpacity={isLink ? 0.4 : 0.8}>
      {content}
    </TouchableOpacity>
  )
}

/**
 * The limit itself still counts as small: 375 hides the label, 376 shows it.
 */
const SMALL_SCREEN_WIDTH = 375

/**
 * A component of its own, so that only buttons that may hide their label follow the window's size;
 * the others don't render again when it changes. On a small screen it returns false, which React
 * draws as nothing.
 */
function WideScreenOnly({ children }: { children: ReactNode }) {
  return useWindowDimensions().width > SMALL_SCREEN_WIDTH && children
}

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: SPACES[6] },
  link: { paddingHorizontal: SPACES[4], paddingVertical: SPACES[4] },
  rounded: { borderRadius: RADIUS_PX.full },
  // A long label wraps beside the icons. A browser would keep its longest word whole.
  label: { flexShrink: 1, minWidth: 0 },
  dimmed: { opacity: 0.5 },
})

const getSizeStyle = (size: ButtonSize) => {
  const { height, borderRadius, paddingH, paddingV } = STYLED_BUTTONS.size[size]
  // A label of several lines makes the button higher instead of leaving it.
  return { minHeight: height, borderRadius, paddingHorizontal: paddingH, paddingVertical: paddingV }
}

/**
 * The keys have to match the values of ButtonSize, by which the row looks up its style. They are
 * built once, when the module loads, not on each render.
 */
const sizeStyles = createStyles({
  small: getSizeStyle('small'),
  'medium-small': getSizeStyle('medium-small'),
  medium: getSizeStyle('medium'),
  large: getSizeStyle('large'),
})
