/** What an amount is: the price of a booking, or what a gift card is worth. */
export const PriceSelectorWording = { PRICE: 'price', VALUE: 'value' } as const
export type PriceSelectorWording = (typeof PriceSelectorWording)[keyof typeof PriceSelectorWording]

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

/** No currency has more decimals. */
const toThousandths = (price: number) => Math.round(price * 1000) / 1000

/** One step up or down, within the limits and never below nothing. */
export const stepPrice = (price: number, step: 1 | -1, { minValue, maxValue }: PriceLimits) =>
  toThousandths(Math.min(Math.max(price + step, minValue ?? 0, 0), maxValue ?? Infinity))
