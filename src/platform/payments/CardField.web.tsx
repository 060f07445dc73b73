/*
 * Builds a one-line card field from three inputs that share one state. Each change is formatted,
 * stored, handed to fieldReader and reported as valid or not.
 */
import { type FocusEvent, useEffect, useState } from 'react'
import { StyleSheet, TextInput, View } from 'react-native'

import { type CardParts, fieldReader, formatPart, isValidCard } from './simulatedCard'
import type { CardFieldProps } from './types'

const EMPTY: CardParts = { number: '', expiry: '', code: '' }

/** Like the phones' field it's one line for number, date and code. It takes test cards only. */
export function CardField({ style, cardStyle = {}, disabled, onCardChange, onBlur }: CardFieldProps) {
  const [parts, setParts] = useState(EMPTY)
  const { textColor, placeholderColor, cursorColor, fontFamily, fontSize, ...box } = cardStyle

  // The empty list makes this cleanup run on unmount, so the typed card isn't left with
  // fieldReader.
  useEffect(() => () => fieldReader.hold(undefined), [])

  const change = (part: keyof CardParts, text: string) => {
    const changed = { ...parts, [part]: formatPart[part](text) }
    setParts(changed)
    // Gets the new parts directly, because the state changes only with the next render.
    fieldReader.hold(changed)
    onCardChange({ isValid: isValidCard(changed) })
  }
  // React's blur events bubble, so this one handler hears all three inputs. relatedTarget is the
  // element that gets the focus; when the whole window loses it, that is null while activeElement
  // is still the input.
  const handleBlur = ({ currentTarget, relatedTarget }: FocusEvent) => {
    // From one part to the next, or to another window and back: the field was not left.
    const isLeft = ![relatedTarget, document.activeElement].some(element => currentTarget.contains(element))
    if (isLeft) onBlur?.()
  }
  // Called as a function, not used as a component: a component defined in here would be new on
  // each render, and its input would lose the focus.
  const renderPart = (part: keyof CardParts, label: string, placeholder: string, flex: number) => (
    <TextInput
      value={parts[part]}
      onChangeText={text => change(part, text)}
      aria-label={label}
      placeholder={placeholder}
      placeholderTextColor={placeholderColor}
      selectionColor={cursorColor}
      inputMode="numeric"
      autoFocus={part === 'number'}
      readOnly={disabled}
      style={[styles.part, { flex, color: textColor, fontFamily, fontSize }]}
    />
  )

  return (
    <div onBlur={handleBlur} style={NO_BOX}>
      <View style={[styles.field, box, style]}>
        {renderPart('number', 'Card number', '4242 4242 4242 4242', 5.8)}
        {renderPart('expiry', 'Expiry date', 'MM/YY', 2)}
        {renderPart('code', 'CVC', 'CVC', 1.2)}
      </View>
    </div>
  )
}

/**
 * The div is there for the blur events only and takes no part in the layout.
 */
const NO_BOX = { display: 'contents' }

const styles = StyleSheet.create({
  field: { flexDirection: 'row', gap: 6, paddingHorizontal: 12 },
  part: { minWidth: 0, outlineStyle: 'none' as 'solid' },
})
