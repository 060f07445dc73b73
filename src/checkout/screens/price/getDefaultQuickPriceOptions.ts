export type PriceLimits = { minValue?: number; maxValue?: number }

/** Up to three amounts to choose with one tap: the lowest, one in the middle, the highest. */
export const getDefaultQuickPriceOptions = ({ minValue, maxValue }: PriceLimits): number[] => {
  if (minValue === undefined) return maxValue === undefined ? [] : [maxValue]
  if (maxValue === undefined) return [minValue]

  const low = Math.ceil(minValue)
  const high = Math.floor(maxValue)
  if (low > high) return []
  const middle = low + Math.ceil((high - low) / 2)
  return [...new Set([low, middle, high])]
}
