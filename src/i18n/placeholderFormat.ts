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
      ? new Intl.NumberFormat(language, { style: 'currency', currency }).format(value)
      : formatNumber(value, language)
  },
}
