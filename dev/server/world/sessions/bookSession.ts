/*
 * Books sessions, keeps the waitlist and cancels bookings, all against the lists held in `world`.
 * A booking passes `checkBookable` first, and the records are written by the callback handed to
 * `pay`, which calls `addBookings`. Paying with memberships adds a step between the two:
 * `payFromWallet` returns the charges, which are stored on the booking so that `cancelBooking` can
 * hand them to `giveBack`. Problems are thrown as a refusal or a `Mismatch`, so the order of the
 * checks decides which one the caller sees.
 */
import { MobileV3MembersHostsSpotfillerAttemptDtoStatus as OfferStatus } from '@/api/enumerations/generated'
import type { PaymentResponse } from '@/api/records/payments'

import { Mismatch } from '../../http/fields'
import { found, refuse } from '../../http/refusal'
import { rulesOf } from '../hosts'
import type { Charge } from '../memberships/credits'
import { giveBack, payFromWallet } from '../memberships/wallet'
import { type Payment, pay } from '../payments'
import { HOUR } from '../time'
import type { World } from '../world'
import {
  blockedSpots,
  findBooking,
  findWaitlistEntry,
  isClosed,
  isFull,
  isTierFull,
  isWaitlistFull,
  takenSpots,
} from './bookings'
import type { Booking, WaitlistEntry } from './storedBooking'
import type { StoredSession } from './storedSession'

/**
 * One ticket stands for one person. Tickets flagged false, true, true mean the member and two
 * guests: three places, with `guests` stored as 2.
 */
export type SessionOrder = {
  sessionId: number
  accountId: number
  tickets: { isAdditionalTicket: boolean; roomSpotId?: number }[]
  tierId?: number
  isWholeSeries?: boolean
  /** The last-minute offer that the member takes. */
  offerId?: number
}

export const findSession = (world: World, id: number) =>
  found(
    world.sessions.find(session => session.id === id),
    'Session',
  )

/**
 * Throws on the first rule that the order breaks and returns nothing. It looks at the ordered
 * session only; the later ones of a series are picked by `sessionsToBook`.
 */
const checkBookable = (world: World, session: StoredSession, order: SessionOrder) => {
  if (session.isCancelled) throw refuse(400, 'This session has been cancelled')
  if (isClosed(world, session)) throw refuse(400, 'Booking is closed')
  // The whole order has to fit: with 18 of 20 places taken, two tickets pass (20) and three are
  // refused (21).
  if (isFull(world, session, order.tickets.length) || isTierFull(session, order.tierId)) {
    throw refuse(400, 'There are not enough free places')
  }
  checkSpots(world, session, order)
  // `findBooking` ignores bookings for guests only, so a member holds one place of their own but
  // can still add guests later.
  if (findBooking(world, session, order.accountId) && !isForGuestsOnly(order)) {
    throw refuse(400, 'You have already booked this session')
  }
}

const isForGuestsOnly = ({ tickets }: SessionOrder) => tickets.every(ticket => ticket.isAdditionalTicket)

/**
 * Tickets without a spot are dropped from `chosen`, so choosing none passes. Without a room
 * `spotIds` is empty, and any chosen spot is a mismatch.
 */
const checkSpots = (world: World, session: StoredSession, { tickets }: SessionOrder) => {
  const chosen = tickets.flatMap(({ roomSpotId }) => roomSpotId ?? [])
  const spotIds = session.room?.spotLabelPairs.map(([{ id }]) => id) ?? []
  const isPossible = (id: number) => spotIds.includes(id) && !blockedSpots(session).includes(id)
  // The set is smaller than the list when two tickets name the same spot.
  if (new Set(chosen).size < chosen.length || !chosen.every(isPossible)) {
    throw new Mismatch(`body.tickets: these spots can't be chosen together: ${chosen.join()}`)
  }
  // Tested last, because a spot that exists but is occupied gets a refusal of its own instead of a
  // mismatch.
  const taken = takenSpots(world, session)
  if (chosen.some(id => taken.includes(id))) throw refuse(400, 'This spot has just been taken')
}

/** The session, and with a whole series all the later ones of the same name and hour that have room. */
const sessionsToBook = (world: World, first: StoredSession, { isWholeSeries }: SessionOrder) =>
  isWholeSeries
    ? world.sessions.filter(
        session =>
          session.id === first.id ||
          (session.hostId === first.hostId &&
            session.name === first.name &&
            session.isOnline === first.isOnline &&
            session.startsAt > first.startsAt &&
            !session.isCancelled &&
            !isFull(world, session)),
      )
    : [first]

const guestsOf = ({ tickets }: SessionOrder) => tickets.filter(ticket => ticket.isAdditionalTicket).length

/**
 * Ends the member's wait for the first session, accepts the offer if the order names one, then
 * stores one booking for each session of the order.
 */
const addBookings = (world: World, order: SessionOrder, charges: Charge[]): Booking[] => {
  const first = findSession(world, order.sessionId)
  const waiting = findWaitlistEntry(world, first, order.accountId)
  if (waiting) leaveWaitlist(world, waiting.id)
  const offer = world.offers.find(({ id }) => id === order.offerId)
  if (offer) offer.status = OfferStatus.ACCEPTED
  // The list of sessions is complete before the first booking is pushed, so this order's own
  // bookings don't influence which sessions count as full.
  return sessionsToBook(world, first, order).map(session => {
    // Only the first session carries the charges. Cancelling a later one of the series therefore
    // gives nothing back, and the same credits can't be returned twice.
    const booking: Booking = {
      id: world.newId(),
      sessionId: session.id,
      accountId: order.accountId,
      isForGuestsOnly: isForGuestsOnly(order),
      guests: guestsOf(order),
      spotIds: order.tickets.flatMap(({ roomSpotId }) => roomSpotId ?? []),
      charges: session === first ? charges : [],
      state: 'booked',
      review: null,
    }
    world.bookings.push(booking)
    return booking
  })
}

export const bookWithMoney = (
  world: World,
  order: SessionOrder,
  payment: Payment,
): PaymentResponse<Booking> => {
  checkBookable(world, findSession(world, order.sessionId), order)
  // No charges are stored here, so a cancellation in time has no credits to return.
  return pay(world, payment, () => addBookings(world, order, []))
}

export const bookWithMemberships = (
  world: World,
  order: SessionOrder,
  { price, boughtMembershipIds }: { price: number; boughtMembershipIds: number[] },
): PaymentResponse<Booking> => {
  const session = findSession(world, order.sessionId)
  if (session.rules.disableMemberships) throw new Mismatch('This session takes no memberships')
  checkBookable(world, session, order)
  // Comes after the checks, so that a refused order never reaches the wallet. Credits grow with
  // the tickets: 2 credits for 3 people make 6. The payment that follows has the price 0, as the
  // wallet has already covered the booking.
  const charges = payFromWallet(
    world,
    {
      hostId: session.hostId,
      accountId: order.accountId,
      kind: 'session',
      price,
      credits: session.credits * order.tickets.length,
      date: session.startsAt,
      guests: guestsOf(order),
    },
    boughtMembershipIds,
  )
  return pay(world, { hostId: session.hostId, price: 0 }, () => addBookings(world, order, charges))
}

export const joinWaitlist = (world: World, order: SessionOrder): PaymentResponse<WaitlistEntry> => {
  const session = findSession(world, order.sessionId)
  if (isClosed(world, session)) throw refuse(400, 'Booking is closed')
  // The reverse of the test in `checkBookable`: an order that could be booked may not wait. A full
  // tier is reason enough to wait, even if the session itself has room.
  if (!isFull(world, session, order.tickets.length) && !isTierFull(session, order.tierId)) {
    throw refuse(400, 'There are free places: book one of them')
  }
  if (findWaitlistEntry(world, session, order.accountId)) throw refuse(400, 'You are already on the waitlist')
  if (isWaitlistFull(world, session)) throw refuse(400, 'The waitlist is full')
  const entry = { id: world.newId(), sessionId: session.id, accountId: order.accountId }
  return pay(world, { hostId: session.hostId, price: 0 }, () => {
    world.waitlist.push(entry)
    return [entry]
  })
}

export const leaveWaitlist = (world: World, id: number) => {
  const index = world.waitlist.findIndex(entry => entry.id === id)
  // Without this check an index of -1 would make `splice` remove the last entry, which belongs to
  // somebody else.
  if (index < 0) throw refuse(404, 'Waitlist entry not found')
  world.waitlist.splice(index, 1)
}

export const findBookingById = (world: World, id: number) =>
  found(
    world.bookings.find(booking => booking.id === id),
    'Booking',
  )

export const isLateCancellation = (world: World, booking: Booking) => {
  const session = findSession(world, booking.sessionId)
  // With 12 free hours, 12 hours left is still in time and 11.5 is late. After the start the
  // number is negative.
  const hoursLeft = (session.startsAt.getTime() - world.now().getTime()) / HOUR
  return hoursLeft < rulesOf(world, session.hostId).freeCancellationHours
}

/** In time, the member gets the credits back. */
export const cancelBooking = (world: World, booking: Booking) => {
  // Keeps a second cancellation from returning the credits again.
  if (booking.state !== 'booked') throw refuse(400, 'This booking is already cancelled')
  const isLate = isLateCancellation(world, booking)
  // Either state takes the booking out of the counts in bookings.ts, so a late cancellation frees
  // the place and the spot too.
  booking.state = isLate ? 'cancelled-late' : 'cancelled'
  if (!isLate) giveBack(world, booking.charges, 'session')
}
