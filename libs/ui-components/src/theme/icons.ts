/**
 * Builds square icon boxes by name: one number serves as fontSize, height and width, with
 * strokeWidth given beside it.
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
