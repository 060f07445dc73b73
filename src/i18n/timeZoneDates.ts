const formatters = new Map<string, Intl.DateTimeFormat>()

const getFormatter = (timeZone: string) => {
  const known = formatters.get(timeZone)
  if (known) return known

  const formatter = new Intl.DateTimeFormat('en-us', {
    timeZone,
    year: 'numeric',
    month: '2-digit',
    day: '2-digit',
    hour: '2-digit',
    minute: '2-digit',
    second: '2-digit',
    hourCycle: 'h23',
  })
  formatters.set(timeZone, formatter)
  return formatter
}

/**
 * What clock and calendar show there: its text, "03/05/2024, 14:07:09", reads alike in every engine, but for
 * midnight, which may be 24.
 */
const readClock = (date: Date | number | undefined, timeZone: string) => {
  const [month = '', day = '', year = '', hour = '', minute = '', second = ''] =
    getFormatter(timeZone).format(date).match(/\d+/g) ?? []
  return { year, month, day, hour: hour === '24' ? '00' : hour, minute, second }
}

const isTimeZoneQuestion = (locale: unknown, options: Intl.DateTimeFormatOptions | undefined) =>
  locale === 'en-US' && options !== undefined && Object.keys(options).join() === 'timeZone'

const stockToLocaleString = Date.prototype.toLocaleString

/**
 * dayjs reads a time in another zone by parsing what `toLocaleString('en-US', { timeZone })` writes. The
 * phones' engine can't parse that text back, and making a formatter for every call is slow; so this one
 * question is answered with "2024-03-05 14:07:09".
 */
Date.prototype.toLocaleString = function toLocaleString(
  this: Date,
  locale?: Intl.LocalesArgument,
  options?: Intl.DateTimeFormatOptions,
) {
  const timeZone = options?.timeZone
  if (!timeZone || !isTimeZoneQuestion(locale, options))
    return stockToLocaleString.call(this, locale, options)

  const { year, month, day, hour, minute, second } = readClock(this, timeZone)
  return `${year}-${month}-${day} ${hour}:${minute}:${second}`
}

type DateParts = ReturnType<Intl.DateTimeFormat['formatToParts']>

const clockZones = new WeakMap<Intl.DateTimeFormat, string | undefined>()

const stockFormatToParts = Intl.DateTimeFormat.prototype.formatToParts

/** The zone of a formatter that writes a whole clock with the zone's name, as dayjs has them. */
const getClockZone = (formatter: Intl.DateTimeFormat) => {
  if (!clockZones.has(formatter)) {
    // Not every engine names these two among the resolved options.
    const types = stockFormatToParts.call(formatter).map(({ type }) => type)
    const isClock = types.includes('second') && types.includes('timeZoneName')
    clockZones.set(formatter, isClock ? formatter.resolvedOptions().timeZone : undefined)
  }
  return clockZones.get(formatter)
}

/**
 * dayjs computes a zone's distance from UTC out of these parts. On iPhones the engine cuts them from the
 * finished text at each sign, and the 2 of "15:30:00 GMT+2" comes out as a second minute.
 */
Intl.DateTimeFormat.prototype.formatToParts = function formatToParts(date) {
  const timeZone = getClockZone(this)
  if (!timeZone) return stockFormatToParts.call(this, date)

  return Object.entries(readClock(date, timeZone)).map(([type, value]) => ({ type, value })) as DateParts
}
