import { fromPxValue, toPxValue, type LengthText } from '@ui/styles/px'

/** Adds to a length in px, such as a safe-area inset to a padding. Other lengths stay as they are. */
export const addValueToDimensionValue = (dimension?: LengthText, value?: number): LengthText | undefined => {
  if (!dimension) return value === undefined ? undefined : toPxValue(value)
  if (!value || !dimension.includes('px')) return dimension
  return toPxValue(fromPxValue(dimension) + value)
}
