/*
 * Checks how time zones are named, with and without the city, and which names the runtime knows.
 * The first import is there for its side effects only.
 */
import '@/i18n/dates'

import { formatTimezone, isKnownTimezone } from './formatTimezone'

it.each([
  ['America/New_York', 'New York (GMT-5)', 'GMT-5'],
  ['Asia/Kolkata', 'Kolkata (GMT+5.5)', 'GMT+5.5'],
  ['America/Argentina/Buenos_Aires', 'Argentina (GMT-3)', 'GMT-3'],
  ['UTC', 'GMT+0', 'GMT+0'],
])('names the winter time of %s', (timezone, label, shortLabel) => {
  // Fixed, so that the offsets don't depend on the day of the run. Kolkata is 330 minutes ahead,
  // and 330 / 60 gives 5.5.
  const referenceDate = '2024-01-15T12:00:00Z'

  expect(formatTimezone({ timezone, referenceDate })).toBe(label)
  expect(formatTimezone({ timezone, referenceDate, short: true })).toBe(shortLabel)
})

it('follows summer time', () => {
  // In July Berlin is 120 minutes ahead of UTC, hence GMT+2.
  const summer = { timezone: 'Europe/Berlin', referenceDate: '2024-07-15T12:00:00Z' }

  expect(formatTimezone(summer)).toBe('Berlin (GMT+2)')
})

it.each([
  ['Europe/Berlin', true],
  ['Europe/Newtown', false],
])('whether %s is known: %s', (timezone, isKnown) => {
  expect(isKnownTimezone(timezone)).toBe(isKnown)
})
