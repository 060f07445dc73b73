/** A length as the theme writes it: density-independent pixels. */
export type PxText = `${number}px`

/** A length text as properties take it: "16px", "50%" or "auto". */
export type LengthText = PxText | `${number}%` | 'auto'

export const toPxValue = (value: number): PxText => `${value}px`

export const fromPxValue = (value: string) => parseFloat(value)

/** Adds to a length in px, such as a safe-area inset to a padding. Other lengths stay as they are. */
export const addValueToDimensionValue = (dimension?: LengthText, value?: number): LengthText | undefined => {
  if (!dimension) return value === undefined ? undefined : toPxValue(value)
  if (!value || !dimension.includes('px')) return dimension
  return toPxValue(fromPxValue(dimension) + value)
}
