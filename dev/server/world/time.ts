import dayjs from 'dayjs'
import timezone from 'dayjs/plugin/timezone'
import utc from 'dayjs/plugin/utc'

dayjs.extend(utc)
dayjs.extend(timezone)

export const MINUTE = 60_000
export const HOUR = 60 * MINUTE
export const DAY = 24 * HOUR

const calendars = new Map<string, Intl.DateTimeFormat>()

/** Swedish dates read as YYYY-MM-DD. A formatter is slow to make, so each zone keeps its own. */
const todayIn = (now: Date, timeZone: string) => {
  const calendar = calendars.get(timeZone) ?? new Intl.DateTimeFormat('sv-SE', { timeZone })
  calendars.set(timeZone, calendar)
  return calendar.format(now)
}

/** The date so many days from today, as the calendar at a place shows it. */
export const dateIn = (now: Date, days: number, timeZone: string) =>
  dayjs.utc(todayIn(now, timeZone)).add(days, 'day').format('YYYY-MM-DD')

/** A wall-clock time so many days from today, at a place. */
export const at = (now: Date, days: number, clock: string, timeZone: string) =>
  dayjs.tz(`${dateIn(now, days, timeZone)} ${clock}`, timeZone).toDate()

/** 0 is Sunday. */
export const weekdayIn = (date: Date, timeZone: string) => dayjs.utc(todayIn(date, timeZone)).day()

export const after = (date: Date, milliseconds: number) => new Date(date.getTime() + milliseconds)

export const iso = (date: Date) => date.toISOString()
