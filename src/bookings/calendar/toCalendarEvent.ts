import dayjs, { type ConfigType } from 'dayjs'
import type { TFunction } from 'i18next'

import type { CalendarEvent } from '@/platform/calendar/types'

export type CalendarEventInput = {
  name: string
  startsAt?: ConfigType
  endsAt?: ConfigType
  /** Gives the end when there is none. */
  durationInMinutes?: number | null
  /** A place or the link of an online meeting. */
  location?: string
  eventNotes?: string
}

const LINE_START = '\n        '

const getDefaultNotes = ({ name, durationInMinutes }: CalendarEventInput, t: TFunction) => {
  const duration = durationInMinutes ? `${t('Duration:')} ${durationInMinutes} ${t('minutes')}` : ''
  return LINE_START + name + LINE_START + duration + LINE_START
}

const getEnd = ({ startsAt, endsAt, durationInMinutes }: CalendarEventInput) => {
  if (endsAt) return dayjs(endsAt)
  return startsAt && durationInMinutes ? dayjs(startsAt).add(durationInMinutes, 'minute') : undefined
}

/** A booking as the phone's calendar takes it. */
export const toCalendarEvent = (booking: CalendarEventInput, t: TFunction): CalendarEvent => ({
  title: booking.name,
  startDate: booking.startsAt ? dayjs(booking.startsAt).toISOString() : undefined,
  endDate: getEnd(booking)?.toISOString(),
  notes: booking.eventNotes || getDefaultNotes(booking, t),
  location: booking.location,
})
