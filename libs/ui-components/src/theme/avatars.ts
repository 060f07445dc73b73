/**
 * Holds the box and font size of each avatar size as pixel strings. Font sizes are set one by one,
 * not worked out from the box: 3xl has 80px in 64px.
 */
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

/**
 * Follows the table, so a new entry there is a new allowed size.
 */
export type AvatarSize = keyof typeof STYLED_AVATAR_SIZES

export const AVATAR = { baseStyle: { bg: 'white' }, sizes: STYLED_AVATAR_SIZES } as const
