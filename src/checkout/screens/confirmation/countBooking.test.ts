/*
 * Pins both limits of isTimeForReview: two bookings are too few and three suffice, and
 * nextPossibleAt must lie before now, as an equal time still refuses.
 */
import { isTimeForReview } from './countBooking'

const NOW = new Date('2026-03-05T12:00:00.000Z')

it.each([
  ['not at the second booking', { bookingsCount: 2 }, false],
  ['at the third', { bookingsCount: 3 }, true],
  ['not again within three days', { bookingsCount: 9, nextPossibleAt: '2026-03-05T12:00:00.000Z' }, false],
  ['again after them', { bookingsCount: 9, nextPossibleAt: '2026-03-05T11:59:59.999Z' }, true],
])('asks for a review %s', (_, history, isAsked) => {
  expect(isTimeForReview(history, NOW)).toBe(isAsked)
})
