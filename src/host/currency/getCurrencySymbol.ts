import { DEFAULT_CURRENCY } from '@shared/currency'

/** The currency's sign as the language writes it; its code where the language has none. */
export const getCurrencySymbol = (language: string, currency: string | null | undefined) =>
  new Intl.NumberFormat(language, {
    style: 'currency',
    currency: currency || DEFAULT_CURRENCY,
    minimumFractionDigits: 0,
    maximumFractionDigits: 0,
  })
    .format(0)
    .replace(/\d/g, '')
    .trim()
