/*
 * Renders a field of one row with optional elements on either side, or, given `onPress`, a press
 * target that looks like that field. Focus and error state choose the frame, and the leftover
 * control props supply the error id and the accessibility notes. The row is built once and then
 * either placed in the control directly or wrapped in the touchable. In the wrapped case the name,
 * value and description move to the touchable, because the inner field is hidden from screen
 * readers.
 */
import type { ReactNode, Ref } from 'react'
import { TextInput as PlatformTextInput, TouchableOpacity, View } from 'react-native'
import type { StyleProp, TextInputProps as PlatformTextInputProps, TextStyle } from 'react-native'

import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'
import { Font, STYLED_TYPOGRAPHY } from '@ui/theme/typography'

import { InputControl, type InputControlProps } from './InputControl'
import { frameStyles, InputSize, InputVariant, typedTextStyles } from './inputLooks'
import { useFocus } from './useFocus'
import { useInputNotes } from './useInputNotes'

export interface NativeInputProps extends PlatformTextInputProps {
  /**
   * Reaches the platform input through the spread of `nativeInputProps`, which gives a caller the
   * handle to focus or clear it.
   */
  ref?: Ref<PlatformTextInput>
}

export interface TextInputProps extends Omit<
  InputControlProps,
  'children' | 'style' | 'backgroundColor' | 'onFocus' | 'onBlur'
> {
  value?: string
  onChangeText?: (text: string) => void
  placeholder?: string | null
  size?: InputSize
  /**
   * A plain input gets none of the frame styles, so neither focus nor an error changes its row.
   */
  variant?: InputVariant
  /**
   * Fills the row in either variant and replaces the bordered frame's own fill; an empty string
   * counts as absent.
   */
  backgroundColor?: string
  disabled?: boolean
  handwriting?: boolean
  /** Reports the text without the spaces around it. */
  trimValue?: boolean
  InputLeftElement?: ReactNode
  InputRightElement?: ReactNode
  /** Makes the input one press target that takes no typing. */
  onPress?: () => void
  onFocus?: () => void
  onBlur?: () => void
  /**
   * Overrides the field's defaults and notes, but not `onFocus`, `onBlur` or `style`, which are
   * set after it. Pass those three as props of this component instead, or they are dropped.
   */
  nativeInputProps?: NativeInputProps
  style?: StyleProp<TextStyle>
}

export function TextInput({
  value,
  onChangeText,
  placeholder,
  size = InputSize.MEDIUM,
  variant = InputVariant.BORDERED,
  backgroundColor,
  disabled = false,
  handwriting = false,
  trimValue = false,
  InputLeftElement,
  InputRightElement,
  onPress,
  onFocus,
  onBlur,
  nativeInputProps,
  style,
  ...control
}: TextInputProps) {
  const { isFocused, handleFocus, handleBlur } = useFocus({ onFocus, onBlur })
  const { label, error } = control
  // `notes` is `description` plus the required and invalid flags. The field takes `notes`; a press
  // target takes the shorter `description`.
  const { errorId, description, notes } = useInputNotes(control)
  const isBordered = variant === InputVariant.BORDERED
  // Uses `||` so that an empty label falls through: label '' with placeholder 'City' is announced
  // as 'City'.
  const name = label || placeholder || undefined

  // Order matters in the style list, as later entries win: a focused input with an error shows the
  // failed border. `untouchable` lets a touch pass through the row to the touchable around it.
  const row = (
    <View
      style={[
        styles.row,
        isBordered && frameStyles.bordered,
        isBordered && isFocused && frameStyles.focused,
        isBordered && error != null && frameStyles.failed,
        backgroundColor ? { backgroundColor } : null,
        onPress && styles.untouchable,
      ]}
    >
      {InputLeftElement}
      <PlatformTextInput
        accessibilityLabel={name}
        maxFontSizeMultiplier={STYLED_TYPOGRAPHY.defaultTextProps.maxFontSizeMultiplier}
        placeholder={placeholder ?? undefined}
        placeholderTextColor={COLORS.darkAlpha[400]}
        value={value}
        onChangeText={trimValue ? text => onChangeText?.(text.trim()) : onChangeText}
        editable={!disabled}
        cursorColor={COLORS.gray[500]}
        selectionColor={COLORS.primary[500]}
        {...(onPress ? UNREACHABLE : notes)}
        {...nativeInputProps}
        onFocus={handleFocus}
        onBlur={handleBlur}
        style={[
          styles.text,
          typedTextStyles[size],
          handwriting && styles.handwriting,
          disabled && styles.disabled,
          style,
        ]}
      />
      {InputRightElement}
    </View>
  )

  // `disabled` has to reach both levels: it stops the press here and the typing in the row.
  return (
    <InputControl {...control} errorId={errorId}>
      {onPress ? (
        <TouchableOpacity
          activeOpacity={0.6}
          onPress={onPress}
          disabled={disabled}
          accessibilityRole="button" // TouchableOpacity knows no `role` on phones.
          accessibilityLabel={name}
          accessibilityValue={{ text: value }}
          {...description}
        >
          {row}
        </TouchableOpacity>
      ) : (
        row
      )}
    </InputControl>
  )
}

/** Neither the tab key nor a screen reader stops at the text inside a press target. */
const UNREACHABLE = { 'aria-hidden': true, focusable: false, tabIndex: -1 } as const

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  untouchable: { pointerEvents: 'none' },
  text: {
    flexGrow: 1,
    flexShrink: 1,
    // A browser's input is never narrower than twenty letters without it.
    minWidth: 0,
    // Hides a browser's own focus ring.
    outlineStyle: 'solid',
    outlineWidth: 0,
    fontFamily: Font.Inter,
    color: COLORS.black,
  },
  handwriting: { fontFamily: Font.CaveatRegular },
  disabled: { color: COLORS.gray[400] },
})
