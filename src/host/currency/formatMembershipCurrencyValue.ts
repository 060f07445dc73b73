/*
 * Formats a membership's value as money or as a plain number, depending on its type, and adds the
 * translated unit.
 */
import { t } from 'i18next'

import { MembershipTypes } from '@/api/enumerations/wire'
import { formatCurrencyValue } from '@/components/formatting/formatCurrencyValue'
import { formatNumber } from '@/i18n/formatNumber'
import { roundNumber } from '@shared/numbers'

/** What a credit pack holds, with its unit: "10 credits", "€12.35 credits". */
export const formatMembershipCurrencyValue = (
  value: number,
  type: MembershipTypes | null | undefined,
  currency?: string | null,
) => {
  // Without a type the unit is unknown, so there is no text; callers must expect undefined.
  if (!type) return undefined

  // Only the number is rounded; the unit's plural follows the raw value, so 1.004 reads "1
  // credits".
  const rounded = roundNumber(value)
  return type === MembershipTypes.PACKAGE_MONEY
    ? `${formatCurrencyValue(rounded, currency)} ${t('currency-package-money', { count: value })}`
    : `${formatNumber(rounded)} ${t('currency-package-events', { count: value })}`
}
