import type { Dayjs } from 'dayjs'
import { t } from 'i18next'

import { SessionType } from '@/api/enumerations/wire'
import { formatTimeRange } from '@/components/formatting/formatDateRange'

type SessionTimes = {
  type: SessionType
  startsAt: Dayjs
  endsAt: Dayjs
  durationMinutes?: number | null
}

const MINUTES_PER_DAY = 24 * 60

/** Nothing for what takes place at several times. */
export const getSessionTimeText = ({ type, startsAt, endsAt, durationMinutes }: SessionTimes) => {
  if (type === SessionType.COURSE || type === SessionType.SEMESTER) return undefined

  const times = formatTimeRange(startsAt, endsAt)
  // Nobody counts the minutes of a retreat.
  return durationMinutes && durationMinutes < MINUTES_PER_DAY
    ? `${times} • ${durationMinutes} ${t('min')}`
    : times
}
