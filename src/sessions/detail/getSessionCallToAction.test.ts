/*
 * Checks the button of the session's page for the states of a session and the standings of a
 * member. Each row pairs a state with a standing and names the expected text and action. Text
 * without an action means a button that only informs; neither means no button at all.
 */
import { MemberEventStateType, SessionType } from '@/api/enumerations/wire'

import { getSessionCallToAction } from './getSessionCallToAction'

const { AVAILABLE, WAITLIST_AVAILABLE, BOOKED, FULL, CLOSED, CANCELED } = MemberEventStateType

/**
 * FITNESS has no booking text of its own, so this standing leads to the plain "Book now".
 */
const stranger = {
  sessionType: SessionType.FITNESS,
  isInPast: false,
  hasExistingReview: false,
  isBookedIntoSession: false,
  isBookedIntoWaitlist: false,
}
const booked = { ...stranger, isBookedIntoSession: true }
/**
 * Only a booking together with a past session allows a review; each of the two alone is tested
 * with CLOSED as well.
 */
const attended = { ...booked, isInPast: true }

// The same booked standing gives "Book again", "Canceled" or nothing, depending on the state,
// which is looked at first.
it.each([
  ['a free session', AVAILABLE, stranger, 'Book now', 'book'],
  ['a free course', AVAILABLE, { ...stranger, sessionType: SessionType.COURSE }, 'Book course', 'book'],
  ['another booking for the family', AVAILABLE, booked, 'Book again', 'book'],
  [
    'a booking beside a waitlist place',
    AVAILABLE,
    { ...stranger, isBookedIntoWaitlist: true },
    'Book again',
    'book',
  ],
  ['a full session with a waitlist', WAITLIST_AVAILABLE, stranger, 'Join waitlist', 'book'],
  ['a full session without one', FULL, stranger, 'Full', undefined],
  ['a booked session', BOOKED, booked, undefined, undefined],
  ['a session that was called off', CANCELED, booked, 'Canceled', undefined],
  ['a session that others attended', CLOSED, { ...stranger, isInPast: true }, 'Finished', undefined],
  ['a booked session that still runs', CLOSED, booked, undefined, undefined],
  ['an attended session', CLOSED, attended, 'Add review', 'review'],
  ['a reviewed session', CLOSED, { ...attended, hasExistingReview: true }, 'Edit review', 'review'],
])('%s', (_, state, standing, text, action) => {
  // The translator returns its key, so the expected texts are translation keys.
  const callToAction = getSessionCallToAction({ state, ...standing }, key => key)

  // The optional chaining turns a missing call to action into two undefined values, so one
  // comparison fits every row.
  expect([callToAction?.text, callToAction?.action]).toEqual([text, action])
})
