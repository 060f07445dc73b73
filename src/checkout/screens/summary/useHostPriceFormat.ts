/*
 * Returns a function that formats an amount by the cart's payment type. Paying by membership uses
 * the membership's own format, which also needs its type; other payments use the host's currency.
 * The hooks run here, so the function itself can be called inside conditions and loops.
 */
import { PaymentType } from '@/api/enumerations/entities'
import { useCheckout } from '@/checkout/core/useCheckout'
import { useHostCurrencyFormat } from '@/host/currency/useHostCurrencyFormat'

/** Writes an amount in what the member pays with: money or credits. */
export const useHostPriceFormat = () => {
  const { formatHostCurrencyValue, formatHostMembershipValue } = useHostCurrencyFormat()
  const isPaidByMembership = useCheckout(({ cart }) => cart.paymentType === PaymentType.MEMBERSHIP)
  const membershipType = useCheckout(({ membershipState }) => membershipState.membershipType)

  return (amount: number) =>
    isPaidByMembership ? formatHostMembershipValue(amount, membershipType) : formatHostCurrencyValue(amount)
}
