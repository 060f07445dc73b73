/*
 * Renders the card for each kind of entry and looks at its button: first the label and whether it
 * is disabled, then what a press hands to the caller. The fixtures build on one another by
 * spreading, so a change to a base one reaches those derived from it.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'

import { MemberEventType, SessionType } from '@/api/enumerations/wire'
import type { AppointmentMemberEvent, SessionMemberEvent } from '@/api/records/memberEvents'
import '@/i18n/setUp'

import { MemberEventCard } from './MemberEventCard'

const HOUR = 3_600_000
/**
 * Counts from the real clock, because the card compares the start with the current time.
 */
const inHours = (hours: number) => new Date(Date.now() + hours * HOUR).toISOString()

const common = {
  startsAt: inHours(2),
  endsAt: inHours(3),
  durationMinutes: 60,
  imageUrl: null,
  host: { id: 7, profileImage: '' },
  members: [
    { id: 1, firstName: 'Robin', lastName: 'Hale', pictureUrl: null },
    { id: 2, firstName: 'Mila', lastName: 'Hale', pictureUrl: null },
  ],
  location: 'Quay',
  locationId: 4,
  customerReviews: [],
  placeInWaitlist: 3,
  showPlaceInWaitlist: true,
}
const session: SessionMemberEvent = {
  ...common,
  type: MemberEventType.SESSION,
  name: 'Yin',
  sessionType: SessionType.FITNESS,
  inPerson: true,
  teacher: { id: 5, firstName: 'Jonah', lastName: 'Reed' },
  sessionId: 9,
  sessionBookingId: 90,
  sessionBookingWaitlistId: null,
  roomSpotId: null,
  isLateCancelled: false,
}
const course = { ...session, sessionType: SessionType.COURSE }
/**
 * Keeps sessionBookingId 90 from the session beside its own 91, so the press test also shows that
 * the event's type picks the id.
 */
const waiting = { ...session, type: MemberEventType.SESSION_WAITLIST, sessionBookingWaitlistId: 91 }
const appointment: AppointmentMemberEvent = {
  ...common,
  type: MemberEventType.APPOINTMENT,
  name: 'Massage',
  teachers: [],
  appointmentReservationId: 92,
  appointmentWaitlistRequestId: null,
  isPaid: false,
  isDepositPaid: false,
}
const request = {
  ...appointment,
  type: MemberEventType.APPOINTMENT_WAITLIST,
  appointmentWaitlistRequestId: 93,
}
/**
 * Moves only the start: the entry began an hour ago and ends in three hours.
 */
const begun = { startsAt: inHours(-1) }

// The expected text is the label, followed by ", disabled" where the button must not react. The
// visit starts two hours from now and still reads "Finished", since the list it stands in decides
// that, not the clock.
it.each([
  ['a booking before it starts', 'Cancel', { event: session }],
  ['a booking that has started', 'Cancel, disabled', { event: { ...session, ...begun } }],
  ['a course that has started', 'Cancel', { event: { ...course, ...begun } }],
  ['an appointment that has started', 'Cancel, disabled', { event: { ...appointment, ...begun } }],
  ['a place on a waitlist, even late', 'Leave waitlist', { event: { ...waiting, ...begun } }],
  ['a visit', 'Finished, disabled', { event: session, isAttendedEventsOnly: true }],
  [
    'a late cancellation in the past',
    'Late canceled, disabled',
    { event: { ...session, isLateCancelled: true }, isAttendedEventsOnly: true },
  ],
])('%s offers "%s"', (_, expected, props) => {
  render(<MemberEventCard {...props} onCardPress={jest.fn()} />)
  // "Cancel, disabled" splits into a label and a state. Without a comma the state is undefined,
  // and the query below then asks for an enabled button.
  const [label = '', state] = expected.split(', ')

  expect(screen.getByRole('button', { name: label, disabled: state === 'disabled' })).toBeTruthy()
})

it.each([
  ['a booking', session, 'Cancel', { sessionBookingId: 90 }],
  ['a waitlist place', waiting, 'Leave waitlist', { sessionBookingWaitlistId: 91 }],
  ['an appointment', appointment, 'Cancel', { appointmentReservationId: 92 }],
  ['an appointment request', request, 'Leave waitlist', { appointmentWaitlistId: 93 }],
])('withdraws %s for any of its accounts by its own id', (_, event, label, id) => {
  const handlePress = jest.fn()
  render(<MemberEventCard event={event} onCardPress={jest.fn()} onButtonPress={handlePress} />)
  fireEvent.press(screen.getByRole('button', { name: label }))

  // One press covers both members, each paired with the same id of the entry.
  expect(handlePress).toHaveBeenCalledWith({
    hostId: 7,
    startsAt: event.startsAt,
    cancellableMembers: common.members.map(member => ({ member, ...id })),
  })
})
