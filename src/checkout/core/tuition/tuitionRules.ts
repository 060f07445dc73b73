/*
 * Picks the tuition through which a booking may be paid, or undefined if one of the conditions
 * fails.
 */
import { EntityType, PaymentType } from '@/api/enumerations/entities'
import type { CheckoutEntity } from '@/checkout/core/cart/cartTypes'

type TuitionInput = {
  entity?: CheckoutEntity
  isGuestOnlyCheckout: boolean
  isWaitlistJoin: boolean
  isFreeBooking: boolean
  paymentType?: PaymentType
  additionalTicketCount: number
}

/** The tuition that this booking may use: only by card, and only for oneself. */
export const getTuitionId = ({ entity, paymentType, additionalTicketCount, ...input }: TuitionInput) => {
  const isRuledOut =
    input.isGuestOnlyCheckout ||
    input.isWaitlistJoin ||
    input.isFreeBooking ||
    paymentType !== PaymentType.CARD ||
    additionalTicketCount > 0
  // A null id becomes undefined too, because useTuitionState takes any value but undefined for an
  // available tuition.
  return entity?.type === EntityType.SESSION && !isRuledOut ? (entity.data.tuitionId ?? undefined) : undefined
}
