import type { Dayjs } from 'dayjs'

import '@/i18n/dates'

import { MONTH_DAY_FORMAT_LONG, MONTH_DAY_FORMAT_NO_ORDINALS, TIME_FORMAT } from '@/api/core/dateFormats'
import { SessionType } from '@/api/enumerations/wire'
import type { EventCardDateTimeProps } from '@/bookings/eventCard/eventCardProps'

import { getSessionDuration } from './duration'

type EventDates = {
  sessionType?: SessionType
  /** Both dates are shown on the clock that they carry. */
  startsAtDate: Dayjs
  endsAtDate: Dayjs
  /** In minutes. */
  duration?: number | null
  /** 0 is Sunday. */
  daysOfWeek?: number[]
  /** For lists that show a single day. */
  hideDate?: boolean
}

export const getEventCardDateTimeProps = ({
  sessionType,
  startsAtDate,
  endsAtDate,
  duration,
  daysOfWeek,
  hideDate,
}: EventDates): EventCardDateTimeProps => {
  if (sessionType === SessionType.RETREAT || sessionType === SessionType.SEMESTER) {
    return {
      hasFixedLayout: true,
      line1: startsAtDate.format(MONTH_DAY_FORMAT_NO_ORDINALS),
      line2: endsAtDate.format(MONTH_DAY_FORMAT_NO_ORDINALS),
      showIntervalLine: true,
      // A retreat has none: seven grey letters would say nothing.
      daysOfWeek: daysOfWeek?.length ? daysOfWeek : undefined,
    }
  }

  const startTime = startsAtDate.format(TIME_FORMAT)
  const length = getSessionDuration({ sessionType, startsAt: startsAtDate, endsAt: endsAtDate, duration })
  if (hideDate) return { hasFixedLayout: true, line1: startTime, line2: length }

  const day = startsAtDate.format(MONTH_DAY_FORMAT_LONG)
  return { hasFixedLayout: false, items: length ? [day, startTime, length] : [day, startTime] }
}
