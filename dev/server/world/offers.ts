/*
 * Picks one seeded session that still has room and turns it into a single offer for the demo
 * member.
 */
import { MobileV3MembersHostsSpotfillerAttemptDtoStatus as OfferStatus } from '@/api/enumerations/generated'

import { HOST } from './hosts'
import { ACCOUNT } from './people'
import type { Booking } from './sessions/storedBooking'
import type { StoredSession } from './sessions/storedSession'
import { HOUR, after } from './time'

/** A last-minute place in a session that the host offers one member. */
export type Offer = {
  id: number
  hostId: number
  memberId: number
  status: OfferStatus
  sessionId: number
  priceInCurrency: string
  priceInEventCredits: string
  discountValueInCurrency: string
}

export const createOffers = (sessions: StoredSession[], bookings: Booking[], now: Date): Offer[] => {
  // `find` takes the first match in the order of the sessions. At least two places must be free:
  // with a capacity of 10, at most 8 others may have booked. A session without a capacity gives -1
  // on the right and doesn't match. One that already has a booking is passed over.
  const session = sessions.find(
    ({ id, hostId, name, startsAt, othersBooked, capacity }) =>
      hostId === HOST.IRONLINE &&
      name === 'Night Ride' &&
      startsAt > after(now, 20 * HOUR) &&
      othersBooked < (capacity ?? 0) - 1 &&
      !bookings.some(({ sessionId }) => sessionId === id),
  )
  // Without a suitable session there is no offer, rather than one with a `sessionId` that leads
  // nowhere.
  if (!session) return []
  return [
    {
      id: 1,
      hostId: HOST.IRONLINE,
      memberId: ACCOUNT.ROBIN,
      status: OfferStatus.NOTIFIED,
      sessionId: session.id,
      priceInCurrency: '18.00',
      priceInEventCredits: '1',
      discountValueInCurrency: '8.00',
    },
  ]
}
