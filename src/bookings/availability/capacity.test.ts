/*
 * Checks the texts that `getEventCapacityLabel` gives for free places and for waitlists. The
 * builders decide the path through the code: an object with an `id` is read as one session, a
 * `pair` has none and is read as two halves. The i18n setup is imported for its effect alone, as
 * the expected labels are finished English with singular and plural forms.
 */
import { MemberEventStateType } from '@/api/enumerations/wire'
import type { SessionCapacity } from '@/api/records/sessions'
import '@/i18n/setUp'

import { getEventCapacityLabel } from './capacity'

const withPlaces = (capacity: number | null, numberOfBookings = 0) => ({ id: 1, capacity, numberOfBookings })
const pair = (inPersonSession: SessionCapacity, onlineSession: SessionCapacity) => ({
  inPersonSession,
  onlineSession,
})

// Null is expected both for a full session and for an unlimited one: 12 bookings on 10 places are
// held at 0, not shown as -2.
it.each([
  ['three free places', withPlaces(10, 7), '3 spots'],
  ['one that was sold as a ticket', { ...withPlaces(5), numberOfBookings: null, ticketsSold: 4 }, '1 spot'],
  ['more bookings than places', withPlaces(10, 12), null],
  ['no limit', withPlaces(null, 12), null],
  ['a hybrid class with places at both', pair(withPlaces(2), withPlaces(3)), '5 spots'],
  ['a hybrid class full in the room', pair(withPlaces(4, 4), withPlaces(5)), '5 online spots'],
  ['a hybrid class without a limit online', pair(withPlaces(2), withPlaces(null)), '2 spots'],
  ['a hybrid class without a limit in the room', pair(withPlaces(null), withPlaces(1)), '1 online spot'],
  ['a hybrid class without limits', pair(withPlaces(null), withPlaces(null)), null],
])('%s', (_, session, label) => {
  expect(getEventCapacityLabel({ state: MemberEventStateType.AVAILABLE, session })).toBe(label)
})

/**
 * In the hybrid case the halves are added up: 1 + 2 people waiting and 4 + 5 places give 3/9.
 */
const queue = (numberOfWaitlistBookings: number, waitlistCapacity: number | null) => ({
  id: 1,
  capacity: 1,
  numberOfWaitlistBookings,
  waitlistCapacity,
})

it.each([
  ['a limited waitlist', queue(3, 10), '3/10 on waitlist'],
  ['an unlimited waitlist', queue(3, null), '3 people on the waitlist'],
  ['both waitlists of a hybrid class', pair(queue(1, 4), queue(2, 5)), '3/9 on waitlist'],
])('%s', (_, session, label) => {
  expect(getEventCapacityLabel({ state: MemberEventStateType.WAITLIST_AVAILABLE, session })).toBe(label)
})
