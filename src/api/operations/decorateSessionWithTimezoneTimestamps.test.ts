/*
 * Checks that a session's start and end are shown on the clock of a given timezone while the
 * instants themselves stay the same.
 */
import { decorateSessionWithTimezoneTimestamps } from './decorateSessionWithTimezoneTimestamps'

const session = { id: 1, startsAt: '2024-03-30T23:30:00.000Z', endsAt: '2024-03-31T01:30:00.000Z' }

// In Berlin clocks jump from 02:00 to 03:00 that night, so two hours of session read as 00:30 to
// 03:30.
it.each([
  ['Asia/Tokyo', '2024-03-31 08:30', '2024-03-31 10:30'],
  ['America/New_York', '2024-03-30 19:30', '2024-03-30 21:30'],
  // Summer time starts while the session runs.
  ['Europe/Berlin', '2024-03-31 00:30', '2024-03-31 03:30'],
])('shows a session on the clock of %s', (timezone, start, end) => {
  const { startsAtInTimezoneDate, endsAtInTimezoneDate } = decorateSessionWithTimezoneTimestamps({
    session,
    timezone,
  })

  expect(startsAtInTimezoneDate.format('YYYY-MM-DD HH:mm')).toBe(start)
  expect(endsAtInTimezoneDate.format('YYYY-MM-DD HH:mm')).toBe(end)
  expect(startsAtInTimezoneDate.toISOString()).toBe(session.startsAt)
  expect(endsAtInTimezoneDate.toISOString()).toBe(session.endsAt)
})
