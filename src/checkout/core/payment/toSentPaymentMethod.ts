import { PaymentMethodTypes } from '@/api/enumerations/entities'
import type { SentCard, SentPaymentMethod } from '@/api/records/payments'
import type { CheckoutCart, CheckoutPaymentMethod } from '@/checkout/core/cart/cartTypes'

/** A saved or a new card, without what the app shows of it. */
export const toSentCard = (method?: CheckoutPaymentMethod): SentCard | undefined =>
  method?.type === PaymentMethodTypes.CARD && 'id' in method
    ? { type: method.type, id: method.id }
    : undefined

/** The means of payment as pay calls carry it: what was typed into a bank's form stays on the device. */
export const toSentPaymentMethod = ({
  paymentMethod,
  paymentMethodType,
}: Pick<CheckoutCart, 'paymentMethod' | 'paymentMethodType'>): SentPaymentMethod | undefined => {
  if (paymentMethodType === PaymentMethodTypes.IDEAL) return { type: paymentMethodType }
  if (!paymentMethod) {
    return paymentMethodType === PaymentMethodTypes.ACH_DIRECT_DEBIT ? { type: paymentMethodType } : undefined
  }
  return paymentMethod.type === PaymentMethodTypes.BECS
    ? { type: paymentMethod.type }
    : (toSentCard(paymentMethod) ?? paymentMethod)
}
