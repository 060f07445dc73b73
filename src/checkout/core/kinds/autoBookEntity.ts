/*
 * Turns a session or an appointment into the record by which it can be booked along with a
 * membership. Two of the mappers take over the price that the caller has worked out, with the
 * rules behind it; the third starts from a bare session and works out price and waitlist state
 * itself. Both session routes copy the same set of fields, so one that the later booking newly
 * needs is added there once. Nothing is stored or sent here: the result is a plain object tagged
 * with its entity type.
 */
import { EntityType } from '@/api/enumerations/entities'
import { AppointmentAutoBookType } from '@/api/enumerations/payments'
import type { AppointmentServiceAddon } from '@/api/records/appointments'
import type { AppointmentSelection } from '@/bookings/appointmentChoice/appointmentSelection'
import type { AutoBookEntity, AutoBookSessionData, CheckoutSession } from '@/checkout/core/cart/cartTypes'
import { getDefaultDynamicPrice } from '@/checkout/core/price/basePrice'
import type { ItemPriceInfo } from '@/checkout/core/price/priceTypes'

import { getSessionPrice, isSessionWaitlistJoin } from './session'

/**
 * The appointment mapper reads only the base price and the rules; the amount that the member named
 * goes along with a session.
 */
type OfferedPrice = Pick<ItemPriceInfo, 'priceBase' | 'priceRulesIds' | 'userSelectedDynamicPriceFinal'>

/** What of a session its card, its age limit and its later booking need. */
const pickAutoBookFields = (session: CheckoutSession) => ({
  id: session.id,
  sessionName: session.sessionName,
  topImage1: session.topImage1,
  topImage2: session.topImage2,
  hostName: session.hostName,
  semester: session.semester,
  hostImage: session.hostImage,
  type: session.type,
  loadDate: session.loadDate,
  durationMinutes: session.durationMinutes,
  startsAt: session.startsAt,
  startsAtInTimezoneDate: session.startsAtInTimezoneDate,
  endsAt: session.endsAt,
  endsAtInTimezoneDate: session.endsAtInTimezoneDate,
  inPerson: session.inPerson,
  location: session.location,
  isRestrictedByAge: session.isRestrictedByAge,
  minEligibleAge: session.minEligibleAge,
  maxEligibleAge: session.maxEligibleAge,
})

type SessionArgs = { priceInfo: OfferedPrice; session: CheckoutSession; isWaitlistJoin: boolean }

/** The session being booked, to be booked with a membership bought instead, at the price that was shown. */
export const mapSessionToAutoBookEntity = ({
  priceInfo,
  session,
  isWaitlistJoin,
}: SessionArgs): AutoBookEntity => {
  // The waitlist flag is taken as the caller passes it and isn't compared with the session.
  const data: AutoBookSessionData = {
    ...pickAutoBookFields(session),
    attemptedPriceInCurrency: priceInfo.priceBase,
    appliedPriceRuleIds: priceInfo.priceRulesIds,
    userSelectedDynamicPriceInCurrency: priceInfo.userSelectedDynamicPriceFinal,
    isWaitlistJoin,
  }
  return { type: EntityType.SESSION, data }
}

type AppointmentArgs = {
  priceInfo: OfferedPrice
  appointment: AppointmentSelection
  selectedAddons?: AppointmentServiceAddon[]
}

export const mapAppointmentToAutoBookEntity = ({
  priceInfo,
  appointment,
  selectedAddons,
}: AppointmentArgs): AutoBookEntity => {
  // A chosen reservation decides the type: with one of id 31 it is ATTENDEE, without one
  // RESERVATION. Only undefined counts as none, so an id of 0 would still give ATTENDEE.
  const reservationId = appointment.selectedExistingReservation?.id
  return {
    type: EntityType.APPOINTMENT,
    data: {
      type:
        reservationId === undefined ? AppointmentAutoBookType.RESERVATION : AppointmentAutoBookType.ATTENDEE,
      attemptedPriceInCurrency: priceInfo.priceBase,
      appliedPriceRuleIds: priceInfo.priceRulesIds,
      appointmentBoardId: appointment.selectedBoard.id,
      appointmentService: appointment.selectedService,
      appointmentStaff: appointment.selectedStaff,
      appointmentAdditionalStaff: appointment.selectedAdditionalStaff,
      appointmentVenue: appointment.selectedVenue,
      selectedTime: appointment.selectedTime,
      appointmentReservationId: reservationId,
      appointmentAddons: selectedAddons,
    },
  }
}

/** A session that is booked with a membership without having been in a checkout itself. */
export const getAutoBookSession = (session: CheckoutSession): AutoBookEntity => {
  const price = getSessionPrice(session)
  // A default dynamic price fills both amounts: 20 gives an attempted and a user-selected price of
  // 20. Without one, a fixed price of 15 becomes the attempted price and the user-selected one
  // stays empty. A default of 0 counts as a price, since ?? only skips null and undefined.
  const dynamicPrice = getDefaultDynamicPrice(price)
  return {
    type: EntityType.SESSION,
    data: {
      ...pickAutoBookFields(session),
      attemptedPriceInCurrency: dynamicPrice ?? price.fixedPrice,
      appliedPriceRuleIds: price.priceRulesIds,
      userSelectedDynamicPriceInCurrency: dynamicPrice,
      isWaitlistJoin: isSessionWaitlistJoin(session),
    },
  }
}
