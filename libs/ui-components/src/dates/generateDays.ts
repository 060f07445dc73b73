import dayjs, { type Dayjs } from 'dayjs'

interface DaysRequest {
  /** Any moment of the week to begin with. */
  referenceDate?: Dayjs | null
  minDate?: Dayjs
  maxDate?: Dayjs
  /** The reference week and as many more on each side as make up this number. */
  weekCount?: number
  direction?: 'forward' | 'backward' | 'both'
}

/** The device's day of a moment, whatever time zone the moment is expressed in. */
export const toLocalDay = (date: Dayjs) => dayjs(date.valueOf()).startOf('day')

/** Whole weeks of days, each as the milliseconds of its local midnight. */
export const generateDays = ({
  referenceDate,
  minDate,
  maxDate,
  weekCount = 1,
  direction = 'forward',
}: DaysRequest): number[] => {
  if (!referenceDate) return []

  const week = clampDay(toLocalDay(referenceDate), minDate, maxDate).startOf('week')
  const countWeeks = (bound: Dayjs | undefined) =>
    Math.min(weekCount - 1, bound ? getWeeksBetween(week, toLocalDay(bound).startOf('week')) : Infinity)
  const weeksBefore = direction === 'forward' ? 0 : countWeeks(minDate)
  const weeksAfter = direction === 'backward' ? 0 : countWeeks(maxDate)

  return Array.from({ length: 7 * (weeksBefore + 1 + weeksAfter) }, (_, index) =>
    // Where the clock skips midnight a day begins at one, and the next one at midnight again.
    week
      .add(index - 7 * weeksBefore, 'day')
      .startOf('day')
      .valueOf(),
  )
}

const clampDay = (day: Dayjs, minDate: Dayjs | undefined, maxDate: Dayjs | undefined) => {
  if (maxDate && day.isAfter(maxDate)) return toLocalDay(maxDate)
  if (minDate && day.isBefore(toLocalDay(minDate))) return toLocalDay(minDate)
  return day
}

const getWeeksBetween = (week: Dayjs, other: Dayjs) => Math.abs(Math.round(other.diff(week, 'week', true)))

const MONTHS_WITHOUT_END = 12

/** The first days of consecutive months, beginning with the start date's. */
export const generateMonths = (startDate: Dayjs, endDate?: Dayjs) => {
  const length = endDate ? endDate.diff(startDate, 'month') + 1 : MONTHS_WITHOUT_END
  return Array.from({ length }, (_, index) => startDate.startOf('month').add(index, 'month').startOf('month'))
}
