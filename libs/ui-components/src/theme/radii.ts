/**
 * Corner radii by name, as pixel strings rising from 0 to 9999.
 */
export const RADIUS_PX = {
  none: '0px',
  xs: '2px',
  sm: '4px',
  md: '6px',
  lg: '8px',
  xl: '10px',
  '2xl': '16px',
  '3xl': '20px',
  '4xl': '40px',
  full: '9999px',
} as const
