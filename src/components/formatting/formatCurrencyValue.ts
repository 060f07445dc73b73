/*
 * Formats an amount through i18next, whose currency formatter takes the currency code from
 * formatParams.
 */
import { t } from 'i18next'

import { DEFAULT_CURRENCY } from '@shared/currency'

/** An amount as money in the member's language; nothing without an amount. */
export function formatCurrencyValue(amount: number, currency?: string | null): string
/**
 * A caller that may have no amount must handle undefined, while a plain number always gives a
 * string.
 */
export function formatCurrencyValue(amount?: number | null, currency?: string | null): string | undefined
export function formatCurrencyValue(amount?: number | null, currency?: string | null) {
  // Compared explicitly because 0 is a real amount: it becomes "$0.00", not undefined.
  if (amount === undefined || amount === null) return undefined
  return t('currencyValue', {
    value: amount,
    formatParams: { value: { currency: currency ?? DEFAULT_CURRENCY } },
    defaultValue: '{{value, currency}}',
  })
}
