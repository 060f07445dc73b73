/*
 * Books, joins, lists and cancels appointment reservations, previews clashes in a recurring series
 * and keeps a waitlist. Booking and joining each have three routes, for no payment, money or
 * memberships, which differ in the body they accept and share one function, book or join. Both
 * functions find the service, have settlePrice turn the sent price fields into a payment, remember
 * the buyer and then change the reservations. That order matters: settlePrice throws on a
 * mismatch, so a refused request stops before anything is stored.
 */
import type { RecurringAppointmentBookingSettings } from '@/api/records/appointmentBookings'
import type { SentPaymentMethod } from '@/api/records/payments'

import {
  Mismatch,
  decimal,
  flag,
  instant,
  integer,
  listOf,
  nullable,
  oneOf,
  optional,
  record,
  text,
  type Field,
  isRecord,
} from '../http/fields'
import { buyerFields, customQuestionAnswers, moneyFields } from '../http/purchaseFields'
import { refuse } from '../http/refusal'
import { memberApi } from '../http/routes'
import {
  type SentAppointmentPrice,
  checkAppointmentPrice,
  durationOf,
} from '../world/appointments/appointmentPrice'
import { type StoredService, placeIdOf } from '../world/appointments/boards'
import {
  type AppointmentOrder,
  type AppointmentPayment,
  type JoinOrder,
  bookAppointment,
  cancelAppointment,
  joinAppointment,
  startsOfSeries,
} from '../world/appointments/bookAppointment'
import { findBoard, findReservation, findService, toReservation } from '../world/appointments/reservations'
import { ANY, canBeServed } from '../world/appointments/slots'
import { rememberBuyer } from '../world/buyer'
import type { Member } from '../world/people'
import { creditsFor } from '../world/prices/taxes'
import type { World } from '../world/world'
import { attendeeFields } from './attendeeFields'

/**
 * Used where a choice may be left out; fields that must be sent but may be empty use
 * nullable(integer) instead.
 */
const id = optional(integer)

const endsWithDate = record({ mode: oneOf('with_date'), intervalInDays: integer, endsAt: text })
const endsAfterCount = record({
  mode: oneOf('after_max_ocurrences'),
  intervalInDays: integer,
  maxOcurrences: integer,
})
/**
 * Picks the validator by mode. Whatever is not a with_date record, including a value that is no
 * record at all, goes to the count form, whose own checks then judge it.
 */
const series: Field<RecurringAppointmentBookingSettings> = (value, place) =>
  isRecord(value) && value.mode === 'with_date' ? endsWithDate(value, place) : endsAfterCount(value, place)

/**
 * Spread into both the booking and the joining bodies, so a field added here is demanded by all
 * six of those routes, and by the waitlist through newAppointment.
 */
const commonFields = {
  ...buyerFields,
  customQuestionAnswers,
  appointmentAddonIds: listOf(integer),
  attendees: listOf(attendeeFields),
}

const newAppointment = {
  ...commonFields,
  appointmentBoardId: integer,
  appointmentServiceId: integer,
  appointmentVenueId: id,
  appointmentStaffId: id,
  additionalAppointmentStaffId: id,
  startsAt: instant,
  recurringBooking: optional(series),
}

/**
 * Names just the reservation: board, service, time and staff are already fixed by it, and join
 * reads the service from there.
 */
const joinedAppointment = { ...commonFields, appointmentReservationId: integer }

/**
 * Price fields shared by the money and membership routes. The unpaid routes leave them out, and
 * settlePrice relies on that absence to tell the two apart.
 */
const priceFields = {
  priceInCurrency: decimal,
  discountCode: optional(text),
  appliedPriceRuleIds: listOf(integer),
  isDepositPayment: flag,
}

/**
 * Borrows the payment method field from the money fields, so a card kept on file is validated like
 * one that pays.
 */
const cardOnFile = { paymentMethod: moneyFields.paymentMethod }
const byMoney = { ...priceFields, ...moneyFields }
const byMembership = { ...priceFields, boughtMembershipIds: listOf(integer) }

/**
 * Derived from the fourth parameter of rememberBuyer, so a change there shows up as a type error
 * in book and join.
 */
type Buyer = Parameters<typeof rememberBuyer>[3]
/**
 * Everything is optional because one type covers all three kinds of body; settlePrice works out
 * which kind it got from the fields present.
 */
type Means = Partial<SentAppointmentPrice> & {
  paymentMethod?: SentPaymentMethod
  stripeConnectedAccountId?: number
  boughtMembershipIds?: number[]
}

/** The price as sent is the server's own, or the service takes nothing at booking. */
const settlePrice = (
  world: World,
  service: StoredService,
  choice: Parameters<typeof checkAppointmentPrice>[1] & { isFree?: boolean },
  sent: Means,
): AppointmentPayment => {
  const { hostId } = service
  const { priceInCurrency, appliedPriceRuleIds, isDepositPayment = false, boughtMembershipIds } = sent
  // Compares with undefined rather than testing for truth, so a sent price of 0 with an empty rule
  // list still counts as priced.
  const isPriced = priceInCurrency !== undefined && appliedPriceRuleIds !== undefined
  // The route used must suit the service. A service that requires payment, called without price
  // fields, fails with "booked with a payment"; the reverse case fails with "without".
  if (isPriced !== service.isPaymentRequiredOnMemberBooking) {
    throw new Mismatch(`This service is booked ${isPriced ? 'without' : 'with'} a payment`)
  }
  // Ends the unpaid case here, so the code below can rely on both price fields being defined.
  if (!isPriced) {
    if (service.isCardOnFileRequired && !sent.paymentMethod) {
      throw new Mismatch('body.paymentMethod: this service wants a card on file')
    }
    return { hostId, price: 0 }
  }
  // Tests for the presence of the list, not its length: an empty array still counts as paying by
  // membership. A money payment is refused where memberships are required, and a membership
  // payment where they are disabled.
  if (boughtMembershipIds ? service.isMembershipPaymentDisabled : service.isMembershipPaymentRequired) {
    throw new Mismatch(`This service takes ${boughtMembershipIds ? 'no' : 'only'} memberships`)
  }
  // A free join skips the price check, so the amount sent is neither compared nor used and the
  // price becomes 0.
  const price = choice.isFree
    ? { price: 0 }
    : checkAppointmentPrice(service, choice, {
        priceInCurrency,
        appliedPriceRuleIds,
        isDepositPayment,
        discountCode: sent.discountCode,
      })
  // Memberships are charged the amount creditsFor works out from the settled price, and no payment
  // method is passed on.
  if (boughtMembershipIds) {
    return { hostId, price: creditsFor(world, hostId, price), isDepositPayment, boughtMembershipIds }
  }
  // The settled price is spread first in the result, so the fields listed after it win over any of
  // the same name.
  const { paymentMethod, stripeConnectedAccountId } = sent
  return { ...price, hostId, isDepositPayment, paymentMethod, stripeConnectedAccountId }
}

const book = (world: World, member: Member, order: AppointmentOrder & Buyer & Means) => {
  const service = findService(world, order.appointmentServiceId)
  // A saved card pays only once the place is settled.
  const isCard = order.paymentMethod && 'id' in order.paymentMethod
  // Applies to priced orders alone; an unpaid booking that leaves a saved card on file may still
  // ask for any venue.
  if (isCard && order.priceInCurrency !== undefined && order.appointmentVenueId === ANY) {
    throw new Mismatch('body.appointmentVenueId: "any" is not settled yet')
  }
  // What the price depends on. The attendee count is taken from the list itself, so three entries
  // are priced as three.
  const choice = {
    addonIds: order.appointmentAddonIds,
    staffId: order.appointmentStaffId,
    attendees: order.attendees.length,
  }
  // Must come before the two calls below, which store data: a price mismatch throws here and
  // leaves the world as it was.
  const payment = settlePrice(world, service, choice, order)
  rememberBuyer(world, member, service.hostId, order)
  return bookAppointment(world, member, order, payment)
}

const join = (world: World, member: Member, order: JoinOrder & Buyer & Means) => {
  // The order holds no service id, so the service, and through it the host, is reached from the
  // reservation.
  const reservation = findReservation(world, order.appointmentReservationId)
  const service = findService(world, reservation.serviceId)
  // Counts the newcomers alone: two people joining a reservation of three are priced as two. An
  // undefined isFree leads to the normal price check.
  const choice = {
    addonIds: order.appointmentAddonIds,
    attendees: order.attendees.length,
    isFree: reservation.isFreeToJoin,
  }
  const payment = settlePrice(world, service, choice, order)
  rememberBuyer(world, member, service.hostId, order)
  return joinAppointment(world, member, order, payment)
}

/**
 * The reservation list is narrowed to the member's own before hosts are compared, and the host is
 * read from the service. Cancelling acts for the requesting member unless deleteForMemberId names
 * another.
 */
export const appointmentRoutes = [
  memberApi.get(
    'appointment-reservations',
    { query: { hostIds: listOf(integer) } },
    ({ world, member, query }) =>
      world.reservations
        .filter(({ accountIds }) => accountIds.includes(member.memberId))
        .filter(({ serviceId }) => query.hostIds.includes(findService(world, serviceId).hostId))
        .map(reservation => toReservation(world, reservation, member)),
  ),
  memberApi.post(
    'appointment-reservations/overlaps',
    {
      body: record({
        hostId: integer,
        appointmentBoardId: integer,
        appointmentServiceId: integer,
        appointmentVenueId: nullable(integer),
        appointmentStaffId: nullable(integer),
        additionalAppointmentStaffId: nullable(integer),
        startsAt: instant,
        durationInMinutes: integer,
        recurringBooking: series,
      }),
    },
    ({ world, body }) => {
      const board = findBoard(world, body.appointmentBoardId)
      const { durationInMinutes: minutes, appointmentStaffId, additionalAppointmentStaffId } = body
      // The body sends null for staff not chosen; this turns it into undefined, the form the
      // optional ids of the booking routes take.
      const staffIds = [appointmentStaffId ?? undefined, additionalAppointmentStaffId ?? undefined]
      // Expands the series into its start times and returns those that cannot be served. If one of
      // four starts is blocked, the list has one entry; an empty list means the whole series fits.
      return {
        failedTimes: startsOfSeries(body.startsAt, body.recurringBooking)
          .filter(startsAt => !canBeServed(world, board, { startsAt, minutes, staffIds }))
          .map(startsAt => ({ time: { startsAt: startsAt.toISOString() } })),
      }
    },
  ),
  memberApi.get('appointment-reservations/:reservationId', {}, ({ world, member, ids }) =>
    toReservation(world, findReservation(world, ids.reservationId), member),
  ),
  memberApi.delete(
    'appointment-reservations/:reservationId',
    { query: { deleteForMemberId: id } },
    ({ world, member, ids, query }) =>
      cancelAppointment(
        world,
        findReservation(world, ids.reservationId),
        query.deleteForMemberId ?? member.memberId,
      ),
  ),

  memberApi.post(
    'appointment-reservations',
    { body: record({ ...newAppointment, ...cardOnFile }) },
    ({ world, member, body }) => book(world, member, body),
  ),
  memberApi.post(
    'appointment-reservations/pay',
    { body: record({ ...newAppointment, ...byMoney }) },
    ({ world, member, body }) => book(world, member, body),
  ),
  memberApi.post(
    'appointment-reservations/membership-pay',
    { body: record({ ...newAppointment, ...byMembership }) },
    ({ world, member, body }) => book(world, member, body),
  ),
  memberApi.post(
    'appointment-reservations/join',
    { body: record({ ...joinedAppointment, ...cardOnFile }) },
    ({ world, member, body }) => join(world, member, body),
  ),
  memberApi.post(
    'appointment-reservations/join/pay',
    { body: record({ ...joinedAppointment, ...byMoney }) },
    ({ world, member, body }) => join(world, member, body),
  ),
  memberApi.post(
    'appointment-reservations/join/membership-pay',
    { body: record({ ...joinedAppointment, ...byMembership }) },
    ({ world, member, body }) => join(world, member, body),
  ),

  memberApi.post(
    'appointments/waitlist',
    {
      body: record({
        ...newAppointment,
        // Here the interface wants null for what was not chosen.
        appointmentVenueId: nullable(integer),
        appointmentStaffId: nullable(integer),
      }),
    },
    ({ world, member, body }) => {
      const service = findService(world, body.appointmentServiceId)
      // A venue id of null, zero or below is stored as no particular place, while a positive one
      // such as 12 goes through placeIdOf. The entry belongs to the member the first paying
      // attendee is bought for, or to the requester if there is none.
      const entry = {
        id: world.newId(),
        serviceId: service.id,
        placeId:
          body.appointmentVenueId && body.appointmentVenueId > 0 ? placeIdOf(body.appointmentVenueId) : null,
        startsAt: body.startsAt,
        minutes: durationOf(service, body.appointmentAddonIds),
        accountId: body.attendees.find(({ isPaying }) => isPaying)?.buyForMemberId ?? member.memberId,
      }
      world.appointmentWaitlist.push(entry)
      return { waitlistRequestId: entry.id }
    },
  ),
  memberApi.delete('appointments/waitlist/:requestId', {}, ({ world, ids }) => {
    // The index must be checked before the splice: findIndex gives -1 for an unknown id, and
    // splice(-1, 1) would remove the last entry, which is someone else's request.
    const index = world.appointmentWaitlist.findIndex(entry => entry.id === ids.requestId)
    if (index < 0) throw refuse(404, 'Waitlist entry not found')
    world.appointmentWaitlist.splice(index, 1)
  }),
]
