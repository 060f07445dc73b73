import { parseToHsla } from './parseColor'

type Adjustments = {
  /** Taken off the lightness, of 1. */
  darkenBy?: number
  /** Taken off the opacity, of 1. */
  fadeBy?: number
}

/** Another tone of a colour. One that can't be read stays as it is. */
export const adjustColor = (color: string, { darkenBy = 0, fadeBy = 0 }: Adjustments) => {
  const parsed = parseToHsla(color)
  if (!parsed) return color
  const { hue, saturation, lightness, alpha } = parsed
  const toPercent = (share: number) => `${Math.max(share, 0) * 100}%`
  return `hsla(${hue}, ${toPercent(saturation)}, ${toPercent(lightness - darkenBy)}, ${Math.max(alpha - fadeBy, 0)})`
}
