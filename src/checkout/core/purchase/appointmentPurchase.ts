/*
 * Turns a chosen appointment and the checkout's state into the call that books, joins or waits for
 * it, plus the queries to refresh and what the confirmation shows. The decision is made in
 * getPayCall, which tries the waitlist first, then booking without payment, then memberships, then
 * money. The attendee and slot fields are built once and shared by these routes. When it finds no
 * acceptable means of payment it gives undefined, which getAppointmentPurchase turns into a
 * PurchaseRefusal. The details of a finished booking are read separately, from the record that
 * came back.
 */
import { PaymentMethodTypes, PaymentType } from '@/api/enumerations/entities'
import { MembershipTypes, RANDOMLY_SELECTED_VENUE_OR_STAFF_ID } from '@/api/enumerations/wire'
import {
  bookAppointmentReservation,
  joinAppointmentReservation,
  joinAppointmentWaitlist,
  joinPayAppointmentReservation,
  joinPayAppointmentReservationWithMembership,
  payAppointmentReservation,
  payAppointmentReservationWithMembership,
} from '@/api/operations/appointments'
import { QUERY_MEMBER_EVENTS_UPCOMING } from '@/api/queries/queryKeys'
import type { AppointmentCard } from '@/api/records/appointmentBookings'
import type { AppointmentReservation } from '@/api/records/appointments'
import { getAppointmentTotalDuration } from '@/bookings/appointmentChoice/appointmentRules'
import type { AppointmentSelection } from '@/bookings/appointmentChoice/appointmentSelection'
import { buildAppointmentAttendeeArray } from '@/checkout/core/memberships/appointmentAttendees'
import { toSentCard } from '@/checkout/core/payment/toSentPaymentMethod'
import { toFilledAddress } from '@/checkout/core/cart/address'

import {
  getBoughtMembershipIds,
  getBuyerFields,
  getBuyForMemberId,
  getCustomQuestionAnswers,
  getDiscountCode,
} from './buyerFields'
import type { ConfirmationParams } from './confirmationParams'
import { type PayCall, type Purchase, type PurchaseInput, PurchaseRefusal, toPayCall } from './purchase'
import { getStaleAfterPayment } from './staleAfterPurchase'

/** What is booked, joined or waited for. */
const getSlot = ({ selectedBoard, selectedService, selectedTime, ...appointment }: AppointmentSelection) => ({
  appointmentBoardId: selectedBoard.id,
  appointmentServiceId: selectedService.id,
  additionalAppointmentStaffId: appointment.selectedAdditionalStaff?.id,
  startsAt: selectedTime.value,
})

/**
 * Add-on ids go out twice, for the booking as a whole and inside the attendee list, so both must
 * come from the same array. A cart without add-ons gives an empty array, not undefined.
 */
const getBooking = ({ selectedService }: AppointmentSelection, input: PurchaseInput) => {
  const { cart, user, derivedData, membershipState, additionalTicketsState } = input
  const appointmentAddonIds = (cart.appointmentServiceAddons ?? []).map(({ id }) => id)
  // Guests use passes only when all four conditions hold: paying by membership, that membership
  // being a subscription, a service that requires payment, and a booking that isn't free.
  const areGuestsOnPasses =
    cart.paymentType === PaymentType.MEMBERSHIP &&
    membershipState.membershipType === MembershipTypes.SUBSCRIPTION &&
    Boolean(selectedService.isPaymentRequiredOnMemberBooking) &&
    !derivedData.isFreeBooking
  return {
    ...getBuyerFields(input),
    customQuestionAnswers: getCustomQuestionAnswers(input),
    appointmentAddonIds,
    attendees: buildAppointmentAttendeeArray({
      memberId: user.memberId,
      buyForMemberId: getBuyForMemberId(input),
      customerFields: input.customerFieldAnswers,
      appointmentAddonIds,
      guests: additionalTicketsState.additionalTicketData,
      isMemberComing: additionalTicketsState.includeMainTicket,
      areGuestsOnPasses,
    }),
  }
}

/** Nothing where the appointment can't be paid like this. */
const getMeans = ({ cart, derivedData }: PurchaseInput): { paymentMethod?: AppointmentCard } | undefined => {
  // The two empty answers differ: an empty object means there is nothing to pay and the purchase
  // goes on, while undefined makes the caller refuse it.
  if (derivedData.isFreeBooking) return {}
  const { paymentType, paymentMethod } = cart
  const isTaken = paymentType === PaymentType.CARD || paymentType === PaymentType.APPLE_OR_GOOGLE_PAY
  if (!isTaken || paymentMethod?.type !== PaymentMethodTypes.CARD) return undefined
  // The cart's own card is sent when toSentCard yields nothing for it.
  return { paymentMethod: toSentCard(paymentMethod) ?? paymentMethod }
}

/**
 * The order of the branches matters, since each one relies on the earlier ones having returned. A
 * waitlist join for a paid service, for instance, must leave before any price is attached.
 */
const getPayCall = (appointment: AppointmentSelection, input: PurchaseInput): PayCall | undefined => {
  const { cart, derivedData, itemPrice, recurringAppointmentBookingState: series } = input
  const { selectedService: service, selectedVenue, selectedStaff } = appointment
  const booking = getBooking(appointment, input)
  const slot = getSlot(appointment)
  const venueId = selectedVenue?.id
  const staffId = selectedStaff?.id

  // Here a missing venue or staff member is sent as null, whereas the booking routes below leave
  // it undefined.
  if (derivedData.isWaitlistJoin) {
    return toPayCall(joinAppointmentWaitlist, {
      ...booking,
      ...slot,
      appointmentVenueId: venueId ?? null,
      appointmentStaffId: staffId ?? null,
    })
  }

  // Falsy when no existing reservation was picked, which is what the later branches test. A joined
  // reservation is named by its id, so slot, venue, staff and recurrence are left out.
  const joined = appointment.selectedExistingReservation && {
    ...booking,
    appointmentReservationId: appointment.selectedExistingReservation.id,
  }
  // Recurrence settings are passed on only while the series is switched on; settings kept in the
  // state of a switched-off series don't reach the request.
  const created = {
    ...booking,
    ...slot,
    appointmentVenueId: venueId,
    appointmentStaffId: staffId,
    recurringBooking: series.isRecurringAppointmentBooking
      ? series.recurringAppointmentBookingSettings
      : undefined,
  }

  // No price fields are sent on this route. A service that wants a card on file still gets the
  // paymentMethod field, filled from the cart.
  if (!service.isPaymentRequiredOnMemberBooking) {
    const card = service.isCardOnFileRequired ? { paymentMethod: toSentCard(cart.paymentMethod) } : {}
    return joined
      ? toPayCall(joinAppointmentReservation, { ...joined, ...card })
      : toPayCall(bookAppointmentReservation, { ...created, ...card })
  }

  const price = {
    priceInCurrency: itemPrice.priceFinal,
    discountCode: getDiscountCode(input),
    appliedPriceRuleIds: itemPrice.priceRulesIds ?? [],
    isDepositPayment: input.depositPaymentState.isDepositPayment,
  }
  // A free booking skips this branch even with membership as the payment type. It goes on to the
  // money route, where getMeans returns an empty object and the call carries a price but no
  // payment method.
  if (cart.paymentType === PaymentType.MEMBERSHIP && !derivedData.isFreeBooking) {
    const payment = { ...price, boughtMembershipIds: getBoughtMembershipIds(input) }
    return joined
      ? toPayCall(joinPayAppointmentReservationWithMembership, { ...joined, ...payment })
      : toPayCall(payAppointmentReservationWithMembership, { ...created, ...payment })
  }

  const means = getMeans(input)
  if (!means) return undefined
  const payment = {
    ...price,
    ...means,
    stripeConnectedAccountId: cart.hostStripeAccount?.id,
    billingAddress: toFilledAddress(input.billingAddressState),
  }
  if (joined) return toPayCall(joinPayAppointmentReservation, { ...joined, ...payment })

  // The money goes to the account of a place, so "any location" has become one.
  const isAnyVenue = venueId === RANDOMLY_SELECTED_VENUE_OR_STAFF_ID
  // The resolved id has to be spread after the created fields, or the placeholder in them would be
  // sent. With a concrete venue the id stays as it was.
  const appointmentVenueId = isAnyVenue ? cart.randomlySelectedAppointmentVenueId : venueId
  return toPayCall(payAppointmentReservation, { ...created, ...payment, appointmentVenueId })
}

/**
 * Checks that the two keys are present, not what type their values have.
 */
const isReservation = (record: unknown): record is AppointmentReservation =>
  typeof record === 'object' && record !== null && 'startsAt' in record && 'durationInMinutes' in record

/**
 * A waitlist confirmation carries the start and a flag but no duration. Otherwise the duration
 * comes from the service's minimum together with the chosen add-ons.
 */
export const getAppointmentPurchase = (appointment: AppointmentSelection, input: PurchaseInput): Purchase => {
  const call = getPayCall(appointment, input)
  if (!call) throw new PurchaseRefusal('Appointment booking error.')

  const { isWaitlistJoin } = input.derivedData
  const { selectedTime, selectedService } = appointment
  return {
    call,
    staleKeys: [QUERY_MEMBER_EVENTS_UPCOMING, ...getStaleAfterPayment(input)],
    confirmation: isWaitlistJoin
      ? { startsAt: selectedTime.value, isOnWaitlist: true }
      : {
          startsAt: selectedTime.value,
          durationInMinutes: getAppointmentTotalDuration(
            selectedService.minDurationInMinutes,
            input.cart.appointmentServiceAddons,
          ),
        },
  }
}

/**
 * Anything that doesn't look like a reservation, undefined included, gives an empty object, so the
 * confirmation keeps working without these details. Null fields become undefined to fit the
 * optional ones of ConfirmationParams.
 */
export const toAppointmentDetails = (booked: unknown): ConfirmationParams =>
  isReservation(booked)
    ? {
        startsAt: booked.startsAt,
        durationInMinutes: booked.durationInMinutes,
        location: booked.location ?? undefined,
        zoomLink: booked.zoomLink ?? undefined,
        zoomPassword: booked.zoomPassword ?? undefined,
        additionalNote: booked.additionalNote ?? undefined,
      }
    : {}
