/*
 * Turns a session and the family's bookings on it into the input of a calendar entry. Two
 * questions decide the result: is anyone booked in person, and is anyone booked online? Name and
 * location follow the studio as soon as one account goes there, while the notes with the link and
 * password need only one online booking.
 */
import type { TFunction } from 'i18next'

import type { BasicSession } from '@/api/records/sessions'
import type { CalendarEventInput } from '@/bookings/calendar/toCalendarEvent'
import type { BookedAccount } from '@/sessions/detail/getBookedAccounts'

import { getStreamInfo } from './getStreamInfo'

type CalendarSession = Pick<
  BasicSession,
  'sessionName' | 'startsAt' | 'durationMinutes' | 'location' | 'onlineSession' | 'zoomLink' | 'password'
>

/** A booked session for the calendar: who takes part only online finds the stream there, not the address. */
export const toSessionCalendarEvent = (
  session: CalendarSession,
  bookings: readonly BookedAccount[],
  t: TFunction,
): CalendarEventInput => {
  // An account whose isOnlineSession is undefined counts as in person.
  const isBookedInPerson = bookings.some(({ isOnlineSession }) => !isOnlineSession)
  const isBookedOnline = bookings.some(({ isOnlineSession }) => isOnlineSession)
  const { zoomLink, password } = getStreamInfo(session)
  // With no bookings at all this is false, so the session keeps its own name.
  const isOnlineOnly = isBookedOnline && !isBookedInPerson

  // Null and empty locations become undefined. Someone booked in person never gets the link as the
  // location, even if the session has no address.
  return {
    name: (isOnlineOnly && session.onlineSession?.sessionName) || session.sessionName,
    startsAt: session.startsAt,
    durationInMinutes: session.durationMinutes,
    location: (isBookedInPerson ? session.location : zoomLink) || undefined,
    eventNotes:
      isBookedOnline && zoomLink && password
        ? `\n${t('Zoom link {{link}}', { link: zoomLink })}\n${t('Zoom link password {{password}}', { password })}\n`
        : undefined,
  }
}
