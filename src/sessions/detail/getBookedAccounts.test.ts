import { SessionStatus } from '@/api/enumerations/wire'
import type { SessionMemberStatus } from '@/api/records/sessions'

import { getBookedAccounts, getCancellableAccounts } from './getBookedAccounts'

const IN_PERSON = 20
const ONLINE = 21
const hybrid = { id: IN_PERSON, inPerson: true, onlineSessionId: ONLINE }

const robin = { id: 1, firstName: 'Robin', lastName: 'Hale', pictureUrl: null }
const mila = { ...robin, id: 2, firstName: 'Mila' }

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

it('offers each booking and each waitlist place of the family once', () => {
  const accounts = getBookedAccounts({ session, sessionId: IN_PERSON })

  expect(getCancellableAccounts(accounts)).toEqual([
    { member: robin, sessionBookingWaitlistId: 91 },
    { member: robin, sessionBookingId: 90, isOnline: false },
    { member: mila, sessionBookingId: 92, isOnline: true },
  ])
})

it.each([
  ['alone', 92, [robin.id, mila.id], [92]],
  ['alone too when the record tells nothing of its account', 93, [robin.id], [93]],
  ['no longer once the record is without it', 93, [robin.id, mila.id], [90, 92]],
])('shows the booking from which it was opened %s', (_, sessionBookingId, toldMemberIds, shown) => {
  const { bookedForMembers } = getBookedAccounts({
    session,
    sessionId: ONLINE,
    openedBooking: { member: mila, sessionBookingId },
    toldMemberIds,
  })

  expect(bookedForMembers.map(account => account.sessionBookingId)).toEqual(shown)
})
