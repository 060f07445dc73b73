/*
 * Gives a function that names the failed means of payment in a translated message for the member.
 */
import { useTranslation } from 'react-i18next'

import { PaymentMethodTypes, PaymentType } from '@/api/enumerations/entities'
import type { CheckoutCart } from '@/checkout/core/cart/cartTypes'

/**
 * The labels are translation keys as well.
 */
const LABELS: Record<PaymentMethodTypes, string> = {
  [PaymentMethodTypes.CARD]: 'Card',
  [PaymentMethodTypes.BECS]: 'BECS',
  [PaymentMethodTypes.ACH_DIRECT_DEBIT]: 'ACH',
  [PaymentMethodTypes.IDEAL]: 'iDEAL',
  [PaymentMethodTypes.YAPPY]: 'Yappy',
}

type Chosen = Pick<CheckoutCart, 'paymentType' | 'paymentMethodType'>

/** Which payment has failed. */
export const usePaymentFailureText = () => {
  const { t } = useTranslation()

  return ({ paymentType, paymentMethodType }: Chosen) => {
    // Used only where the cart has no method type. Yappy never gets one from
    // pickPaymentMethodType, so it is told by its payment type; the rest is called a card.
    const usualType = paymentType === PaymentType.YAPPY ? PaymentMethodTypes.YAPPY : PaymentMethodTypes.CARD
    return t('{{-paymentMethod}} payment failed. Please try again or use different payment method.', {
      paymentMethod: t(LABELS[paymentMethodType ?? usualType]),
    })
  }
}
