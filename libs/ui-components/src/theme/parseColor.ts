import { processColor } from 'react-native'

export interface Rgb {
  red: number
  green: number
  blue: number
}

/** Reads any colour text that React Native knows into fractions; nothing when it cannot. */
export const parseToRgba = (color: string): (Rgb & { alpha: number }) | undefined => {
  const argb = processColor(color.trim())
  if (typeof argb !== 'number') return undefined

  const byte = (shift: number) => ((argb >>> shift) & 255) / 255
  return { red: byte(16), green: byte(8), blue: byte(0), alpha: byte(24) }
}

/** Hue in degrees from 0 up to 360, the others as fractions. */
type Hsla = { hue: number; saturation: number; lightness: number; alpha: number }

const HSL_TEXT = /^hsla?\(\s*([-\d.]+)(?:deg)?[\s,]+([\d.]+)%[\s,]+([\d.]+)%(?:[\s,/]+([\d.]+)(%?))?\s*\)$/i

// Read as it stands: through 8-bit red, green and blue a pale colour would lose its hue.
const parseHslText = (color: string): Hsla | undefined => {
  const [, hue, saturation, lightness, alpha, percent] = HSL_TEXT.exec(color) ?? []
  if (hue === undefined) return undefined
  return {
    hue: ((Number(hue) % 360) + 360) % 360,
    saturation: Math.min(Number(saturation) / 100, 1),
    lightness: Math.min(Number(lightness) / 100, 1),
    alpha: alpha === undefined ? 1 : Number(alpha) / (percent ? 100 : 1),
  }
}

/** Reads any colour text that React Native knows; nothing when it cannot. */
export const parseToHsla = (color: string): Hsla | undefined => {
  const fromHsl = parseHslText(color.trim())
  if (fromHsl) return fromHsl

  const parsed = parseToRgba(color)
  if (!parsed) return undefined
  const { red, green, blue, alpha } = parsed

  const max = Math.max(red, green, blue)
  const min = Math.min(red, green, blue)
  const range = max - min
  const lightness = (max + min) / 2
  if (range === 0) return { hue: 0, saturation: 0, lightness, alpha }

  const saturation = range / (1 - Math.abs(2 * lightness - 1))
  const sector =
    max === red
      ? (green - blue) / range
      : max === green
        ? (blue - red) / range + 2
        : (red - green) / range + 4
  return { hue: (sector * 60 + 360) % 360, saturation, lightness, alpha }
}
