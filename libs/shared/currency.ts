/** For hosts whose record names no currency. */
export const DEFAULT_CURRENCY = 'USD'

/** How many decimals an amount has: two for most currencies, none for yen, three for dinars. */
export const getMinorDigits = (currency?: string | null) =>
  new Intl.NumberFormat('en', {
    style: 'currency',
    currency: currency ?? DEFAULT_CURRENCY,
  }).resolvedOptions().maximumFractionDigits ?? 2
