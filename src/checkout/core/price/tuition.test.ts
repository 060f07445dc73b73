/*
 * Checks that a session with tuition 5 yields that id for one person paying by card, and undefined
 * as soon as credits, a guest or the waitlist comes in.
 */
import { PaymentType } from '@/api/enumerations/entities'
import { sessionOf } from '@/checkout/core/testing/entities'

import { getTuitionId, type TuitionInput } from './tuition'

const booking: TuitionInput = {
  entity: sessionOf({ tuitionId: 5 }),
  paymentType: PaymentType.CARD,
  derivedData: { isGuestOnlyCheckout: false, isWaitlistJoin: false, isFreeBooking: false },
  tickets: { additionalTicketCount: 0 },
}

// The spread is shallow, so a row that changes derivedData has to repeat its other flags.
it.each<[string, number | undefined, Partial<TuitionInput>]>([
  ['by card', 5, {}],
  ['by credits', undefined, { paymentType: PaymentType.MEMBERSHIP }],
  ['with a guest', undefined, { tickets: { additionalTicketCount: 1 } }],
  ['for the waitlist', undefined, { derivedData: { ...booking.derivedData, isWaitlistJoin: true } }],
])('a term booked %s belongs to tuition %s', (_, id, input) =>
  expect(getTuitionId({ ...booking, ...input })).toBe(id),
)
