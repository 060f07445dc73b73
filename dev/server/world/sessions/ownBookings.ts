/*
 * Gives the demo accounts their first bookings and one waitlist entry. Each row of `BOOKED` is
 * matched to a real session by host, name and distance in days, so the sessions must have been
 * created before. The function also changes those sessions: it lowers `othersBooked` where needed
 * to make room.
 */
import { CustomerReviewStatus } from '@/api/enumerations/wire'

import { HOST } from '../hosts'
import { ACCOUNT } from '../people'
import { DAY, after } from '../time'
import type { Booking, WaitlistEntry } from './storedBooking'
import type { StoredSession } from './storedSession'

type OwnBooking = {
  hostId: number
  name: string
  /** The first class of that name after so many days from now, or before when negative. */
  days: number
  /**
   * Left out, the booking belongs to `ACCOUNT.ROBIN`.
   */
  accountId?: number
  /**
   * Spread over the defaults of the booking, so a row can set its state, review, spots or charges.
   */
  extras?: Partial<Booking>
}

/** Paid by the subscription, which gets the visit back when the class is cancelled. */
const charges = [{ boughtMembershipId: 701, credits: 0, money: 0, uses: 1, guestPasses: 0 }]

/**
 * A row's position makes its booking id, so new rows belong at the end. The rows don't pass the
 * checks of bookSession.ts: a spot has to exist in its room, as 1103 does among 1101 to 1110.
 */
const BOOKED: OwnBooking[] = [
  { hostId: HOST.HARBOUR_YOGA, name: 'Sunrise Vinyasa', days: 1, extras: { charges } },
  { hostId: HOST.HARBOUR_YOGA, name: 'Reformer Pilates', days: 3, extras: { spotIds: [1103], charges } },
  { hostId: HOST.HARBOUR_YOGA, name: 'Lunchtime Flow', days: 5, extras: { charges } },
  { hostId: HOST.HARBOUR_YOGA, name: 'Sunrise Vinyasa', days: 8 },
  { hostId: HOST.IRONLINE, name: 'Night Ride', days: 2, extras: { spotIds: [2108] } },
  { hostId: HOST.IRONLINE, name: 'Barbell Basics', days: 6 },
  { hostId: HOST.KLANGWERK, name: 'Mini Music Makers', days: 2, accountId: ACCOUNT.MILA },
  { hostId: HOST.KLANGWERK, name: "Children's Choir", days: -30, accountId: ACCOUNT.THEO },
  {
    hostId: HOST.HARBOUR_YOGA,
    name: 'Sunrise Vinyasa',
    days: -4,
    extras: {
      review: { status: CustomerReviewStatus.COMPLETED, grade: 5, comment: 'The best start to a day.' },
    },
  },
  { hostId: HOST.HARBOUR_YOGA, name: 'Candlelit Yin', days: -6 },
  { hostId: HOST.HARBOUR_YOGA, name: 'Reformer Pilates', days: -9, extras: { state: 'cancelled-late' } },
  { hostId: HOST.HARBOUR_YOGA, name: 'Sunrise Vinyasa', days: -11 },
  { hostId: HOST.HARBOUR_YOGA, name: 'Lunchtime Flow', days: -16 },
  { hostId: HOST.HARBOUR_YOGA, name: 'Candlelit Yin', days: -21 },
  { hostId: HOST.IRONLINE, name: 'Night Ride', days: -5 },
  { hostId: HOST.IRONLINE, name: 'Engine', days: -8 },
  { hostId: HOST.IRONLINE, name: 'Barbell Basics', days: -14 },
]

/** The bookings that the demo member and the children have on the first day. */
export const createOwnBookings = (sessions: StoredSession[], now: Date) => {
  const bookings: Booking[] = []
  const waitlist: WaitlistEntry[] = []
  // Takes the first match in list order, which is the earliest because a plan's classes are
  // created day by day. With `days` 1 the class starts more than 24 hours from now.
  const findClass = ({ hostId, name, days }: OwnBooking) => {
    const day = after(now, days * DAY)
    return sessions.find(
      session =>
        session.hostId === hostId && session.name === name && session.startsAt > day && !session.isCancelled,
    )
  }
  // A full class of 10 goes down to 9 others, and the booking fills it again. Without a capacity
  // the limit is infinite and the number stays.
  BOOKED.forEach((own, index) => {
    const session = findClass(own)
    // A row without a matching class is skipped, which leaves a gap in the ids.
    if (!session) return
    // A place that is booked can't be free: one of the others makes room.
    session.othersBooked = Math.min(session.othersBooked, (session.capacity ?? Infinity) - 1)
    bookings.push({
      id: 801 + index,
      sessionId: session.id,
      accountId: own.accountId ?? ACCOUNT.ROBIN,
      guests: 0,
      spotIds: [],
      charges: [],
      state: 'booked',
      review: null,
      ...own.extras,
    })
  })
  // Looks for a class with people waiting and without any of the bookings above, so that nobody is
  // booked and waiting at once.
  const full = sessions.find(
    session =>
      session.hostId === HOST.HARBOUR_YOGA &&
      session.startsAt > after(now, DAY) &&
      session.othersWaiting > 0 &&
      !bookings.some(booking => booking.sessionId === session.id),
  )
  // If there is no such class, the waitlist starts empty.
  if (full) waitlist.push({ id: 851, sessionId: full.id, accountId: ACCOUNT.ROBIN })
  return { bookings, waitlist }
}
