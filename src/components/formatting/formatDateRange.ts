import type { Dayjs } from 'dayjs'

import { DATE_FORMAT, TIME_FORMAT } from '@/api/core/dateFormats'

/** One date for what starts and ends on the same day. Both dates are shown on the clock that they carry. */
export const formatDateRange = (startsAt: Dayjs, endsAt: Dayjs) =>
  [...new Set([startsAt.format(DATE_FORMAT), endsAt.format(DATE_FORMAT)])].join(' — ')

export const formatTimeRange = (startsAt: Dayjs, endsAt: Dayjs) =>
  `${startsAt.format(TIME_FORMAT)} — ${endsAt.format(TIME_FORMAT)}`
