/*
 * Holds the form of a repeating appointment between typing and sending. Saved settings become a
 * draft, the draft is checked against the first day and the greatest count, and only a draft
 * without a fault becomes settings again. A series ends either after a count or on a date, and the
 * field of the other way is ignored.
 */
import dayjs, { type Dayjs } from 'dayjs'

import { API_DATE_FORMAT } from '@/api/core/dateFormats'
import { AppointmentGroupEndModes } from '@/api/enumerations/wire'
import type { RecurringAppointmentBookingSettings } from '@/api/records/appointmentBookings'

/** How an appointment repeats, as far as the member has said it. */
export type SeriesDraft = {
  intervalInDays: number
  mode: AppointmentGroupEndModes
  /** As typed. */
  occurrences: string
  endsAt?: Dayjs
}

/**
 * No count, null and 0 all mean that there is no limit.
 */
export type SeriesLimits = { firstDay: Dayjs; mostOccurrences?: number | null }

export const SERIES_INTERVALS = { DAY: 1, WEEK: 7, TWO_WEEKS: 14 } as const

export const FEWEST_OCCURRENCES = 1

/**
 * Without settings the draft is weekly and ends after a count not yet typed. Only the field that
 * belongs to the saved mode is filled.
 */
export const toSeriesDraft = (settings?: RecurringAppointmentBookingSettings): SeriesDraft => ({
  intervalInDays: settings?.intervalInDays ?? SERIES_INTERVALS.WEEK,
  mode: settings?.mode ?? AppointmentGroupEndModes.AFTER_MAX_OCURRENCES,
  occurrences:
    settings?.mode === AppointmentGroupEndModes.AFTER_MAX_OCURRENCES ? String(settings.maxOcurrences) : '',
  endsAt: settings?.mode === AppointmentGroupEndModes.WITH_DATE ? dayjs(settings.endsAt) : undefined,
})

/** Without a limit a series can go on for ever. */
export const getLastSeriesDay = ({ firstDay, mostOccurrences }: SeriesLimits, intervalInDays: number) =>
  mostOccurrences ? firstDay.add(intervalInDays * (mostOccurrences - 1), 'day') : undefined

/** A series ends on a day on which it takes place, later than its first one. */
export const isPossibleSeriesEnd = (day: Dayjs, limits: SeriesLimits, intervalInDays: number) => {
  // The time of day is dropped first, as diff counts whole days: 3 April at 09:00 is 14 days after
  // 20 March, and 14 % 7 is 0.
  const distance = day.startOf('day').diff(limits.firstDay, 'day')
  const lastDay = getLastSeriesDay(limits, intervalInDays)
  // The last day itself is allowed, because isAfter compares by day. A distance of 0 would be the
  // first day alone.
  return distance > 0 && distance % intervalInDays === 0 && !(lastDay && day.isAfter(lastDay, 'day'))
}

export type SeriesFault = 'missing' | 'no-number' | 'too-many' | 'too-few'

/** What keeps the draft from being a series. */
export const findSeriesFault = (draft: SeriesDraft, limits: SeriesLimits): SeriesFault | undefined => {
  if (draft.mode === AppointmentGroupEndModes.WITH_DATE) {
    const isPossible = draft.endsAt && isPossibleSeriesEnd(draft.endsAt, limits, draft.intervalInDays)
    // A day that doesn't fit the interval or the limit is reported just like one not chosen.
    return isPossible ? undefined : 'missing'
  }
  // A blank field becomes 0, and therefore counts as missing below.
  const occurrences = Number(draft.occurrences)
  // Has to come first: NaN fails every comparison after it and would pass as faultless.
  if (!Number.isInteger(occurrences)) return 'no-number'
  // Before the check for too few, which would otherwise claim 0 as well.
  if (occurrences === 0) return 'missing'
  if (limits.mostOccurrences && occurrences > limits.mostOccurrences) return 'too-many'
  return occurrences < FEWEST_OCCURRENCES ? 'too-few' : undefined
}

/** Nothing while the draft isn't complete. */
export const toSeriesSettings = (
  draft: SeriesDraft,
  limits: SeriesLimits,
): RecurringAppointmentBookingSettings | undefined => {
  if (findSeriesFault(draft, limits)) return undefined
  const { intervalInDays, endsAt } = draft
  if (draft.mode === AppointmentGroupEndModes.AFTER_MAX_OCURRENCES) {
    return { mode: draft.mode, intervalInDays, maxOcurrences: Number(draft.occurrences) }
  }
  // A missing day has already been turned away as a fault; the check remains for the type, which
  // still allows undefined.
  return endsAt && { mode: draft.mode, intervalInDays, endsAt: endsAt.format(API_DATE_FORMAT) }
}
