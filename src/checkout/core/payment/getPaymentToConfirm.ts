import Big from 'big.js'

import { PaymentMethodTypes } from '@/api/enumerations/entities'
import type { User } from '@/api/records/user'
import type { CheckoutCart } from '@/checkout/core/cart/cartTypes'
import type { PaymentToConfirm } from '@/platform/payments/types'
import { getMinorDigits } from '@shared/currency'

type PaymentToConfirmInput = {
  cart: Pick<CheckoutCart, 'paymentMethod' | 'paymentMethodType' | 'hostStripeAccount'>
  /** All that the member pays now. */
  total: number
  currency: string
  merchantName: string
  /** Apple Pay names the app beside the host, where the app isn't the host's own. */
  isHostsOwnApp: boolean
  payer: Pick<User, 'firstName' | 'lastName' | 'email'>
}

/** What the member has to agree to on the device, if anything: one step for each means of payment. */
export const getPaymentToConfirm = ({
  cart: { paymentMethod, paymentMethodType, hostStripeAccount },
  total,
  currency,
  merchantName,
  isHostsOwnApp,
  payer,
}: PaymentToConfirmInput): PaymentToConfirm | undefined => {
  const bankCustomer = { name: `${payer.firstName} ${payer.lastName}`, email: payer.email }
  if (paymentMethodType === PaymentMethodTypes.IDEAL) return { method: 'ideal', ...bankCustomer }
  if (paymentMethodType === PaymentMethodTypes.ACH_DIRECT_DEBIT) {
    return { method: 'ach-direct-debit', ...bankCustomer }
  }
  if (paymentMethod?.type === PaymentMethodTypes.BECS) {
    return { method: 'becs', details: paymentMethod.formData }
  }
  if (paymentMethod?.type !== PaymentMethodTypes.CARD) return undefined
  if ('id' in paymentMethod) return { method: 'card', paymentMethodId: paymentMethod.id }

  return {
    method: 'platform-pay',
    amount: new Big(total).toFixed(getMinorDigits(currency)),
    label: isHostsOwnApp ? merchantName : `${merchantName} (via Plavern)`,
    merchantName,
    merchantCountryCode: hostStripeAccount?.countryCode ?? 'US',
    currencyCode: currency,
  }
}
