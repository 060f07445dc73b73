/*
 * Starts from an offer that stands and changes one thing per row, so each status can be traced to
 * that change. The discount derived from the same offer is checked along with it.
 */
import type { SpotfillerAttempt } from '@/api/records/spotfillerAttempts'

import { getDiscountFromOffer, getSpotfillerOfferState } from './offer'

const SESSION = 9
const attempt = {
  status: 'notified',
  sessionId: SESSION,
  priceInCurrency: '18.00',
  priceInEventCredits: '1',
  discountValueInCurrency: '8.00',
} as SpotfillerAttempt

/**
 * Unchanged, this input gives an active offer; every row is spread over it.
 */
const asked = { attemptId: 4, attempt, isAttemptFetching: false, sessionId: SESSION, isOfferOn: true }

it.each([
  ['none without an attempt', { attemptId: undefined }, 'none'],
  ['loading until the session is there', { sessionId: undefined }, 'loading'],
  ['loading while the attempt is', { isAttemptFetching: true }, 'loading'],
  ['gone when it could not be read', { attempt: undefined }, 'unavailable'],
  ['gone once somebody took it', { attempt: { ...attempt, status: 'accepted' as const } }, 'unavailable'],
  ['gone for another session', { sessionId: 8 }, 'unavailable'],
  ['on', {}, 'active'],
  ['off when the member wants none', { isOfferOn: false }, 'inactive'],
])('is %s', (_, input, status) => {
  const offer = getSpotfillerOfferState({ ...asked, ...input })
  expect(offer.offerStatus).toBe(status)
  // An offer that is switched off still has its price data, yet must take nothing off.
  expect(getDiscountFromOffer(offer)?.appliedDiscount).toBe(status === 'active' ? 8 : undefined)
})
