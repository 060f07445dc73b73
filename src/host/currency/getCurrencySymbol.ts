import { DEFAULT_CURRENCY, isCurrencyCode } from '@shared/currency'

/**
 * The currency's sign as the language writes it; its code where the language has none. Without a real currency, the
 * host's prices are bare numbers.
 */
export const getCurrencySymbol = (language: string, currency: string | null | undefined) => {
  const code = currency ?? DEFAULT_CURRENCY
  if (!isCurrencyCode(code)) return ''
  const money = {
    style: 'currency',
    currency: code,
    minimumFractionDigits: 0,
    maximumFractionDigits: 0,
  } as const
  return new Intl.NumberFormat(language, money).format(0).replace(/\d/g, '').trim()
}
