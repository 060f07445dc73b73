import type { FormatterModule } from 'i18next'

import { isCurrencyCode } from '@shared/currency'

import { formatNumber } from './formatNumber'

type PlaceholderOptions = {
  interpolationkey?: string
  currency?: string | null
  formatParams?: Record<string, { currency?: string }>
  [placeholder: string]: unknown
}

const getCurrency = ({ interpolationkey = '', currency, formatParams }: PlaceholderOptions = {}) =>
  formatParams?.[interpolationkey]?.currency ?? currency ?? ''

const moneyFormats = new Map<string, Intl.NumberFormat>()

/** Lists show many prices, and making a format for each is slow. */
const getMoneyFormat = (language: string | undefined, currency: string) => {
  const key = `${language} ${currency}`
  const known = moneyFormats.get(key)
  if (known) return known

  const moneyFormat = new Intl.NumberFormat(language, { style: 'currency', currency })
  moneyFormats.set(key, moneyFormat)
  return moneyFormat
}

/** What fills a text's placeholders: `{{price, currency}}` with money, `{{count}}` with a number of the language. */
export const placeholderFormat: FormatterModule = {
  type: 'formatter',
  init: () => undefined,
  add: () => undefined,
  addCached: () => undefined,
  format: (value: unknown, format, language, options) => {
    if (typeof value !== 'number') return value as string
    const currency = format === 'currency' ? getCurrency(options) : ''
    return isCurrencyCode(currency)
      ? getMoneyFormat(language, currency).format(value)
      : formatNumber(value, language)
  },
}
