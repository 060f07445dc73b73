/*
 * Counts finished bookings and decides when to ask for a store review. Both functions meet only in
 * storage: countBooking raises the number that askForReview later reads, so a booking counts
 * towards the question only once its update has been stored.
 */
import dayjs from 'dayjs'

import { analytics } from '@/platform/analytics/analytics'
import { storeReview } from '@/platform/store-review/storeReview'
import { storage } from '@/storage/storage'
import { StorageKey } from '@/storage/storageKeys'

/**
 * Two stored bookings are too few, the third is enough.
 */
const BOOKINGS_BEFORE_REVIEW = 3
const DAYS_BETWEEN_REVIEWS = 3

type ReviewHistory = { bookingsCount?: number; nextPossibleAt?: string }

/** Who has booked a few times knows the app, and isn't asked again soon. */
export const isTimeForReview = ({ bookingsCount = 0, nextPossibleAt }: ReviewHistory, now: Date) =>
  bookingsCount >= BOOKINGS_BEFORE_REVIEW && (!nextPossibleAt || new Date(nextPossibleAt) < now)

export const countBooking = () => {
  analytics.incrementMixpanelUserProperty('Bookings made', 1)
  return storage.update(StorageKey.BOOKINGS_MADE_COUNT, (count = 0) => count + 1)
}

export const askForReview = async (now: Date) => {
  const history = {
    bookingsCount: await storage.read(StorageKey.BOOKINGS_MADE_COUNT),
    nextPossibleAt: await storage.read(StorageKey.NEXT_POSSIBLE_APP_REVIEW_AT),
  }
  if (!isTimeForReview(history, now)) return

  // Written before the request, so a request that fails still holds off the next one for three
  // days.
  await storage.write(
    StorageKey.NEXT_POSSIBLE_APP_REVIEW_AT,
    dayjs(now).add(DAYS_BETWEEN_REVIEWS, 'day').toISOString(),
  )
  await storeReview.request()
}
