/*
 * Checks the pure rules of timeRules case by case: who is offered a time with and without the
 * waitlist, and how its span reads in a zone.
 */
import '@/i18n/setUp'

import { timeOf } from '../state/testRecords'
import { formatTimeSpan, getTimeTexts, isTimeOffered } from './timeRules'

it.each([
  ['free', {}, true, true],
  ['taken', { isTaken: true }, false, true],
  ['taken, without the chosen staff', { isTaken: true, isAvailableForSelectedStaffIds: false }, false, true],
  ['free, but not for the chosen staff', { isAvailableForSelectedStaffIds: false }, false, false],
  ['too soon', { isCutOff: true }, false, false],
])('a time that is %s', (_, fields, withoutWaitlist, withWaitlist) => {
  const time = timeOf('2026-03-10T10:00:00.000Z', fields)

  expect([isTimeOffered(time, false), isTimeOffered(time, true)]).toEqual([withoutWaitlist, withWaitlist])
})

// 22:30 UTC is 23:30 in Rome, 18:30 in New York and 9:30 of the next day in Sydney. Rome's span
// ends after midnight and still gets no date, because only the start is compared with the day.
it.each([
  ['Europe/Rome', { time: '11:30 PM - 12:30 AM', date: undefined }],
  ['America/New_York', { time: '6:30 PM - 7:30 PM', date: undefined }],
  ['Australia/Sydney', { time: '9:30 AM - 10:30 AM', date: 'Wed, 11 Mar' }],
])('tells a time of 10 March in %s', (timezone, texts) => {
  const day = new Date(2026, 2, 10)
  expect(getTimeTexts({ startsAt: '2026-03-10T22:30:00.000Z', minutes: 60, timezone, day })).toEqual(texts)
})

it('tells the end by the clock that counts by then', () => {
  const span = { minutes: 60, timezone: 'Europe/Rome' }

  // Rome's clocks skip from 2:00 to 3:00 that night, so an hour after 1:30 is 3:30.
  expect(formatTimeSpan({ ...span, startsAt: '2026-03-29T00:30:00.000Z' })).toBe('1:30 AM - 3:30 AM')
  // Here they go back from 3:00 to 2:00, so both ends read 2:30.
  expect(formatTimeSpan({ ...span, startsAt: '2026-10-25T00:30:00.000Z' })).toBe('2:30 AM - 2:30 AM')
})
