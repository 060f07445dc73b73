/*
 * Binds the two value formatters to the current host's currency, so that components needn't pass
 * it along. It must be used inside a host's context, as useHost throws elsewhere.
 */
import type { MembershipTypes } from '@/api/enumerations/wire'
import { formatCurrencyValue } from '@/components/formatting/formatCurrencyValue'
import { useHost } from '@/host/context/useHost'

import { formatMembershipCurrencyValue } from './formatMembershipCurrencyValue'

export const useHostCurrencyFormat = () => {
  const { host } = useHost()
  // Undefined until the host has loaded.
  const currency = host?.currency

  return {
    formatHostCurrencyValue: (amount?: number | null) => formatCurrencyValue(amount, currency),
    formatHostMembershipValue: (value: number, type?: MembershipTypes | null) =>
      formatMembershipCurrencyValue(value, type, currency),
  }
}
