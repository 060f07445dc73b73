/*
 * Builds the entries of the month strip as plain data, told apart by their type, so that drawing
 * and choosing can switch on it.
 */
import type { Dayjs } from 'dayjs'

export const MonthSelectItemType = {
  YEAR_DIVIDER: 'YearDivider',
  MONTH: 'Month',
  ALL: 'All',
  MORE: 'More',
} as const

export type MonthSelectEntry =
  | { type: typeof MonthSelectItemType.ALL }
  | { type: typeof MonthSelectItemType.YEAR_DIVIDER; year: number }
  | { type: typeof MonthSelectItemType.MONTH; date: Dayjs }
  | { type: typeof MonthSelectItemType.MORE; startingDate: Dayjs }

type MonthRange = { startDate: Dayjs; monthCountToGenerate: number }

/** All, the months with a divider before each new year, and what comes after them. */
export const generateMonthSelectEntries = ({
  startDate,
  monthCountToGenerate,
}: MonthRange): MonthSelectEntry[] => {
  // Each month is counted from startDate, so a shortened day doesn't carry on: 31 December 2026
  // gives 28 February 2027 and then 31 March.
  const months = Array.from({ length: monthCountToGenerate }, (_, index) => startDate.add(index, 'month'))
  return [
    { type: MonthSelectItemType.ALL },
    ...months.flatMap((date, index): MonthSelectEntry[] => {
      const month = { type: MonthSelectItemType.MONTH, date }
      // month() counts from 0, so this is January. A strip that begins in January gets no divider
      // in front.
      const isNewYear = index > 0 && date.month() === 0
      return isNewYear ? [{ type: MonthSelectItemType.YEAR_DIVIDER, year: date.year() }, month] : [month]
    }),
    { type: MonthSelectItemType.MORE, startingDate: startDate.add(monthCountToGenerate, 'month') },
  ]
}
