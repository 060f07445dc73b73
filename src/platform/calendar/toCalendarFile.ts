/*
 * Writes a calendar event as iCalendar text, one property per line.
 */
import type { CalendarEvent } from './types'

/**
 * "2024-03-05T07:00:00.000Z" becomes "20240305T070000Z".
 */
const toTime = (date: string) => date.replace(/[-:]|\.\d+/g, '')

/**
 * Line breaks come last: done first, the backslash they bring in would be escaped again.
 */
const escapeText = (text: string) => text.replace(/[\\;,]/g, '\\$&').replace(/\r?\n/g, '\\n')

/** The event as an iCalendar file. */
export const toCalendarFile = ({ title, startDate, endDate, notes, location }: CalendarEvent) => {
  const now = new Date().toISOString()
  // Missing optional fields are undefined and drop out; the empty last entry stays and gives the
  // closing line break.
  return [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Plavern//Member app//EN',
    'BEGIN:VEVENT',
    `UID:${toTime(now)}-${toTime(startDate ?? '')}@plavern`,
    `DTSTAMP:${toTime(now)}`,
    // The format wants a start.
    `DTSTART:${toTime(startDate ?? endDate ?? now)}`,
    endDate && `DTEND:${toTime(endDate)}`,
    `SUMMARY:${escapeText(title)}`,
    `DESCRIPTION:${escapeText(notes)}`,
    location && `LOCATION:${escapeText(location)}`,
    'END:VEVENT',
    'END:VCALENDAR',
    '',
  ]
    .filter(line => line !== undefined)
    .join('\r\n')
}
