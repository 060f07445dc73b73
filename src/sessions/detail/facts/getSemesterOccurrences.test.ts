/*
 * Checks how weekly lessons become moments in the viewer's zone. Each case gives a zone and a
 * moment inside the week, and compares the formatted starts as one ordered list, so sorting and
 * conversion are tested together.
 */
import { getSemesterOccurrences } from './getSemesterOccurrences'

const NEW_YORK = 'America/New_York'
const BERLIN = 'Europe/Berlin'

const monday = { id: 1, dayOfWeek: 1, hour: 7, minute: 0 }
const mondayEvening = { id: 2, dayOfWeek: 1, hour: 19, minute: 30 }
const friday = { id: 3, dayOfWeek: 5, hour: 22, minute: 0 }
const sunday = { id: 4, dayOfWeek: 0, hour: 9, minute: 0 }

// In May Berlin is six hours ahead, so Mon 19:30 becomes Tue 01:30. In the March case it is five,
// so Sun 09:00 becomes 14:00.
it.each([
  [
    'at the host, in the order of the week',
    NEW_YORK,
    '2024-05-15',
    ['Sun 09:00', 'Mon 07:00', 'Mon 19:30', 'Fri 22:00'],
  ],
  [
    'far away, where Friday night is Saturday',
    BERLIN,
    '2024-05-15',
    ['Sun 15:00', 'Mon 13:00', 'Tue 01:30', 'Sat 04:00'],
  ],
  // New York changed its clocks on Sunday the 10th, three weeks before Berlin.
  [
    'in a week that changes the clocks',
    BERLIN,
    '2024-03-10T05:00:00Z',
    ['Sun 14:00', 'Mon 12:00', 'Tue 00:30', 'Sat 03:00'],
  ],
])('lists the lessons %s', (_, timezone, now, lessons) => {
  // The input is out of order on purpose, and its two Monday lessons can only be sorted by their
  // time.
  const occurrences = getSemesterOccurrences({
    occurrences: [friday, mondayEvening, sunday, monday],
    hostTimezone: NEW_YORK,
    timezone,
    now,
  })

  expect(occurrences.map(({ startsAt }) => startsAt.format('ddd HH:mm'))).toEqual(lessons)
})
