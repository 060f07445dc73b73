/*
 * Decides from plain values whether the checkout may offer a repeated booking, with one rule for
 * sessions and one for appointments. Both are pure and demand that all their conditions hold, so a
 * missing or different kind of entity gives no offer.
 */
import { EntityType, PaymentType } from '@/api/enumerations/entities'
import { RANDOMLY_SELECTED_VENUE_OR_STAFF_ID } from '@/api/enumerations/wire'
import type { CheckoutEntity } from '@/checkout/core/cart/cartTypes'
import { OfferStatus } from '@/checkout/core/price/offer'

type SessionSeriesInput = {
  entity?: CheckoutEntity
  /** The host books series on subscriptions only. */
  isSubscriptionBased: boolean
  /**
   * Compared with undefined only, so any number counts as a subscription.
   */
  subscriptionId?: number
  /**
   * Matters only where series need a subscription: by card, a booking with 2 guests can still be a
   * series.
   */
  additionalTicketCount: number
  offerStatus: OfferStatus
  isWaitlistJoin: boolean
  isTuitionActive: boolean
  paymentType?: PaymentType
}

/** Whether all later sessions can be booked along. */
export const isSessionSeriesOffered = ({ entity, paymentType, ...input }: SessionSeriesInput) =>
  (!input.isSubscriptionBased || (input.subscriptionId !== undefined && input.additionalTicketCount === 0)) &&
  input.offerStatus !== OfferStatus.ACTIVE &&
  !input.isWaitlistJoin &&
  !input.isTuitionActive &&
  paymentType !== PaymentType.YAPPY &&
  entity?.type === EntityType.SESSION &&
  entity.data.enableCheckoutRecurringBooking

type AppointmentSeriesInput = {
  entity?: CheckoutEntity
  isWaitlistJoin: boolean
  hasGuests: boolean
  paymentType?: PaymentType
}

/** Whether an appointment can be repeated: only one of its own, with a certain person at a certain place. */
export const isAppointmentSeriesOffered = ({
  entity,
  isWaitlistJoin,
  hasGuests,
  paymentType,
}: AppointmentSeriesInput) => {
  // Also narrows the type, so that entity.data below is that of an appointment.
  if (entity?.type !== EntityType.APPOINTMENT) return false
  const { selectedService, selectedStaff, selectedVenue, selectedExistingReservation } = entity.data
  // Staff or venue left undefined passes, since only the id for a random pick is turned away. With
  // that id each repetition would have no certain person or place.
  return (
    !selectedExistingReservation &&
    !isWaitlistJoin &&
    !hasGuests &&
    paymentType !== PaymentType.YAPPY &&
    selectedService.isMemberAllowedToBookRecurring &&
    selectedStaff?.id !== RANDOMLY_SELECTED_VENUE_OR_STAFF_ID &&
    selectedVenue?.id !== RANDOMLY_SELECTED_VENUE_OR_STAFF_ID
  )
}
