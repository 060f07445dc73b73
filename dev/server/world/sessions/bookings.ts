/*
 * Works out how full and how open a session is. The numbers combine the stored bookings and
 * waitlist entries with the session's own `othersBooked` and `othersWaiting`, and are counted anew
 * on each call, so a pushed or cancelled booking shows at once.
 */
import type { World } from '../world'
import type { StoredSession } from './storedSession'

/**
 * Cancelled bookings stay in the list but hold neither a place nor a spot.
 */
const bookingsOf = (world: World, session: StoredSession) =>
  world.bookings.filter(booking => booking.sessionId === session.id && booking.state === 'booked')

const waitingFor = (world: World, session: StoredSession) =>
  world.waitlist.filter(entry => entry.sessionId === session.id)

/**
 * With 8 others, a member with 2 guests (3) and a booking for 2 guests only (2), 13 places are
 * taken.
 */
export const placesTaken = (world: World, session: StoredSession) =>
  session.othersBooked +
  bookingsOf(world, session).reduce(
    (sum, booking) => sum + (booking.isForGuestsOnly ? 0 : 1) + booking.guests,
    0,
  )

export const peopleWaiting = (world: World, session: StoredSession) =>
  session.othersWaiting + waitingFor(world, session).length

/**
 * Asks whether that many more tickets would exceed the capacity. A capacity of null is never full.
 */
export const isFull = (world: World, session: StoredSession, tickets = 1) =>
  session.capacity !== null && placesTaken(world, session) + tickets > session.capacity

export const isTierFull = (session: StoredSession, tierId: number | undefined) =>
  tierId !== undefined && session.fullTierIds.includes(tierId)

/**
 * A session without a waitlist counts as full, so callers need no separate check.
 */
export const isWaitlistFull = (world: World, session: StoredSession) =>
  !session.hasWaitlist ||
  (session.waitlistCapacity !== null && peopleWaiting(world, session) >= session.waitlistCapacity)

export const isClosed = (world: World, { startsAt, endsAt, salesCutoff }: StoredSession) => {
  // The cutoff is in minutes before the start: 30 closes an 18:00 class at 17:30 sharp. With null,
  // booking stays open until the end.
  const end = salesCutoff === null ? endsAt.getTime() : startsAt.getTime() - salesCutoff * 60_000
  return end <= world.now().getTime()
}

export const findBooking = (world: World, session: StoredSession, accountId: number) =>
  bookingsOf(world, session).find(booking => booking.accountId === accountId && !booking.isForGuestsOnly)

export const findWaitlistEntry = (world: World, session: StoredSession, accountId: number) =>
  waitingFor(world, session).find(entry => entry.accountId === accountId)

const spotIdsOf = (session: StoredSession) => session.room?.spotLabelPairs.map(([spot]) => spot.id) ?? []

/** The last place of every room is out of order. */
export const blockedSpots = (session: StoredSession) => spotIdsOf(session).slice(-1)

/** The members' own spots, and one for each other person who booked. */
export const takenSpots = (world: World, session: StoredSession) => {
  // With spots 2201 to 2212, 2203 booked and 4 others, the result is 2203, 2201, 2204, 2206 and
  // 2208: every second place is counted after the booked and blocked ones are removed.
  const own = bookingsOf(world, session).flatMap(booking => booking.spotIds)
  const free = spotIdsOf(session).filter(id => !own.includes(id) && !blockedSpots(session).includes(id))
  // People spread out: every second place goes first.
  const spread = [
    ...free.filter((_, index) => index % 2 === 0),
    ...free.filter((_, index) => index % 2 === 1),
  ]
  return [...own, ...spread.slice(0, session.othersBooked)]
}
