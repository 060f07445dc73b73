/*
 * Books, joins and cancels appointments by changing the reservations kept in the world. Booking
 * and joining first check the order, then go through one shared payment step, which settles
 * credits or money and writes the reservation from a callback. A booking may be a series, in which
 * case the dates that can't be served are dropped and the payment is recorded on the first
 * appointment alone. Cancelling takes one account off a reservation, removes the reservation once
 * nobody is left, and picks the message from how it was paid and how late it is.
 */
import { CancellationMessageCode } from '@/api/enumerations/wire'
import type { RecurringAppointmentBookingSettings } from '@/api/records/appointmentBookings'
import type { AppointmentCancellationResult, AppointmentReservation } from '@/api/records/appointments'
import type { PaymentResponse } from '@/api/records/payments'

import { Mismatch } from '../../http/fields'
import { found, refuse } from '../../http/refusal'
import { rulesOf } from '../hosts'
import type { Charge } from '../memberships/credits'
import { giveBack, payFromWallet } from '../memberships/wallet'
import { type Payment, pay } from '../payments'
import type { Member } from '../people'
import { DAY, HOUR, after } from '../time'
import type { World } from '../world'
import { creditsOf, durationOf } from './appointmentPrice'
import { type StoredBoard, type StoredService, placeIdOf, teacherIdOf } from './boards'
import type { StoredReservation } from './createReservations'
import { attendeesOf, findReservation, findService, toReservation } from './reservations'
import { ANY, availableTimes, canBeServed, freeStaff } from './slots'

/**
 * Attendees who pay are stored as accounts, the others just as a number of guests.
 */
type Attendees = {
  attendees: { isPaying: boolean; buyForMemberId?: number }[]
  appointmentAddonIds: number[]
}

export type AppointmentOrder = Attendees & {
  appointmentBoardId: number
  appointmentServiceId: number
  appointmentVenueId?: number | null
  appointmentStaffId?: number | null
  additionalAppointmentStaffId?: number | null
  startsAt: Date
  recurringBooking?: RecurringAppointmentBookingSettings
}

export type JoinOrder = Attendees & { appointmentReservationId: number }

export type AppointmentPayment = Payment & { isDepositPayment?: boolean; boughtMembershipIds?: number[] }

/** The starts of a series, the first appointment included. */
export const startsOfSeries = (startsAt: Date, series: RecurringAppointmentBookingSettings | undefined) => {
  if (!series) return [startsAt]
  // The end date counts as a whole day, hence the added DAY, and the first appointment is the
  // extra 1. Starting on the 1st at 10:00 UTC, every 7 days, with endsAt at midnight UTC on the
  // 15th, 14 days and 14 hours remain; divided by 7 and rounded down that is 2, plus 1 makes 3:
  // the 1st, 8th and 15th.
  const count =
    series.mode === 'with_date'
      ? Math.floor((Date.parse(series.endsAt) + DAY - startsAt.getTime()) / (series.intervalInDays * DAY)) + 1
      : series.maxOcurrences
  // An end date before the start would give zero or less, so at least the first appointment is
  // kept.
  return Array.from({ length: Math.max(1, count) }, (_, index) =>
    after(startsAt, index * series.intervalInDays * DAY),
  )
}

/**
 * A paying attendee without buyForMemberId is the member who places the order.
 */
const accountsIn = (member: Member, { attendees }: Attendees) =>
  attendees.filter(({ isPaying }) => isPaying).map(({ buyForMemberId }) => buyForMemberId ?? member.memberId)

const takePayment = (
  world: World,
  member: Member,
  service: StoredService,
  order: Attendees & { startsAt: Date },
  payment: AppointmentPayment,
  complete: (charges: Charge[], paid: StoredReservation['payment']) => StoredReservation[],
): PaymentResponse<AppointmentReservation> => {
  const { boughtMembershipIds, price, isDepositPayment } = payment
  // A deposit is tested first because it has a price above zero too. Memberships count as full
  // payment even where the price is 0.
  const paid = isDepositPayment ? 'deposit' : price > 0 || boughtMembershipIds ? 'full' : 'none'
  // The wallet is charged once for the whole order: credits for one attendee times the number of
  // attendees, guests included. It is the wallet of the first paying account, or the member's own
  // if nobody pays.
  const charges = boughtMembershipIds
    ? payFromWallet(
        world,
        {
          hostId: service.hostId,
          accountId: accountsIn(member, order)[0] ?? member.memberId,
          kind: 'appointment',
          price,
          credits: creditsOf(service, order.appointmentAddonIds) * order.attendees.length,
          date: order.startsAt,
        },
        boughtMembershipIds,
      )
    : []
  // With memberships the credits have settled the order, so pay gets a price of 0. Reservations
  // are written inside the callback, so nothing is stored unless pay calls it.
  return pay(world, boughtMembershipIds ? { hostId: service.hostId, price: 0 } : payment, () =>
    complete(charges, paid).map(reservation => toReservation(world, reservation, member)),
  )
}

type BookingChoice = {
  startsAt: Date
  minutes: number
  chosen: number[]
  venueId?: number | null
  series?: RecurringAppointmentBookingSettings
}

/** What the board never offered can't be chosen: a teacher's id for a staff id, a time in the wrong zone. */
const checkChoice = (world: World, board: StoredBoard, service: StoredService, choice: BookingChoice) => {
  const { startsAt: from, minutes, chosen, venueId, series } = choice
  if (service.boardId !== board.id) throw new Mismatch('body.appointmentServiceId: not on this board')
  // chosen holds teacher ids already converted from staff ids. A raw teacher id sent as a staff id
  // has become negative by now and fails here.
  if (chosen.some(id => !board.teacherIds.includes(id))) {
    throw new Mismatch('body.appointmentStaffId: not on this board')
  }
  if (venueId && venueId !== ANY && !board.placeIds.includes(placeIdOf(venueId))) {
    throw new Mismatch('body.appointmentVenueId: not on this board')
  }
  // With from and to equal, the list has one entry at most. A start at 10:10 is rounded up to
  // 10:30, which lies past to, so the list is empty and the time is refused. Whether the slot is
  // taken is left to the caller.
  const [time] = availableTimes(world, board, service, { from, to: from, minutes })
  if (time?.value !== from.toISOString()) throw new Mismatch('body.startsAt: this time was never offered')
  // A null maximum means no limit. Deep tissue massage allows 6, so a series of 7 is refused.
  const most = service.maxRecurringOccurrencesOnMemberBooking ?? Infinity
  if (series && (!service.isMemberAllowedToBookRecurring || startsOfSeries(from, series).length > most)) {
    throw new Mismatch('body.recurringBooking: not for this service, or too long')
  }
}

export const bookAppointment = (
  world: World,
  member: Member,
  order: AppointmentOrder,
  payment: AppointmentPayment,
) => {
  const service = findService(world, order.appointmentServiceId)
  const board = found(
    world.appointmentBoards.find(({ id }) => id === order.appointmentBoardId),
    'Appointment board',
  )
  const { startsAt, appointmentVenueId: venueId } = order
  const minutes = durationOf(service, order.appointmentAddonIds)
  // Drops null, undefined, 0 and ANY, which is -1, leaving the staff who were really picked.
  const staffIds = [order.appointmentStaffId, order.additionalAppointmentStaffId].flatMap(id =>
    id && id > 0 ? id : [],
  )
  const chosen = staffIds.map(teacherIdOf)
  checkChoice(world, board, service, { startsAt, minutes, chosen, venueId, series: order.recurringBooking })
  // Takes staff ids, not chosen, because canBeServed converts them to teacher ids itself.
  const isPossible = (date: Date) => canBeServed(world, board, { startsAt: date, minutes, staffIds })
  if (!isPossible(startsAt)) throw refuse(400, 'This time has just been taken')
  const teachersOn = (date: Date) => {
    const free = freeStaff(world, board, { startsAt: date, minutes })
    // The chosen come first so that the cut keeps them, and the Set removes them from the free
    // list, where they appear again. With B chosen and A, B and C free, a service for two staff
    // gets B and A, any other just B.
    return [...new Set([...chosen, ...free])].slice(0, service.isMultiStaff ? 2 : 1)
  }
  // Later dates that are not possible are left out silently. The first one passed the check above,
  // so index 0 below is the appointment that was asked for.
  const appointments = startsOfSeries(startsAt, order.recurringBooking)
    .filter(isPossible)
    .map(date => ({ startsAt: date, teacherIds: teachersOn(date) }))

  return takePayment(world, member, service, order, payment, (charges, paid) => {
    const reservations = appointments.map((appointment, index): StoredReservation => ({
      ...appointment,
      id: world.newId(),
      boardId: board.id,
      serviceId: service.id,
      placeId: venueId && venueId > 0 ? placeIdOf(venueId) : (board.placeIds[0] ?? null),
      minutes,
      accountIds: accountsIn(member, order),
      guests: order.attendees.filter(({ isPaying }) => !isPaying).length,
      others: 0,
      addonIds: order.appointmentAddonIds,
      charges: index === 0 ? charges : [],
      payment: index === 0 ? paid : 'none',
      review: null,
    }))
    world.reservations.push(...reservations)
    return reservations
  })
}

export const joinAppointment = (
  world: World,
  member: Member,
  order: JoinOrder,
  payment: AppointmentPayment,
) => {
  const reservation = findReservation(world, order.appointmentReservationId)
  const service = findService(world, reservation.serviceId)
  // Checked before payment so that nobody is charged for a place that isn't there. With 3 of 4
  // places filled, an order for two makes 5 and is refused.
  if (attendeesOf(reservation) + order.attendees.length > service.maxAttendeeCapacity) {
    throw refuse(400, 'There are not enough free places')
  }
  const { startsAt } = reservation
  return takePayment(world, member, service, { ...order, startsAt }, payment, (charges, paid) => {
    // The stored reservation is changed in place, so its id and start stay the same for those
    // already in it.
    reservation.accountIds.push(...accountsIn(member, order))
    reservation.guests += order.attendees.filter(({ isPaying }) => !isPaying).length
    reservation.charges.push(...charges)
    reservation.payment = paid
    return [reservation]
  })
}

export const cancelAppointment = (
  world: World,
  reservation: StoredReservation,
  accountId: number,
): AppointmentCancellationResult => {
  const { hostId } = findService(world, reservation.serviceId)
  const { freeCancellationHours: policyHours } = rulesOf(world, hostId)
  // An appointment that starts exactly at the limit is still on time. With a 24-hour policy,
  // cancelling 23 hours ahead is late.
  const isLateCancellation = reservation.startsAt < after(world.now(), policyHours * HOUR)
  const messageSettings = { policyHours, isLateCancellation }
  // Returns before anything is changed, so a late, unpaid reservation stays as it was.
  if (isLateCancellation && reservation.payment === 'none') {
    const messageCode = CancellationMessageCode.NOT_CANCELED_NOT_PAID_LATE_CANCEL
    return { isCancelled: false, messageCode, messageSettings }
  }
  reservation.accountIds = reservation.accountIds.filter(id => id !== accountId)
  // Guests come with an account holder, so they leave with the last one. People in others stay,
  // and keep the reservation alive.
  if (reservation.accountIds.length === 0) reservation.guests = 0
  // Compares by object identity and assigns a new array, so a list taken from the world earlier
  // still has the reservation.
  if (attendeesOf(reservation) === 0)
    world.reservations = world.reservations.filter(other => other !== reservation)
  if (!isLateCancellation) giveBack(world, reservation.charges, 'appointment')
  return { isCancelled: true, messageCode: refundOf(reservation, isLateCancellation), messageSettings }
}

const refundOf = ({ payment, charges }: StoredReservation, isLate: boolean) => {
  // Comes first because an unpaid reservation has nothing to refund. Later appointments of a
  // series end up here too, as they are stored with 'none'.
  if (payment === 'none') return CancellationMessageCode.CANCELED
  if (isLate) return CancellationMessageCode.CANCELED_NO_REFUND
  return charges.length > 0
    ? CancellationMessageCode.CANCELED_CREDIT_REFUND
    : CancellationMessageCode.CANCELED_FULL_REFUND
}
