import type { CustomerReview } from '@/api/records/reviews'

import type { Charge } from '../memberships/credits'

export type Booking = {
  id: number
  sessionId: number
  /** The account that attends, or that only sends its guests. */
  accountId: number
  isForGuestsOnly?: boolean
  guests: number
  spotIds: number[]
  charges: Charge[]
  state: 'booked' | 'cancelled' | 'cancelled-late'
  review: CustomerReview | null
}

export type WaitlistEntry = { id: number; sessionId: number; accountId: number }
