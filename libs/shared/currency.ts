/** For hosts whose record names no currency. */
export const DEFAULT_CURRENCY = 'USD'

/** With anything else in its place, formatting an amount of money throws. */
export const isCurrencyCode = (text?: string | null): text is string => /^[a-z]{3}$/i.test(text ?? '')

/** How many decimals an amount has: two for most currencies, none for yen, three for dinars. */
export const getMinorDigits = (currency?: string | null) =>
  new Intl.NumberFormat('en', {
    style: 'currency',
    currency: isCurrencyCode(currency) ? currency : DEFAULT_CURRENCY,
  }).resolvedOptions().maximumFractionDigits ?? 2
