import { MemberEventStateType } from '@/api/enumerations/wire'
import type { Session, SessionCapacity } from '@/api/records/sessions'
import '@/i18n/setUp'

import { toSession } from '../../../dev/server/world/sessions/sessionRecords'
import { createWorld } from '../../../dev/server/world/world'
import { getEventCapacityLabel } from './capacity'

const world = createWorld()
const [planned] = world.sessions
if (!planned) throw new Error('The demo world has no session')

const session = toSession(world, planned, [])
const withPlaces = (capacity: number | null, numberOfBookings = 0): Session => ({
  ...session,
  capacity,
  numberOfBookings,
})
const pair = (inPersonSession: Session, onlineSession: Session) => ({
  ...session,
  id: undefined,
  inPersonSessionId: 1,
  onlineSessionId: 2,
  inPersonSession,
  onlineSession,
})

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

const queue = (numberOfWaitlistBookings: number, waitlistCapacity: number | null): SessionCapacity => ({
  capacity: 1,
  numberOfWaitlistBookings,
  waitlistCapacity,
})
const waiting = (numbers: SessionCapacity): Session => ({ ...session, ...numbers })

it.each([
  ['a limited waitlist', waiting(queue(3, 10)), '3/10 on waitlist'],
  ['an unlimited waitlist', waiting(queue(3, null)), '3 people on the waitlist'],
  ['both waitlists of a hybrid class', pair(waiting(queue(1, 4)), waiting(queue(2, 5))), '3/9 on waitlist'],
])('%s', (_, session, label) => {
  expect(getEventCapacityLabel({ state: MemberEventStateType.WAITLIST_AVAILABLE, session })).toBe(label)
})
