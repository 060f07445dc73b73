/*
 * Tells whether a date lies before now; a missing one doesn't.
 */
import dayjs, { type ConfigType } from 'dayjs'

export const isDateInPast = ({ date }: { date?: ConfigType }) =>
  date !== undefined && date !== null && dayjs().isAfter(date)
