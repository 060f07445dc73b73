/*
 * Takes a numeric code through one invisible `TextInput`, while the visible cells only draw
 * `value`. The parent owns the code: typing and pressing a cell both send a new string to
 * `onChange`, and it shows once it comes back as `value`. When the last digit is in, the input
 * gives up its focus, which runs the same `onBlur` as leaving it by hand.
 */
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react'
import { Pressable, TextInput, View } from 'react-native'
import Animated, { css } from 'react-native-reanimated'

import { createStyles } from '@ui/styles/createStyles'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { toInk } from '@ui/theme/readableColor'
import { SPACES } from '@ui/theme/spaces'

export const CODE_LENGTH = 5

interface CodeInputProps {
  value: string
  onChange: (code: string) => void
  /** The field was left, which it also does by itself with the last digit. */
  onBlur: () => void
  accessibilityLabel: string
  /**
   * Gives the parent `focus` and nothing else of the input.
   */
  ref: Ref<{ focus: () => void }>
}

const CELLS = Array.from({ length: CODE_LENGTH }, (_, cell) => cell)

/** One cell for each digit, over one hidden input. */
export function CodeInput({ value, onChange, onBlur, accessibilityLabel, ref }: CodeInputProps) {
  const inputRef = useRef<TextInput>(null)
  const [isFocused, setIsFocused] = useState(false)
  const isFull = value.length === CODE_LENGTH

  const focus = () => inputRef.current?.focus()
  useImperativeHandle(ref, () => ({ focus }))

  // Only now does everybody know the last digit.
  useEffect(() => {
    // Blurring in `handleChange` would call the `onBlur` of a render that still had four digits.
    // The effect depends on `isFull` alone, so focusing a full code again doesn't blur it at once.
    if (isFull) inputRef.current?.blur()
  }, [isFull])

  const handleChange = (text: string) => {
    // Text with anything but digits in it is refused whole: typing "a" after "12" leaves "12". The
    // `*` lets empty text pass, without which the last remaining digit couldn't be deleted.
    if (/^\d*$/.test(text)) onChange(text)
  }
  const handleBlur = () => {
    setIsFocused(false)
    onBlur()
  }
  const handleCellPress = (cell: number) => {
    // Cuts the code off before the pressed cell, to be typed again from there: with "12345",
    // pressing the third cell (index 2) leaves "12". For a cell past the end `slice` returns the
    // value as it is.
    onChange(value.slice(0, cell))
    focus()
  }

  // The cursor stands in the first empty cell, whose index is `value.length`: 2 for "12". A full
  // code has length 5, which no cell matches, so it shows none. The cells are hidden from screen
  // readers, which use the labelled input instead.
  return (
    <View style={styles.row}>
      <TextInput
        ref={inputRef}
        value={value}
        onChangeText={handleChange}
        onFocus={() => setIsFocused(true)}
        onBlur={handleBlur}
        maxLength={CODE_LENGTH}
        autoFocus
        inputMode="numeric"
        keyboardType="number-pad"
        autoComplete="one-time-code"
        textContentType="oneTimeCode"
        accessibilityLabel={accessibilityLabel}
        caretHidden
        style={styles.input}
      />
      {CELLS.map(cell => (
        <Pressable
          key={cell}
          onPress={() => handleCellPress(cell)}
          style={styles.cell}
          aria-hidden
          tabIndex={-1}
        >
          {isFocused && cell === value.length ? (
            <Animated.View style={[styles.cursor, blinking]} />
          ) : (
            <Text variant="title3">{value[cell]}</Text>
          )}
        </Pressable>
      ))}
    </View>
  )
}

const CELL_SIZE = 44

const styles = createStyles({
  row: { flexDirection: 'row', justifyContent: 'center', gap: SPACES[8] },
  input: { position: 'absolute', width: '100%', height: '100%', opacity: 0 },
  cell: {
    width: CELL_SIZE,
    height: CELL_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS_PX.md,
    backgroundColor: COLORS.neutralAlpha[500],
  },
  cursor: { width: SPACES[2], height: SPACES[22], backgroundColor: toInk(COLORS.primary[500]) },
})

/**
 * The opacity holds still up to 50% and again from 51%, so the cursor switches on and off instead
 * of fading.
 */
const blinking = {
  animationName: css.keyframes({
    '0%': { opacity: 1 },
    '50%': { opacity: 1 },
    '51%': { opacity: 0 },
    '100%': { opacity: 0 },
  }),
  animationDuration: '1s',
  animationIterationCount: 'infinite',
} as const
