import { memo, type Ref } from 'react'
import { StyleSheet, Text as PlatformText } from 'react-native'
import type { TextProps as PlatformTextProps, TextStyle } from 'react-native'

import { COLORS } from '@ui/theme/colors'
import { STYLED_TYPOGRAPHY, type TextVariant } from '@ui/theme/typography'

import { getColorStyle } from './colorStyle'
import { base, variantStyles } from './textStyles'

export interface TextProps extends PlatformTextProps {
  variant?: TextVariant
  color?: string
  textAlign?: TextStyle['textAlign']
  bold?: boolean
  strikeThrough?: boolean
  ref?: Ref<PlatformText>
}

const { maxFontSizeMultiplier } = STYLED_TYPOGRAPHY.defaultTextProps

export const Text = memo(function Text({
  variant,
  color = COLORS.blacks[500],
  textAlign,
  bold,
  strikeThrough,
  style,
  ...props
}: TextProps) {
  return (
    <PlatformText
      maxFontSizeMultiplier={maxFontSizeMultiplier}
      {...props}
      style={[
        (variant && variantStyles[variant]) ?? base,
        getColorStyle(color),
        bold && styles.bold,
        textAlign && alignments[textAlign],
        strikeThrough && styles.strikeThrough,
        style,
      ]}
    />
  )
})

const styles = StyleSheet.create({
  bold: { fontWeight: 'bold' },
  strikeThrough: { textDecorationLine: 'line-through', textDecorationStyle: 'solid' },
})

const alignments = StyleSheet.create({
  auto: { textAlign: 'auto' },
  left: { textAlign: 'left' },
  right: { textAlign: 'right' },
  center: { textAlign: 'center' },
  justify: { textAlign: 'justify' },
})
