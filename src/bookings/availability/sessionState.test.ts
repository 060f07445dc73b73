/*
 * Checks what a session is for one member, given the session's statuses, the entries of the
 * member's accounts and the flags for booking again. The flags come from
 * `getIsBookAgainActiveForSession`, so the two functions are tested as they work together. The
 * table runs just before the session's end, where a closed session can still show the member's own
 * entry. The two tests after it cover a host without a waitlist and the moment of the end itself.
 */
import { SessionStatus } from '@/api/enumerations/wire'
import type { SessionMemberStatus } from '@/api/records/sessions'

import { getIsBookAgainActiveForSession, getSessionStanding } from './sessionState'

const { SESSION_BOOKED, SESSION_CANCELLED, SESSION_CLOSED, SESSION_FULL, WAITLIST_BOOKED, WAITLIST_FULL } =
  SessionStatus

const ROBIN = 1
const MILA = 2
const END = '2026-03-01T10:00:00Z'

/**
 * Only the member's id and the status count for the standing; the other fields complete the type.
 */
const standingOf = (id: number, sessionStatus: SessionStatus): SessionMemberStatus => ({
  member: { id, firstName: '', lastName: '', pictureUrl: null },
  sessionId: 9,
  sessionStatus,
  sessionBookingId: null,
  sessionBookingWaitlistId: null,
  roomSpotId: null,
  placeInWaitlist: null,
})
const robinBooked = [standingOf(ROBIN, SESSION_BOOKED)]
const robinWaits = [standingOf(ROBIN, WAITLIST_BOOKED)]
const milaBooked = [standingOf(MILA, SESSION_BOOKED)]

/**
 * These choices give the three possible answers: no second booking, one on a free place or the
 * waitlist for children, and one on a free place only for guests.
 */
const nothing = { isChildSelectorActive: false, hasActiveGuestPassMemberships: false }
const childrenChosen = { ...nothing, isChildSelectorActive: true }
const guestPasses = { ...nothing, hasActiveGuestPassMemberships: true }

// In the booked case that takes no more bookings, guest passes would allow another one. The
// session closed early, though, so Robin's entry is looked up all the same, `SESSION_CLOSED` is
// dropped and `SESSION_BOOKED` decides.
it.each([
  ['a free session', [], [], nothing, 'available'],
  ['a full one', [SESSION_FULL], [], nothing, 'waitlist-available'],
  ['one whose waitlist is full too', [WAITLIST_FULL, SESSION_FULL], [], nothing, 'full'],
  ['one that is over and was full', [SESSION_FULL, SESSION_CLOSED], [], nothing, 'closed'],
  ['a booked one that takes no more bookings', [SESSION_CLOSED], robinBooked, guestPasses, 'booked'],
  ['a booked one that was called off', [SESSION_CANCELLED], robinBooked, nothing, 'canceled'],
  ['the last place, booked by the member', [SESSION_FULL], robinBooked, nothing, 'booked'],
  ['a place on the waitlist', [SESSION_FULL], robinWaits, nothing, 'waitlist-booked'],
  ["a child's booking without a choice of children", [], milaBooked, nothing, 'available'],
  ['a booking while children are chosen', [], robinBooked, childrenChosen, 'available again'],
  ['a booking with guest passes left', [], robinBooked, guestPasses, 'available again'],
  [
    'the waitlist, where guest passes count for nothing',
    [SESSION_FULL],
    robinWaits,
    guestPasses,
    'waitlist-booked',
  ],
])('%s', (_, sessionStatus, sessionMemberStatuses, choices, expected) => {
  const { state, isAlreadyBooked } = getSessionStanding(
    {
      session: { sessionStatus, sessionMemberStatuses, allowWaitlist: true, endsAt: END },
      memberId: ROBIN,
      bookAgain: getIsBookAgainActiveForSession(choices),
    },
    Date.parse(END) - 1,
  )

  // Folds both results into one text, so a row that expects plain "available" also proves that
  // `isAlreadyBooked` is false.
  expect(isAlreadyBooked ? `${state} again` : state).toBe(expected)
})

it('knows no waitlist where the host keeps none', () => {
  const session = {
    sessionStatus: [SESSION_FULL],
    sessionMemberStatuses: [],
    allowWaitlist: false,
    endsAt: END,
  }
  const bookAgain = getIsBookAgainActiveForSession(nothing)

  // The time 0 has no influence here: it is compared with the end only when the statuses include
  // `SESSION_CLOSED`.
  expect(getSessionStanding({ session, memberId: ROBIN, bookAgain }, 0).state).toBe('full')
})

it('is finished at its end, also for those who were there', () => {
  const session = {
    sessionStatus: [SESSION_CLOSED],
    sessionMemberStatuses: robinBooked,
    allowWaitlist: true,
    endsAt: END,
  }
  const bookAgain = getIsBookAgainActiveForSession(nothing)

  // At the end itself `now < end` is false, so `SESSION_CLOSED` stays in the list. Robin's booking
  // is still added to it, but closed ranks before booked.
  expect(getSessionStanding({ session, memberId: ROBIN, bookAgain }, Date.parse(END)).state).toBe('closed')
})
