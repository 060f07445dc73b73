/*
 * Draws an icon by its name, as a character of the icon font or, for names that isSvgIcon knows,
 * as a vector drawing. Both take their dimensions from ICONS[size] and their colour from `color`,
 * else from shade 500 of the schema, else black.
 */
import { StyleSheet, useWindowDimensions } from 'react-native'
import type { TextStyle } from 'react-native'

import { Text, type TextProps } from '@ui/text/Text'
import { COLORS, getShade, type ColorSchema } from '@ui/theme/colors'
import { toInk } from '@ui/theme/readableColor'
import { ICONS, type IconSize } from '@ui/theme/sizes'
import { STYLED_TYPOGRAPHY } from '@ui/theme/typography'

import { ICON_FONT_FAMILY } from './iconFont'
import { PLAVERN_ICON_MAP, type PlavernIcon } from './PlavernIcon'
import { isSvgIcon, type PlavernSvgIcon, SvgIcon } from './SvgIcon'

export type IconName = PlavernIcon | PlavernSvgIcon

export interface IconProps extends Omit<TextProps, 'variant' | 'children'> {
  name: IconName
  size?: IconSize
  colorSchema?: ColorSchema
}

export function Icon({ name, size = 'md', color, colorSchema = 'primary', style, ...props }: IconProps) {
  const iconColor = color ?? getShade(colorSchema, 500) ?? COLORS.black
  if (isSvgIcon(name)) return <ScaledSvgIcon name={name} size={size} color={toInk(iconColor)} />

  // A screen reader would read the glyph's character: only an icon with a purpose of its own is heard.
  const isDecoration = !props.onPress && !props.accessibilityLabel && !props['aria-label']

  // A caller's own aria-hidden wins because the props are spread after it, while the resolved
  // colour and the merged style come later and can't be overwritten.
  return (
    <Text
      aria-hidden={isDecoration}
      {...props}
      color={iconColor}
      style={style ? [glyphStyles[size], style] : glyphStyles[size]}
    >
      {String.fromCharCode(Number(PLAVERN_ICON_MAP[name]))}
    </Text>
  )
}

/** Grows with the member's font size as a glyph does. */
function ScaledSvgIcon({ name, size, color }: { name: string; size: IconSize; color: string }) {
  const { fontScale } = useWindowDimensions()
  // The same limit that holds for text keeps a drawing from outgrowing the words beside it.
  const scale = Math.min(fontScale, STYLED_TYPOGRAPHY.defaultTextProps.maxFontSizeMultiplier)
  // A transform doesn't change the layout box, so the margins add the height gained: 20 at a scale
  // of 1.5 is drawn 30 high and gets 5 above and 5 below.
  const { height } = ICONS[size]
  return (
    <SvgIcon
      name={name}
      style={{ transform: [{ scale }], marginVertical: (height * scale - height) / 2 }}
      {...ICONS[size]}
      color={color}
    />
  )
}

const getGlyphStyle = ({ fontSize, height }: (typeof ICONS)[IconSize]): TextStyle => ({
  fontFamily: ICON_FONT_FAMILY,
  fontSize,
  lineHeight: height,
})

const sizes = Object.keys(ICONS) as IconSize[]

const glyphStyles = StyleSheet.create(
  Object.fromEntries(sizes.map(size => [size, getGlyphStyle(ICONS[size])])) as Record<IconSize, TextStyle>,
)
