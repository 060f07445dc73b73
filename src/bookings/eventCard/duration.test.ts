/*
 * Checks the wording of durations at the points where it changes. The translations have to be set
 * up by the import, since the functions call t themselves.
 */
import dayjs from 'dayjs'

import '@/i18n/setUp'

import { formatHourOrMinutes, getMultiDaySessionDuration } from './duration'

// Minutes are rounded before they are split: 59.6 becomes 60 and reads "1 hour", not "60 mins".
it.each([
  [undefined, undefined],
  [0, undefined],
  [45, '45 mins'],
  [59.6, '1 hour'],
  [61, '1 h 1 mins'],
  [90, '1 h 30 mins'],
  [119.6, '2 hours'],
])('%s minutes read "%s"', (minutes, text) => {
  expect(formatHourOrMinutes(minutes)).toBe(text)
})

/**
 * Reads the clock time as Rome's, which puts the autumn change of the clock inside one case below.
 */
const inRome = (clock: string) => dayjs.tz(clock, 'Europe/Rome')

// 22 days are about 3.14 weeks, rounded up to 4; 21 days are exactly 3 and stay in days.
it.each([
  ['one morning', '2026-03-01 09:00', '2026-03-01 11:00', '1 day'],
  ['three full weeks', '2026-03-01 00:00', '2026-03-21 23:59', '21 days'],
  ['a day more than three weeks', '2026-03-01 00:00', '2026-03-22 23:59', '4 weeks'],
  ['three weeks in which the clocks go back', '2026-10-12 00:00', '2026-11-01 23:59', '21 days'],
  ['an end long before the start', '2026-03-05 00:00', '2026-03-01 00:00', '0 days'],
])('%s', (_, start, end, text) => {
  expect(getMultiDaySessionDuration({ startsAt: inRome(start), endsAt: inRome(end) })).toBe(text)
})
