/*
 * Turns typographic props into a shared style from getTextStyle and hands the rest to the
 * platform's text, where a caller can override the limit on font scaling.
 */
import type { Ref } from 'react'
import { Text as PlatformText } from 'react-native'
import type { TextProps as PlatformTextProps, TextStyle } from 'react-native'

import { COLORS } from '@ui/theme/colors'
import { toInk } from '@ui/theme/readableColor'
import { STYLED_TYPOGRAPHY, type TextVariant } from '@ui/theme/typography'

import { getTextStyle } from './textStyles'

export interface TextProps extends PlatformTextProps {
  variant?: TextVariant
  color?: string
  textAlign?: TextStyle['textAlign']
  bold?: boolean
  strikeThrough?: boolean
  ref?: Ref<PlatformText>
}

const { maxFontSizeMultiplier } = STYLED_TYPOGRAPHY.defaultTextProps

export function Text({
  variant,
  color = COLORS.blacks[500],
  textAlign,
  bold,
  strikeThrough,
  style,
  ...props
}: TextProps) {
  // Only the color prop passes through toInk. A colour inside style comes later in the array and
  // wins as it is.
  const ownStyle = getTextStyle({ variant, color: toInk(color), textAlign, bold, strikeThrough })
  return (
    <PlatformText
      maxFontSizeMultiplier={maxFontSizeMultiplier}
      {...props}
      style={style ? [ownStyle, style] : ownStyle}
    />
  )
}
