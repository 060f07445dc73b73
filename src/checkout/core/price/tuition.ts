/*
 * Decides whether a booking may use its session's tuition; whatever rules it out gives undefined,
 * just like a session that has none.
 */
import { EntityType, PaymentType } from '@/api/enumerations/entities'
import type { CheckoutEntity } from '@/checkout/core/cart/cartTypes'
import type { AdditionalTicketsState } from '@/checkout/core/tickets/getAdditionalTicketsState'

export type TuitionInput = {
  entity?: CheckoutEntity
  paymentType?: PaymentType
  derivedData: { isGuestOnlyCheckout: boolean; isWaitlistJoin: boolean; isFreeBooking: boolean }
  tickets: Pick<AdditionalTicketsState, 'additionalTicketCount'>
}

/** The tuition that this booking may use: only by card, and only for oneself. */
export const getTuitionId = ({ entity, paymentType, derivedData, tickets }: TuitionInput) => {
  // A payment type that isn't set yet is ruled out too, and a single additional ticket is enough.
  const isRuledOut =
    derivedData.isGuestOnlyCheckout ||
    derivedData.isWaitlistJoin ||
    derivedData.isFreeBooking ||
    paymentType !== PaymentType.CARD ||
    tickets.additionalTicketCount > 0
  return entity?.type === EntityType.SESSION && !isRuledOut ? (entity.data.tuitionId ?? undefined) : undefined
}
