import type { PriceLimits } from './getDefaultQuickPriceOptions'

const toCents = (price: number) => Math.round(price * 100) / 100

/** One step up or down, within the limits and never below nothing. */
export const stepPrice = (price: number, step: 1 | -1, { minValue, maxValue }: PriceLimits) =>
  toCents(Math.min(Math.max(price + step, minValue ?? 0, 0), maxValue ?? Infinity))
