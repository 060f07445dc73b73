/**
 * Shortens a number to about three digits and a suffix.
 */
const SUFFIXES = ['', 'k', 'M', 'B', 'T']

/** Fits beside a chart: 1234 is "1.24k". Fractions count as a whole. */
export const formatAbbreviatedNumber = (value: number) => {
  const whole = Math.abs(Math.ceil(value))
  const sign = Math.sign(value)
  if (whole < 1000) return String(sign * whole || 0)

  const digits = String(whole).length
  // 12345 has five digits, so tier 1: 12.345 keeps one decimal and becomes "12.3k". Beyond the
  // last suffix the tier stays at "T".
  const tier = Math.min(Math.floor(digits / (10 / 3)), SUFFIXES.length - 1)
  const scaled = whole / 1000 ** tier
  const decimals = Math.max(0, 3 - String(Math.floor(scaled)).length)
  const rounded = Math.round(scaled * 10 ** decimals) / 10 ** decimals
  return `${sign * rounded}${SUFFIXES[tier]}`
}
