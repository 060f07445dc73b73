/*
 * Checks who is listed as booked or waiting on a hybrid class, and what can be cancelled from
 * those lists. One session serves all cases: Robin has booking 90 and waitlist place 91 in person,
 * Mila has booking 92 online, and Theo and Noa have no entry.
 */
import { SessionStatus } from '@/api/enumerations/wire'
import type { SessionMemberStatus } from '@/api/records/sessions'

import { getBookedAccounts, getCancellableAccounts } from './getBookedAccounts'

const IN_PERSON = 20
const ONLINE = 21
const hybrid = { id: IN_PERSON, inPerson: true, onlineSessionId: ONLINE }

const robin = { id: 1, firstName: 'Robin', lastName: 'Hale', pictureUrl: null }
const mila = { ...robin, id: 2, firstName: 'Mila' }
const theo = { ...robin, id: 3, firstName: 'Theo' }
const noa = { ...robin, id: 4, firstName: 'Noa' }

/**
 * By default an entry is Robin's, in person and without any ids; a test names only what differs.
 */
const entry = (standing: Partial<SessionMemberStatus>): SessionMemberStatus => ({
  member: robin,
  sessionId: IN_PERSON,
  sessionStatus: SessionStatus.SESSION_BOOKED,
  sessionBookingId: null,
  sessionBookingWaitlistId: null,
  roomSpotId: null,
  placeInWaitlist: null,
  ...standing,
})

const session = {
  ...hybrid,
  sessionMemberStatuses: [
    entry({ sessionBookingId: 90, sessionBookingWaitlistId: 91 }),
    entry({ member: mila, sessionId: ONLINE, sessionBookingId: 92 }),
  ],
}

// Robin appears twice because his entry passes both filters, and his waitlist place comes first.
// Mila's entry carries the id of the online half, which makes her booking online.
it('offers each booking and each waitlist place of the family once', () => {
  const accounts = getBookedAccounts({ session, sessionId: IN_PERSON })

  expect(getCancellableAccounts(accounts)).toEqual([
    { member: robin, sessionBookingWaitlistId: 91 },
    { member: robin, sessionBookingId: 90, isOnline: false },
    { member: mila, sessionBookingId: 92, isOnline: true },
  ])
})

// Booking 93 is missing from the record in each case. Mila keeps it because her 92 shows that she
// still has a booking, and Noa because she isn't among the told members. Theo is told of and has
// none, so 93 counts as cancelled and the whole list returns.
it.each([
  ['alone', mila, 92, [92]],
  // The record tells one booking of each account.
  ['alone too when its account has another', mila, 93, [93]],
  ['alone too when the record tells nothing of its account', noa, 93, [93]],
  ['no longer once its account has none', theo, 93, [90, 92]],
])('shows the booking from which it was opened %s', (_, member, sessionBookingId, shown) => {
  const { bookedForMembers } = getBookedAccounts({
    session,
    sessionId: ONLINE,
    openedBooking: { member, sessionBookingId },
    toldMemberIds: [robin.id, mila.id, theo.id],
  })

  expect(bookedForMembers.map(account => account.sessionBookingId)).toEqual(shown)
})
