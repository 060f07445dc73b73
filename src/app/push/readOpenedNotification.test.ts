/*
 * Pins down how an opened notification, with its tapped action and typed text, turns into a wish,
 * and which payload fields may reach an error report. One table drives the first part: a row holds
 * a name, the opened notification and the wish it must give, so a further edge case is one more
 * row.
 */
import { readOpenedNotification, toReportedFields } from './readOpenedNotification'

const message = { category: 'INBOX_NEW_MESSAGE', hostId: '3' }
const offer = {
  category: 'SPOTFILLER_OFFER',
  hostId: '3',
  spotfillerBookingAttemptId: '41',
  sessionId: '77',
  memberId: '101',
}
const reply = 'INBOX_NEW_MESSAGE_REPLY'

// `toEqual` ignores undefined properties, so the review row checks that no second booking is
// named, not that its key is there. In the offer row, 'soon' parses to NaN, and one bad id spoils
// the whole offer.
it.each([
  ['a tapped message opens the chat', { payload: message }, { kind: 'read-chat', hostId: 3 }],
  [
    'a reply is sent without its blanks',
    { payload: message, action: reply, text: ' See you \n' },
    { kind: 'reply', hostId: 3, message: 'See you' },
  ],
  ['a reply of blanks does nothing', { payload: message, action: reply, text: '  ' }, { kind: 'nothing' }],
  [
    'a review request names one of two bookings',
    { payload: { category: 'CUSTOMER_REVIEW_REQUEST', reservationId: '', sessionBookingId: '12' } },
    { kind: 'review', sessionBookingId: 12, appointmentReservationId: undefined },
  ],
  [
    'an offer leads to its session',
    { payload: offer },
    { kind: 'take-offer', hostId: 3, sessionId: 77, memberId: 101, spotfillerAttemptId: 41 },
  ],
  ['an offer without a session', { payload: { ...offer, sessionId: 'soon' } }, { kind: 'unreadable' }],
  ['a message of nobody', { payload: { category: 'INBOX_NEW_MESSAGE' } }, { kind: 'unreadable' }],
  ['news of another kind', { payload: { category: 'NEWS', hostId: '3' } }, { kind: 'nothing' }],
])('%s', (_, opened, wish) => expect(readOpenedNotification(opened)).toEqual(wish))

it('keeps the words of a notification out of error reports', () => {
  expect(toReportedFields({ ...message, title: 'Amara', body: 'About your injury' })).toEqual(message)
})
