import { StyleSheet } from 'react-native'
import type { TextStyle } from 'react-native'

import { STYLED_TYPOGRAPHY, type TextVariant } from '@ui/theme/typography'

const { baseStyle, variants } = STYLED_TYPOGRAPHY

const getTextStyle = (variant: TextVariant | undefined): TextStyle => {
  const entries = { ...baseStyle, ...(variant && variants[variant]) }
  return {
    ...entries,
    fontWeight: `${entries.fontWeight}`, // of a number the toolkit makes a text at every draw
    letterSpacing: entries.letterSpacing * entries.fontSize,
  }
}

const names = Object.keys(variants) as TextVariant[]

/** The drawn style of each variant. */
export const variantStyles = StyleSheet.create(
  Object.fromEntries(names.map(name => [name, getTextStyle(name)])) as Record<TextVariant, TextStyle>,
)

export const { base } = StyleSheet.create({ base: getTextStyle(undefined) })
