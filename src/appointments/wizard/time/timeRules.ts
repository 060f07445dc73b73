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

type TimeTextInput = {
  startsAt: string
  minutes: number
  /** The zone in which the times are told. */
  timezone: string
  /** Of the device's calendar. */
  day: Date
}

/** In a far zone a time of the chosen day may fall on the day before or after: then its date is told too. */
export const getTimeTexts = ({ startsAt, minutes, timezone, day }: TimeTextInput) => {
  const start = dayjs(startsAt).tz(timezone)
  const end = start.add(minutes, 'minute')
  const isOtherDay = start.format('YYYY-MM-DD') !== dayjs(day).format('YYYY-MM-DD')
  return {
    time: `${start.format(TIME_FORMAT)} - ${end.format(TIME_FORMAT)}`,
    date: isOtherDay ? start.format(MONTH_DAY_FORMAT_LONG) : undefined,
  }
}
