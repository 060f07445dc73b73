import { PaymentMethodTypes, PaymentType } from '@/api/enumerations/entities'
import type { LatestPaymentMethod } from '@/api/records/hosts'
import type { CardPaymentMethod, CheckoutCart } from '@/checkout/core/cart/cartTypes'
import { isFreeAppointmentWithRequiredCard } from '@/checkout/core/kinds/entityPayment'

export const toCardMethod = ({
  paymentMethod: id,
  last4,
  expiresAt,
}: LatestPaymentMethod): CardPaymentMethod => ({
  type: PaymentMethodTypes.CARD,
  id,
  // Whatever of it is unknown: what pays is shown.
  cardData: { last4: last4 ?? '', expiresAt: expiresAt ?? undefined },
})

/** Who pays by card pays by the saved one, until another is chosen. */
export const withSavedCard = (cart: CheckoutCart, cardOnFile?: LatestPaymentMethod | null): CheckoutCart => {
  const isCardNeeded = cart.paymentType === PaymentType.CARD || isFreeAppointmentWithRequiredCard(cart.entity)
  if (cart.paymentMethod || !cardOnFile || !isCardNeeded) return cart
  return { ...cart, paymentMethod: toCardMethod(cardOnFile) }
}
