/*
 * Holds the measures of icons, avatars, buttons and inputs as plain tables. Buttons take their
 * lengths from SPACES and RADIUS_PX, and refer to icons and texts by name instead of holding their
 * measures. The key types come from the tables themselves, so a new entry widens them without a
 * second edit.
 */
import { RADIUS_PX } from './radii'
import { SPACES } from './spaces'

/**
 * One size fills three fields, so the box stays square and a glyph drawn by fontSize matches it.
 */
const iconSize = (size: number, strokeWidth: number) => ({
  fontSize: size,
  height: size,
  width: size,
  strokeWidth,
})

export const ICONS = {
  xs: iconSize(12, 1.2),
  sm: iconSize(16, 1.5),
  md: iconSize(20, 1.5),
  lg: iconSize(24, 1.6),
  xl: iconSize(32, 2.2),
  '2xl': iconSize(48, 3),
  '3xl': iconSize(56, 3),
}

export type IconSize = keyof typeof ICONS

export const STYLED_AVATAR_SIZES = {
  '3xl': { width: '64px', height: '64px', fontSize: '80px' },
  '2xl': { width: '56px', height: '56px', fontSize: '40px' },
  xl: { width: '44px', height: '44px', fontSize: '32px' },
  lg: { width: '32px', height: '32px', fontSize: '21px' },
  md: { width: '24px', height: '24px', fontSize: '10px' },
  sm: { width: '20px', height: '20px', fontSize: '12px' },
  xs: { width: '16px', height: '16px', fontSize: '10px' },
  '2xs': { width: '12px', height: '12px', fontSize: '8px' },
} as const

export type AvatarSize = keyof typeof STYLED_AVATAR_SIZES

/**
 * Wraps the same table that the theme uses, so a changed avatar size reaches both.
 */
export const AVATAR = { baseStyle: { bg: 'white' }, sizes: STYLED_AVATAR_SIZES } as const

/**
 * In here iconSize is a key of ICONS and textVariant a key of the typography variants, while
 * loadingIconSize is a plain number. Height includes the padding: large leaves 50 - 2 × 7 = 36px
 * for its content, and medium 44 - 2 × 4 = 36px as well.
 */
export const STYLED_BUTTONS = {
  size: {
    small: {
      height: SPACES[32],
      paddingH: SPACES[8],
      paddingV: SPACES[4],
      borderRadius: RADIUS_PX.xl,
      iconSize: 'sm',
      textVariant: 'footnoteBold',
      loadingIconSize: 18,
    },
    'medium-small': {
      height: SPACES[36],
      paddingH: SPACES[14],
      paddingV: SPACES[4],
      borderRadius: RADIUS_PX.xl,
      iconSize: 'md',
      textVariant: 'footnoteBold',
      loadingIconSize: 18,
    },
    medium: {
      height: SPACES[44],
      paddingH: SPACES[14],
      paddingV: SPACES[4],
      borderRadius: RADIUS_PX.xl,
      iconSize: 'md',
      textVariant: 'subhead',
      loadingIconSize: 18,
    },
    large: {
      height: SPACES[50],
      paddingH: SPACES[14],
      paddingV: SPACES[7],
      borderRadius: RADIUS_PX['2xl'],
      iconSize: 'md',
      textVariant: 'headline',
      loadingIconSize: 22,
    },
  },
} as const

export const STYLED_INPUTS = {
  size: {
    xsmall: { fontSize: '15px', lineHeight: '20px', paddingH: '8px', paddingV: '4px' },
    small: { fontSize: '16px', lineHeight: '22px', paddingH: '12px', paddingV: '10px' },
    medium: { fontSize: '17px', lineHeight: '22px', paddingH: '14px', paddingV: '12px' },
    large: { fontSize: '22px', lineHeight: '28px', paddingH: '14px', paddingV: '12px' },
  },
} as const
