/*
 * Builds the palette once, when the module loads. Some scales are written out by hand; others are
 * worked out by getColorShades from a single colour, among them the primary one, which the
 * whitelabel configuration may replace. Components then look colours up by scale and shade,
 * directly or through getShade.
 */
import { whitelabelConfig } from '@shared/whitelabel'

import { parseToHsla } from './parseColor'

const DEFAULT_PRIMARY_COLOR = '#6360E1'

const GRAY = {
  50: '#F8F7FA',
  100: '#F6F5F7',
  200: '#ECECEE',
  300: '#DDDCE0',
  400: '#BAB9BD',
  500: '#99989E',
  600: '#716F75',
  700: '#5C5A61',
  800: '#3E3D42',
  900: '#151121',
} as const

/**
 * With no saturation, the shades that use the colour's own come out grey; 500 gets a lightness of
 * 60%.
 */
const NEUTRAL = { hue: 0, saturation: 0, lightness: 0.6 }

/** A scale made from one colour. Colours come from hosts too: an unreadable one gives greys. */
export const getColorShades = (color: string) => {
  // The alpha is left out, so a translucent colour gives opaque shades.
  const { hue, saturation, lightness } = parseToHsla(color) ?? NEUTRAL
  // Only the hue is common to all shades. For #6360E1, 300 is about hsl(241.4, 68.3%, 80%), while
  // 50, 800 and 900 have a fixed saturation.
  const shade = (percentSaturation: number, percentLightness: number) =>
    `hsl(${hue}, ${percentSaturation}%, ${percentLightness}%)`
  const own = saturation * 100

  return {
    50: shade(60, 98),
    100: shade(own, 97),
    200: shade(own, 92),
    300: shade(own, 80),
    500: shade(own, lightness * 100),
    800: shade(50, 25),
    900: shade(25, 12),
  }
}

const SECONDARY = {
  400: 'rgba(120, 120, 128, 0.6)',
  500: 'rgba(56, 51, 58, 0.72)',
  600: 'rgba(64, 61, 70, 0.9)',
} as const

/**
 * One object under two names in COLORS, success and green.
 */
const SUCCESS = getColorShades('#00A857')
const DANGER = getColorShades('#E83345')

export const COLORS = {
  primary: getColorShades(whitelabelConfig.PRIMARY_COLOR ?? DEFAULT_PRIMARY_COLOR),
  secondary: SECONDARY,
  success: SUCCESS,
  green: SUCCESS,
  info: getColorShades('#0085FF'),
  danger: DANGER,
  red: DANGER,
  warning: getColorShades('#F98600'),
  gray: GRAY,
  blacks: { 100: '#808080', 200: '#676767', 300: '#4D4D4D', 400: '#343434', 500: '#1A1A1A' },
  darkAlpha: SECONDARY,
  darkGrayAlpha: {
    400: 'rgba(120, 120, 128, 0.2)',
    500: 'rgba(60, 60, 67, 0.18)',
    600: 'rgba(60, 60, 67, 0.3)',
  },
  neutralAlpha: {
    400: 'rgba(116, 116, 128, 0.05)',
    500: 'rgba(112, 108, 125, 0.06)',
    600: 'rgba(118, 118, 128, 0.12)',
  },
  lightGrayAlpha: {
    400: 'rgba(235, 235, 245, 0.18)',
    500: 'rgba(235, 235, 245, 0.3)',
    600: 'rgba(255, 255, 255, 0.64)',
  },
  lightAlpha: {
    400: 'rgba(249, 249, 249, 0.9)',
    500: 'rgba(255, 255, 255, 0.94)',
    600: 'rgba(255, 255, 255, 0.98)',
  },
  white: '#FFFFFF',
  black: '#000000',
} as const

/** The name of a scale: what components call their schema. */
export type ColorSchema = keyof typeof COLORS

/**
 * The union of all scales' shades: those made by getColorShades have no 400, 600 or 700.
 */
type Shade = 50 | 100 | 200 | 300 | 400 | 500 | 600 | 700 | 800 | 900

/** A shade of a scale by name; no colour when the scale lacks it. */
export const getShade = (schema: ColorSchema, shade: Shade): string | undefined => {
  // The wider type lets any shade be looked up in any scale. White and black are plain strings
  // without shades.
  const scale: string | Partial<Record<Shade, string>> = COLORS[schema]
  return typeof scale === 'string' ? undefined : scale[shade]
}
