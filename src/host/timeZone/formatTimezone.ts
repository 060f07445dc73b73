import dayjs, { type ConfigType } from 'dayjs'

/** An old phone may lack a zone that was renamed since. */
export const isKnownTimezone = (timezone: string) => {
  try {
    return Boolean(new Intl.DateTimeFormat('en', { timeZone: timezone }))
  } catch {
    return false
  }
}

/** Hours ahead of UTC, with a fraction in some countries. */
export const getUtcOffset = (timezone: string, referenceDate?: ConfigType) =>
  dayjs(referenceDate).tz(timezone).utcOffset() / 60

interface FormatTimezoneArgs {
  timezone: string
  /** Summer time changes the offset; now unless given. */
  referenceDate?: ConfigType
  /** Leaves the city out. */
  short?: boolean
}

/** "New York (GMT-5)". */
export const formatTimezone = ({ timezone, referenceDate, short = false }: FormatTimezoneArgs) => {
  const offset = getUtcOffset(timezone, referenceDate)
  const gmt = `GMT${offset < 0 ? '' : '+'}${offset}`
  const [, city] = timezone.split('/')
  return city && !short ? `${city.replace('_', ' ')} (${gmt})` : gmt
}
