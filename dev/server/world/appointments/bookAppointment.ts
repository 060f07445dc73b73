import { CancellationMessageCode } from '@/api/enumerations/wire'
import type { RecurringAppointmentBookingSettings } from '@/api/records/appointmentBookings'
import type {
  AppointmentCancellationResult,
  AppointmentPriceData,
  AppointmentReservation,
} from '@/api/records/appointments'
import type { PaymentResponse } from '@/api/records/payments'

import { found, refuse } from '../../http/refusal'
import { rulesOf } from '../hosts'
import { type Charge, giveBack, payFromWallet, roundMoney } from '../memberships/wallet'
import { type Payment, pay } from '../payments'
import type { Member } from '../people'
import { DAY, HOUR, after } from '../time'
import type { World } from '../world'
import { type StoredService, placeIdOf, teacherIdOf } from './boards'
import {
  type StoredReservation,
  attendeesOf,
  findReservation,
  findService,
  toReservation,
} from './reservations'
import { freeStaff } from './slots'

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

const addonsOf = (service: StoredService, addonIds: number[]) =>
  service.appointmentServiceAddons.filter(({ id }) => addonIds.includes(id))

/** The longest add-on counts, not their sum. */
export const durationOf = (service: StoredService, addonIds: number[]) =>
  service.minDurationInMinutes +
  Math.max(0, ...addonsOf(service, addonIds).map(({ durationInMinutes }) => durationInMinutes))

export const priceOf = (
  service: StoredService,
  { addonIds = [], staffId, attendees = 1 }: { addonIds?: number[]; staffId?: number; attendees?: number },
): AppointmentPriceData => {
  const own = staffId === undefined ? undefined : service.teacherPrices?.[teacherIdOf(staffId)]
  const addons = addonsOf(service, addonIds).reduce((sum, { priceInCurrency }) => sum + priceInCurrency, 0)
  const perPerson = service.isMultiStaff ? 1 : attendees
  return {
    price: roundMoney(((own ?? service.priceInCurrency) + addons) * perPerson),
    depositInCurrency: service.depositInCurrency ?? null,
    appliedPriceRuleDiscounts: [],
  }
}

/** The starts of a series, the first appointment included. */
export const startsOfSeries = (startsAt: Date, series: RecurringAppointmentBookingSettings | undefined) => {
  if (!series) return [startsAt]
  const count =
    series.mode === 'with_date'
      ? Math.floor((Date.parse(series.endsAt) + DAY - startsAt.getTime()) / (series.intervalInDays * DAY)) + 1
      : series.maxOcurrences
  return Array.from({ length: Math.max(1, count) }, (_, index) =>
    after(startsAt, index * series.intervalInDays * DAY),
  )
}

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
  const paid = isDepositPayment ? 'deposit' : price > 0 || boughtMembershipIds ? 'full' : 'none'
  const charges = boughtMembershipIds
    ? payFromWallet(
        world,
        {
          hostId: service.hostId,
          accountId: accountsIn(member, order)[0] ?? member.memberId,
          kind: 'appointment',
          price,
          credits: service.priceInEventCredits * order.attendees.length,
          date: order.startsAt,
        },
        boughtMembershipIds,
      )
    : []
  return pay(world, boughtMembershipIds ? { price: 0 } : payment, () =>
    complete(charges, paid).map(reservation => toReservation(world, reservation, member)),
  )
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
  const minutes = durationOf(service, order.appointmentAddonIds)
  const chosen = [order.appointmentStaffId, order.additionalAppointmentStaffId].flatMap(id =>
    id && id > 0 ? teacherIdOf(id) : [],
  )
  const free = freeStaff(world, board, { startsAt: order.startsAt, minutes })
  if (chosen.some(id => !free.includes(id)) || free.length === 0)
    throw refuse(400, 'This time has just been taken')
  const needed = service.isMultiStaff ? 2 : 1
  const teacherIds = [...chosen, ...free.filter(id => !chosen.includes(id))].slice(0, needed)
  const { appointmentVenueId: venueId } = order

  return takePayment(world, member, service, order, payment, (charges, paid) => {
    const reservations = startsOfSeries(order.startsAt, order.recurringBooking).map(
      (startsAt, index): StoredReservation => ({
        id: world.newId(),
        boardId: board.id,
        serviceId: service.id,
        teacherIds,
        placeId: venueId && venueId > 0 ? placeIdOf(venueId) : (board.placeIds[0] ?? null),
        startsAt,
        minutes,
        accountIds: accountsIn(member, order),
        guests: order.attendees.filter(({ isPaying }) => !isPaying).length,
        others: 0,
        addonIds: order.appointmentAddonIds,
        charges: index === 0 ? charges : [],
        payment: index === 0 ? paid : 'none',
        review: null,
      }),
    )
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
  if (attendeesOf(reservation) + order.attendees.length > service.maxAttendeeCapacity) {
    throw refuse(400, 'There are not enough free places')
  }
  const { startsAt } = reservation
  return takePayment(world, member, service, { ...order, startsAt }, payment, (charges, paid) => {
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
  const { freeCancellationHours: policyHours } = rulesOf({ id: hostId })
  const isLateCancellation = reservation.startsAt < after(world.now(), policyHours * HOUR)
  const messageSettings = { policyHours, isLateCancellation }
  if (isLateCancellation && reservation.payment === 'none') {
    const messageCode = CancellationMessageCode.NOT_CANCELED_NOT_PAID_LATE_CANCEL
    return { isCancelled: false, messageCode, messageSettings }
  }
  reservation.accountIds = reservation.accountIds.filter(id => id !== accountId)
  if (reservation.accountIds.length === 0) reservation.guests = 0
  if (attendeesOf(reservation) === 0)
    world.reservations = world.reservations.filter(other => other !== reservation)
  if (!isLateCancellation) giveBack(world, reservation.charges, 'appointment')
  return { isCancelled: true, messageCode: refundOf(reservation, isLateCancellation), messageSettings }
}

const refundOf = ({ payment, charges }: StoredReservation, isLate: boolean) => {
  if (payment === 'none') return CancellationMessageCode.CANCELED
  if (isLate) return CancellationMessageCode.CANCELED_NO_REFUND
  return charges.length > 0
    ? CancellationMessageCode.CANCELED_CREDIT_REFUND
    : CancellationMessageCode.CANCELED_FULL_REFUND
}
