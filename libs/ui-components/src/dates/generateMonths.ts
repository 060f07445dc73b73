import type { Dayjs } from 'dayjs'

const MONTHS_WITHOUT_END = 12

/** The first days of consecutive months, beginning with the start date's. */
export const generateMonths = (startDate: Dayjs, endDate?: Dayjs) => {
  const length = endDate ? endDate.diff(startDate, 'month') + 1 : MONTHS_WITHOUT_END
  return Array.from({ length }, (_, index) => startDate.startOf('month').add(index, 'month').startOf('month'))
}
