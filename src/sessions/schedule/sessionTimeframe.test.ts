/*
 * Checks which instants getSessionWindow asks for by day, by month, from a month on and without a
 * date. The dates are written in Honolulu time, the default zone here, and expected in UTC, ten
 * hours ahead.
 */
import dayjs from 'dayjs'

import { SessionType } from '@/api/enumerations/wire'
import '@/i18n/dates'

import { getSessionWindow, type SessionTimeframe } from './sessionTimeframe'

const HONOLULU = 'Pacific/Honolulu'
const inHonolulu = (clock: string) => dayjs.tz(clock, HONOLULU)
const now = inHonolulu('2026-03-08 10:15:30')

const frame = (date: string | null, options: Partial<SessionTimeframe> = {}): SessionTimeframe => ({
  date: date ? inHonolulu(date) : null,
  chosenAt: now,
  ...options,
})
const COURSE = SessionType.COURSE

/**
 * The opening moment is 10:15:30. Its hour and minute are replaced but its 30 seconds stay in both
 * ends, and currentTime is there because the day is that of now.
 */
const today = {
  dateFrom: '2026-03-08T10:00:30.000Z',
  dateTo: '2026-03-09T09:59:30.000Z',
  currentTime: '2026-03-08T20:15:30.000Z',
}
/**
 * On 8 March 2026 New York goes from UTC-5 to UTC-4, so the day begins at 05:00Z and its last
 * minute at 03:59Z, 23 hours in all.
 */
const NEW_YORK = 'America/New_York'

it.each([
  ['the day of opening', frame('2026-03-08 10:15:30'), null, HONOLULU, today],
  [
    'another day',
    frame('2026-03-10 00:00'),
    null,
    HONOLULU,
    { dateFrom: '2026-03-10T10:00:00.000Z', dateTo: '2026-03-11T09:59:00.000Z' },
  ],
  [
    'a day by the clocks of the host, which change in its first hours',
    frame('2026-03-08 00:00'),
    null,
    NEW_YORK,
    { ...today, dateFrom: '2026-03-08T05:00:00.000Z', dateTo: '2026-03-09T03:59:00.000Z' },
  ],
  [
    'a month',
    frame('2026-04-08 10:15'),
    COURSE,
    HONOLULU,
    { dateFrom: '2026-04-01T10:00:00.000Z', dateTo: '2026-05-01T09:59:59.999Z' },
  ],
  [
    'all from a month on',
    frame('2028-04-08 10:15', { includeStartsAfterTimeframe: true }),
    COURSE,
    HONOLULU,
    { dateFrom: '2028-04-01T10:00:00.000Z' },
  ],
  ['all that is to come', frame(null), COURSE, NEW_YORK, { dateFrom: '2026-03-07T20:15:30.000Z' }],
])('asks for %s', (_, timeframe, specialSessionType, timezone, expected) => {
  const window = getSessionWindow({
    timeframe,
    specialSessionType,
    timezone,
    defaultTimezone: HONOLULU,
    now,
  })

  expect(window).toEqual(expected)
})
