/*
 * Checks which days and counts can end a series, and what is sent for a complete draft.
 */
import dayjs from 'dayjs'

import { AppointmentGroupEndModes } from '@/api/enumerations/wire'

import { findSeriesFault, isPossibleSeriesEnd, type SeriesDraft, toSeriesSettings } from './seriesDraft'

const firstDay = dayjs('2026-03-20')
/**
 * Weekly from 20 March, the fourth time is 3 * 7 = 21 days later, on 10 April.
 */
const fourTimes = { firstDay, mostOccurrences: 4 }

// The clocks change within the series.
it.each([
  ['the first day', '2026-03-20', false],
  ['a week later', '2026-03-27', true],
  ['a day between', '2026-03-28', false],
  ['the fourth time', '2026-04-10', true],
  ['the fifth time', '2026-04-17', false],
])('a weekly series of four ends on %s', (_, day, isPossible) =>
  expect(isPossibleSeriesEnd(dayjs(day), fourTimes, 7)).toBe(isPossible),
)

const draft = (occurrences: string): SeriesDraft => ({
  intervalInDays: 7,
  mode: AppointmentGroupEndModes.AFTER_MAX_OCURRENCES,
  occurrences,
})

// 'two' becomes NaN and is no number, while -1 is an integer other than 0 and so gets as far as
// the check for too few. 4 equals the limit and passes.
it.each([
  ['', 'missing'],
  ['0', 'missing'],
  ['two', 'no-number'],
  ['-1', 'too-few'],
  ['4', undefined],
  ['5', 'too-many'],
])('%j times of at most four: %s', (occurrences, fault) =>
  expect(findSeriesFault(draft(occurrences), fourTimes)).toBe(fault),
)

// The draft still holds a typed '2', which must not be sent, and its day has a time, which must be
// cut off.
it('sends the last day without the count of the other way to end', () => {
  const untilApril = {
    ...draft('2'),
    mode: AppointmentGroupEndModes.WITH_DATE,
    endsAt: dayjs('2026-04-03T09:00'),
  }
  expect(toSeriesSettings(untilApril, fourTimes)).toEqual({
    mode: 'with_date',
    intervalInDays: 7,
    endsAt: '2026-04-03',
  })
})
