import { processColor } from 'react-native'

export interface Rgb {
  red: number
  green: number
  blue: number
}

/** Reads any colour text that the toolkit can draw into fractions; nothing when it cannot. */
export const parseToRgba = (color: string): (Rgb & { alpha: number }) | undefined => {
  const argb = processColor(color.trim())
  if (typeof argb !== 'number') return undefined

  const byte = (shift: number) => ((argb >>> shift) & 255) / 255
  return { red: byte(16), green: byte(8), blue: byte(0), alpha: byte(24) }
}
