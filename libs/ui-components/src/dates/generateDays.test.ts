/*
 * Checks how many days and months are made and where they begin, then whether days still begin at
 * their first moment where the clock changes. The time zone cases switch the zone of the whole
 * process, so it is put back after each of them.
 */
import dayjs from 'dayjs'
import { runInThisContext } from 'vm'

import { generateDays, generateMonths } from './generateDays'

/** Jest gives tests a copy of the environment: only the real one moves the clock's zone. */
const setTimeZone = (zone: string | undefined) =>
  runInThisContext(zone ? `process.env.TZ = '${zone}'` : 'delete process.env.TZ')

/**
 * Read before any test changes it; undefined means the variable was not set and is deleted again.
 */
const ownTimeZone: string | undefined = runInThisContext('process.env.TZ')

const WEDNESDAY = '2025-03-12T15:30'
/**
 * Two weeks before, the reference week and two after: 35 days from 23 February.
 */
const both = { weekCount: 3, direction: 'both' } as const

it.each([
  ['the week of the reference day', {}, 7, '2025-03-09'],
  ['weeks on both sides', both, 35, '2025-02-23'],
  ['weeks after', { weekCount: 2, direction: 'forward' }, 14, '2025-03-09'],
  ['weeks before', { weekCount: 2, direction: 'backward' }, 14, '2025-03-02'],
  ['nothing after the week of the last day', { ...both, maxDate: '2025-03-13' }, 21, '2025-02-23'],
  ['nothing before the week of the first day', { ...both, minDate: '2025-03-08' }, 28, '2025-03-02'],
  [
    'a reference day before the first day: the first day counts',
    { ...both, minDate: '2025-04-02' },
    21,
    '2025-03-30',
  ],
  [
    'a reference day after the last day: the last day counts',
    { ...both, maxDate: '2025-02-05' },
    21,
    '2025-01-19',
  ],
] as const)('gives %s', (_, request, length, firstDay) => {
  // Rows name only the bounds they need; the defaults let both be read from any row.
  const { minDate, maxDate } = { minDate: undefined, maxDate: undefined, ...request }
  const days = generateDays({
    ...request,
    referenceDate: dayjs(WEDNESDAY),
    minDate: minDate && dayjs(minDate),
    maxDate: maxDate && dayjs(maxDate),
  })
  expect(days).toHaveLength(length)
  expect(dayjs(days[0]).format('YYYY-MM-DD')).toBe(firstDay)
})

describe('where the clock changes', () => {
  afterEach(() => setTimeZone(ownTimeZone))

  it.each([
    ['Europe/Rome', '2025-03-30'],
    ['Europe/Rome', '2025-10-26'],
    // Here the clock skips midnight itself.
    ['America/Santiago', '2025-09-07'],
  ])('every day in %s around %s begins at its first moment', (zone, changeDay) => {
    // The zone has to change before the first date is made, since local midnights depend on it.
    setTimeZone(zone)
    // The change day is a Sunday and the lower bound lies a week earlier, so there is one week
    // before, its own and two after: 28 days.
    const days = generateDays({
      ...both,
      referenceDate: dayjs(changeDay),
      minDate: dayjs(changeDay).subtract(1, 'week'),
    })
    // Noon exists on all these days, midnight doesn't. The expected days come from plain Date,
    // independent of dayjs.
    const first = new Date(`${changeDay}T12:00`)
    first.setDate(first.getDate() - 7)
    expect(days).toEqual(
      Array.from({ length: 28 }, (_, index) =>
        new Date(first.getFullYear(), first.getMonth(), first.getDate() + index).getTime(),
      ),
    )
  })
})

it.each([
  ['2025-03-01', undefined, 12],
  ['2025-03-01', '2025-03-31', 1],
  ['2025-03-01', '2026-03-15', 13],
])('offers the months from %s to %s', (start, end, length) => {
  expect(generateMonths(dayjs(start), end ? dayjs(end) : undefined)).toHaveLength(length)
})
