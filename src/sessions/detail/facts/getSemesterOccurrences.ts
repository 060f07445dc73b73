import dayjs, { type ConfigType } from 'dayjs'

import '@/i18n/dates'

import { API_DATE_FORMAT } from '@/api/core/dateFormats'
import type { SemesterOccurrence } from '@/api/records/sessions'

type OccurrencesInput = {
  occurrences: readonly SemesterOccurrence[]
  hostTimezone: string
  /** The zone in which the times are shown. */
  timezone: string
  now?: ConfigType
}

const getMinuteOfWeek = ({ dayOfWeek, hour, minute }: SemesterOccurrence) =>
  (dayOfWeek * 24 + hour) * 60 + minute

/** When the lessons of this week take place. Far from the host that can be another weekday. */
export const getSemesterOccurrences = ({ occurrences, hostTimezone, timezone, now }: OccurrencesInput) => {
  const today = dayjs(now).tz(hostTimezone)

  return [...occurrences]
    .sort((one, other) => getMinuteOfWeek(one) - getMinuteOfWeek(other))
    .map(({ id, dayOfWeek, hour, minute }) => {
      // Read as a clock at the host shows it: the clocks may change during the week.
      const clock = `${today.day(dayOfWeek).format(API_DATE_FORMAT)} ${hour}:${minute}`
      return { id, startsAt: dayjs.tz(clock, hostTimezone).tz(timezone) }
    })
}
