/*
 * Builds one list out of the world's bookings, session waitlist, appointments and appointment
 * waitlist. findEvents picks the records of the given accounts, and a converter for each kind
 * turns them into the common MemberEvent shape, so that filtering and sorting need only the end,
 * host and start. sessionPart and appointmentPart supply the fields that two kinds share, with
 * neutral values that the converters then override.
 */
import { CustomerReviewStatus, MemberEventType } from '@/api/enumerations/wire'
import type { MemberEvent } from '@/api/records/memberEvents'
import type { CustomerReview } from '@/api/records/reviews'

import { found } from '../http/refusal'
import type { AppointmentWaitlistEntry, StoredReservation } from './appointments/createReservations'
import { findService } from './appointments/reservations'
import type { Account } from './people'
import { PLACES } from './places'
import { findSession } from './sessions/bookSession'
import { toSession } from './sessions/sessionRecords'
import type { Booking, WaitlistEntry } from './sessions/storedBooking'
import { findTeacher } from './teachers'
import { MINUTE, after, iso } from './time'
import type { World } from './world'

type EventQuery = {
  accounts: Account[]
  isUpcoming: boolean
  hostIds?: number[]
  includeLateCancelled?: boolean
}

/** The bookings and waitlist places of the accounts, the earliest first. */
export const findEvents = (
  world: World,
  { accounts, isUpcoming, hostIds, includeLateCancelled }: EventQuery,
) => {
  const now = world.now().getTime()
  // Gives undefined for an account that wasn't asked about; the callbacks below answer that with
  // an empty array, which flatMap drops.
  const accountOf = (id: number) => accounts.find(account => account.id === id)
  const events = [
    ...world.bookings.flatMap(booking => {
      const account = accountOf(booking.accountId)
      // A late cancellation shows only on request, a booking in any other state than these two not
      // at all.
      const isShown =
        booking.state === 'booked' || (includeLateCancelled && booking.state === 'cancelled-late')
      return account && isShown && !booking.isForGuestsOnly ? toSessionEvent(world, booking, account) : []
    }),
    ...world.waitlist.flatMap(entry => {
      const account = accountOf(entry.accountId)
      return account ? toWaitlistEvent(world, entry, account) : []
    }),
    ...world.reservations.flatMap(reservation =>
      accounts
        .filter(({ id }) => reservation.accountIds.includes(id))
        .map(account => toAppointmentEvent(world, reservation, account)),
    ),
    ...world.appointmentWaitlist.flatMap(entry => {
      const account = accountOf(entry.accountId)
      return account ? toAppointmentWaitlistEvent(world, entry, account) : []
    }),
  ]
  // The > is evaluated before the ===, so one filter serves both the upcoming and the past list.
  // The end decides: a class from 9:00 to 10:00 is still upcoming at 9:30 and past at exactly
  // 10:00.
  return events
    .filter(event => Date.parse(event.endsAt) > now === isUpcoming)
    .filter(event => !hostIds || hostIds.includes(event.host.id))
    .sort((one, other) => Date.parse(one.startsAt) - Date.parse(other.startsAt))
}

/**
 * The converters spread this first and set their own ids, type and waitlist place after it; in the
 * other order the nulls here would win.
 */
const sessionPart = (world: World, sessionId: number, account: Account) => {
  const session = toSession(world, findSession(world, sessionId), [account])
  const { hostId } = findSession(world, sessionId)
  const host = found(
    world.hosts.find(({ id }) => id === hostId),
    'Host',
  )
  return {
    name: session.sessionName,
    startsAt: session.startsAt,
    endsAt: session.endsAt,
    durationMinutes: session.durationMinutes,
    imageUrl: session.topImage1,
    host: { id: host.id, profileImage: host.profileImage },
    members: [account],
    location: session.location,
    locationId: session.locationId ?? 0,
    sessionType: session.type,
    inPerson: session.inPerson,
    teacher: session.teacher,
    sessionId,
    isLateCancelled: false,
    placeInWaitlist: null,
    showPlaceInWaitlist: true,
    customerReviews: [],
    sessionBookingId: null,
    sessionBookingWaitlistId: null,
    roomSpotId: null,
  }
}

/**
 * Only the first spot is shown, even when the booking holds more. A booking without a review gets
 * the pending one.
 */
const toSessionEvent = (world: World, booking: Booking, account: Account): MemberEvent => ({
  ...sessionPart(world, booking.sessionId, account),
  type: MemberEventType.SESSION,
  sessionBookingId: booking.id,
  roomSpotId: booking.spotIds[0] ?? null,
  isLateCancelled: booking.state === 'cancelled-late',
  customerReviews: [booking.review ?? PENDING_REVIEW],
})

/**
 * The place comes from the session's count of others: with three waiting, the member is fourth.
 */
const toWaitlistEvent = (world: World, entry: WaitlistEntry, account: Account): MemberEvent => ({
  ...sessionPart(world, entry.sessionId, account),
  type: MemberEventType.SESSION_WAITLIST,
  sessionBookingWaitlistId: entry.id,
  placeInWaitlist: findSession(world, entry.sessionId).othersWaiting + 1,
})

/**
 * Takes only what a reservation and a waitlist entry have in common, so both can be passed in. The
 * end is computed from the length: 60 minutes from 14:00 give 15:00.
 */
const appointmentPart = (
  world: World,
  { serviceId, placeId, startsAt, minutes }: Omit<AppointmentWaitlistEntry, 'id' | 'accountId'>,
  account: Account,
) => {
  const service = findService(world, serviceId)
  const host = found(
    world.hosts.find(({ id }) => id === service.hostId),
    'Host',
  )
  return {
    name: service.name,
    startsAt: iso(startsAt),
    endsAt: iso(after(startsAt, minutes * MINUTE)),
    durationMinutes: minutes,
    imageUrl: null,
    host: { id: host.id, profileImage: host.profileImage },
    members: [account],
    location: PLACES.find(({ id }) => id === placeId)?.locationName ?? '',
    locationId: placeId ?? NO_LOCATION_YET,
    customerReviews: [],
    placeInWaitlist: null,
    showPlaceInWaitlist: false,
    appointmentReservationId: null,
    appointmentWaitlistRequestId: null,
    teachers: [],
    isPaid: false,
    isDepositPaid: false,
  }
}

/**
 * Called once for each matching account, so a reservation for two of them becomes two events. A
 * full payment sets both flags, as everything but 'none' covers the deposit.
 */
const toAppointmentEvent = (world: World, reservation: StoredReservation, account: Account): MemberEvent => ({
  ...appointmentPart(world, reservation, account),
  type: MemberEventType.APPOINTMENT,
  appointmentReservationId: reservation.id,
  teachers: reservation.teacherIds.map(id => found(findTeacher(id), 'Teacher')),
  isPaid: reservation.payment === 'full',
  isDepositPaid: reservation.payment !== 'none',
  customerReviews: [reservation.review ?? PENDING_REVIEW],
})

const toAppointmentWaitlistEvent = (
  world: World,
  entry: AppointmentWaitlistEntry,
  account: Account,
): MemberEvent => ({
  ...appointmentPart(world, entry, account),
  type: MemberEventType.APPOINTMENT_WAITLIST,
  appointmentWaitlistRequestId: entry.id,
})

/**
 * Keeps locationId a number while an appointment has no place. Standing below its users is fine,
 * because they read it only when called, after the module has loaded.
 */
const NO_LOCATION_YET = -1

const PENDING_REVIEW: CustomerReview = { status: CustomerReviewStatus.PENDING, grade: 0, comment: '' }
