import dayjs from 'dayjs'

import { MONTH_DAY_FORMAT_LONG, TIME_FORMAT } from '@/api/core/dateFormats'
import type { AppointmentAvailableTime } from '@/api/records/appointments'

/** What isn't free shows where the member can wait for it, but never a free time of people who weren't chosen. */
export const isTimeOffered = (
  { isCutOff, isTaken, isAvailableForSelectedStaffIds }: AppointmentAvailableTime,
  isWaitlistOn: boolean,
) => {
  if (isCutOff) return false
  return isTaken ? isWaitlistOn : isAvailableForSelectedStaffIds
}

type TimeSpan = {
  startsAt: string
  minutes: number
  /** The zone in which the times are told. */
  timezone: string
}

/** The end is counted before it's told in the zone, whose clocks may change meanwhile. */
export const formatTimeSpan = ({ startsAt, minutes, timezone }: TimeSpan) =>
  [dayjs(startsAt), dayjs(startsAt).add(minutes, 'minute')]
    .map(time => time.tz(timezone).format(TIME_FORMAT))
    .join(' - ')

type TimeTextInput = TimeSpan & {
  /** Of the device's calendar. */
  day: Date
}

/** In a far zone a time of the chosen day may fall on the day before or after: then its date is told too. */
export const getTimeTexts = ({ day, ...span }: TimeTextInput) => {
  const start = dayjs(span.startsAt).tz(span.timezone)
  const isOtherDay = start.format('YYYY-MM-DD') !== dayjs(day).format('YYYY-MM-DD')
  return {
    time: formatTimeSpan(span),
    date: isOtherDay ? start.format(MONTH_DAY_FORMAT_LONG) : undefined,
  }
}
