import type { Dayjs } from 'dayjs'
import { t } from 'i18next'

import { SessionType } from '@/api/enumerations/wire'

const FEWEST_WEEKS = 4
const MINUTES_PER_HOUR = 60

/** How long something takes that runs over days: in days at first, from about three weeks on in weeks. */
export const getMultiDaySessionDuration = ({ startsAt, endsAt }: { startsAt: Dayjs; endsAt: Dayjs }) => {
  // Days end at 23:59. The date library leaves a change of the clock out of the difference.
  const weeks = Math.ceil(endsAt.add(1, 'minute').diff(startsAt, 'week', true))
  const days = Math.max(0, endsAt.diff(startsAt, 'day') + 1)

  return weeks >= FEWEST_WEEKS
    ? t('{{weeks}} weeks', { weeks, count: weeks })
    : t('{{days}} days', { days, count: days })
}

export const formatHourOrMinutes = (minutes?: number | null) => {
  if (!minutes) return undefined
  const total = Math.round(minutes)
  if (total < MINUTES_PER_HOUR) return `${total} ${t('mins')}`
  if (total === MINUTES_PER_HOUR) return t('1 hour')

  const hours = Math.floor(total / MINUTES_PER_HOUR)
  const rest = total % MINUTES_PER_HOUR
  return rest === 0
    ? `${hours} ${t('hours', { count: hours })}`
    : `${hours} ${t('h', { count: hours })} ${rest} ${t('mins')}`
}

type SessionDurationInput = {
  sessionType?: SessionType
  startsAt: Dayjs
  endsAt: Dayjs
  /** In minutes. */
  duration?: number | null
}

const MULTI_DAY_KINDS: readonly (SessionType | undefined)[] = [
  SessionType.COURSE,
  SessionType.SEMESTER,
  SessionType.RETREAT,
]

export const getSessionDuration = ({ sessionType, startsAt, endsAt, duration }: SessionDurationInput) =>
  MULTI_DAY_KINDS.includes(sessionType)
    ? getMultiDaySessionDuration({ startsAt, endsAt })
    : formatHourOrMinutes(duration)
