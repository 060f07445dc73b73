/**
 * Text and padding measures of four input sizes, as pixel strings. Medium and large differ only in
 * fontSize and lineHeight.
 */
export const STYLED_INPUTS = {
  size: {
    xsmall: { fontSize: '15px', lineHeight: '20px', paddingH: '8px', paddingV: '4px' },
    small: { fontSize: '16px', lineHeight: '22px', paddingH: '12px', paddingV: '10px' },
    medium: { fontSize: '17px', lineHeight: '22px', paddingH: '14px', paddingV: '12px' },
    large: { fontSize: '22px', lineHeight: '28px', paddingH: '14px', paddingV: '12px' },
  },
} as const
