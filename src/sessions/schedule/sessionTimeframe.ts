import dayjs, { type Dayjs } from 'dayjs'

import { API_DATE_FORMAT } from '@/api/core/dateFormats'
import type { SpecialSessionType } from '@/sessions/filter/filterParams'

/** The days of which a page of the schedule shows the sessions. */
export type SessionTimeframe = {
  /** Any moment of the day, or of the month; null stands for all that is to come. */
  date: Dayjs | null
  /** Everything from the date's month on. */
  includeStartsAfterTimeframe?: boolean
  chosenAt: Dayjs
}

/** Two dates with the same key lie in the same month. */
export const getMonthTimeframeKey = (date: Dayjs) => `${date.year()}-${date.month()}`

/** Names the timeframe in the cache: the same day is the same list, whenever it was chosen. */
export const getTimeframeKey = (
  { date, includeStartsAfterTimeframe }: SessionTimeframe,
  specialSessionType: SpecialSessionType,
) => {
  if (!date) return 'all'
  if (!specialSessionType) return date.format(API_DATE_FORMAT)
  return `${includeStartsAfterTimeframe ? 'from ' : ''}${getMonthTimeframeKey(date)}`
}

const CLOCK_FORMAT = 'YYYY-MM-DDTHH:mm:ss.SSS'

type WindowInput = {
  timeframe: SessionTimeframe
  specialSessionType: SpecialSessionType
  /** The zone in which the host's times are shown. */
  timezone: string
  defaultTimezone: string
  now: Dayjs
}

type SessionWindow = { dateFrom: string; dateTo?: string; currentTime?: string }

/** What a page asks the server for. A day or month begins and ends by the clocks of the zone shown. */
export const getSessionWindow = ({
  timeframe: { date, includeStartsAfterTimeframe, chosenAt },
  specialSessionType,
  timezone,
  defaultTimezone,
  now,
}: WindowInput): SessionWindow => {
  if (!date) return { dateFrom: chosenAt.subtract(1, 'day').toISOString() }

  // Taken anew from its text: the library's own way to keep the clock errs on days when a zone changes it.
  const toInstant = (clock: Dayjs) =>
    (timezone === defaultTimezone ? clock : dayjs.tz(clock.format(CLOCK_FORMAT), timezone)).toISOString()
  if (specialSessionType) {
    return {
      dateFrom: toInstant(date.startOf('month')),
      ...(!includeStartsAfterTimeframe && { dateTo: toInstant(date.endOf('month')) }),
    }
  }
  return {
    dateFrom: toInstant(date.hour(0).minute(0)),
    dateTo: toInstant(date.hour(23).minute(59)),
    ...(date.isSame(now, 'day') && { currentTime: now.toISOString() }),
  }
}
