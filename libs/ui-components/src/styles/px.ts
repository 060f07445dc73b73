/** A length as the theme writes it: density-independent pixels. */
export type PxText = `${number}px`

/** A length text as properties take it: "16px", "50%" or "auto". */
export type LengthText = PxText | `${number}%` | 'auto'

export const toPxValue = (value: number): PxText => `${value}px`

export const fromPxValue = (value: string) => parseFloat(value)
