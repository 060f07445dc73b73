/*
 * Renders a text field of several lines in a bordered frame, inside the control that surrounds an
 * input. Focus events pass through `useFocus`, which keeps the flag that picks the border colour
 * and then calls the caller's own handlers. The props left over for the control also feed
 * `useInputNotes`; the id it returns goes to the control, while the notes that may refer to that
 * id go to the field.
 */
import { TextInput as PlatformTextInput } from 'react-native'

import { Box, type BoxProps } from '@ui/primitives/Box'
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { toInk } from '@ui/theme/readableColor'
import { SPACES } from '@ui/theme/spaces'
import { Font, STYLED_TYPOGRAPHY } from '@ui/theme/typography'

import { InputControl, type InputControlProps } from './InputControl'
import type { NativeInputProps } from './TextInput'
import { useFocus } from './useFocus'
import { useInputNotes } from './useInputNotes'

export interface TextAreaProps extends Omit<
  InputControlProps,
  'children' | 'borderColor' | 'onFocus' | 'onBlur'
> {
  value?: string
  onChangeText?: (text: string) => void
  placeholder?: string | null
  disabled?: boolean
  onFocus?: () => void
  onBlur?: () => void
  /** The border while the area is not focused. */
  borderColor?: string
  /** Style settings of the bordered frame. */
  nativeAreaProps?: BoxProps
  /**
   * Spread last onto the field, so a key given here replaces the area's own setting, `style` and
   * `value` included.
   */
  nativeInputProps?: NativeInputProps
}

export function TextArea({
  value,
  onChangeText,
  placeholder,
  disabled = false,
  onFocus,
  onBlur,
  borderColor = COLORS.darkGrayAlpha[500],
  nativeAreaProps,
  nativeInputProps,
  ...control
}: TextAreaProps) {
  const { isFocused, handleFocus, handleBlur } = useFocus({ onFocus, onBlur })
  // Reads `isRequired` and `error` from the same object that the control receives, so the spoken
  // hint and the frame cannot disagree.
  const { errorId, notes } = useInputNotes(control)

  return (
    <InputControl {...control} errorId={errorId}>
      <Box
        borderRadius={RADIUS_PX.lg}
        borderWidth={SPACES[1]}
        borderColor={isFocused ? toInk(COLORS.primary[500]) : borderColor}
        minHeight={MIN_HEIGHT}
        {...nativeAreaProps}
      >
        <PlatformTextInput
          accessibilityLabel={control.label || placeholder || undefined}
          maxFontSizeMultiplier={STYLED_TYPOGRAPHY.defaultTextProps.maxFontSizeMultiplier}
          style={[styles.text, disabled && styles.disabled]}
          multiline
          numberOfLines={LINES}
          onFocus={handleFocus}
          onBlur={handleBlur}
          onEndEditing={handleBlur}
          onChangeText={onChangeText}
          value={value}
          editable={!disabled}
          placeholder={placeholder ?? undefined}
          placeholderTextColor={COLORS.darkAlpha[400]}
          autoCapitalize="none"
          autoComplete="off"
          autoCorrect={false}
          selectionColor={COLORS.black}
          {...notes}
          {...nativeInputProps}
        />
      </Box>
    </InputControl>
  )
}

/**
 * Sets the field's line count and the frame's least height; both have to come from one number to
 * agree.
 */
const LINES = 6
/**
 * Padding on every side of the text, hence counted twice in the height. With a line height of 20,
 * the frame would be at least 6 * 20 + 2 * 8 = 136 high.
 */
const INSET = 8
const { fontSize, lineHeight } = STYLED_TYPOGRAPHY.variants.body
// An iPhone's input starts one line high, whatever its number of lines.
const MIN_HEIGHT = LINES * lineHeight + 2 * INSET

const styles = createStyles({
  text: {
    width: '100%',
    flexGrow: 1,
    flexShrink: 1,
    padding: INSET,
    // Hides a browser's own focus ring.
    outlineStyle: 'solid',
    outlineWidth: 0,
    textAlignVertical: 'top',
    fontFamily: Font.Inter,
    fontSize,
    lineHeight,
    color: COLORS.black,
  },
  disabled: { color: COLORS.gray[400] },
})
