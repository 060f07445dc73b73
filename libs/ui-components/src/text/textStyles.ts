import { StyleSheet } from 'react-native'
import type { TextStyle } from 'react-native'

import { STYLED_TYPOGRAPHY, type TextVariant } from '@ui/theme/typography'

interface TextLook {
  variant?: TextVariant
  color: string
  textAlign?: TextStyle['textAlign']
  bold?: boolean
  strikeThrough?: boolean
}

// The app's texts have a few hundred looks; the limit is for the colours that hosts choose.
const CACHE_LIMIT = 1000
const cache = new Map<string, TextStyle>()

const makeStyle = ({ variant, color, textAlign, bold, strikeThrough }: TextLook): TextStyle => {
  const { baseStyle, variants } = STYLED_TYPOGRAPHY
  const entries = { ...baseStyle, ...(variant && variants[variant]) }
  return {
    ...entries,
    fontWeight: bold ? 'bold' : `${entries.fontWeight}`, // of a number React Native makes a text at every render
    letterSpacing: entries.letterSpacing * entries.fontSize,
    color,
    ...(textAlign && { textAlign }),
    ...(strikeThrough && { textDecorationLine: 'line-through', textDecorationStyle: 'solid' }),
  }
}

/** Texts that look alike share one registered style: nothing is merged again for the next row of a list. */
export const getTextStyle = (look: TextLook): TextStyle => {
  const key = `${look.variant};${look.color};${look.textAlign};${look.bold};${look.strikeThrough}`
  const known = cache.get(key)
  if (known) return known
  if (cache.size >= CACHE_LIMIT) return makeStyle(look)

  const { text } = StyleSheet.create({ text: makeStyle(look) })
  cache.set(key, text)
  return text
}
