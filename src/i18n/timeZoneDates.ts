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

  return getFormatter(timeZone)
    .format(this)
    .replace(/(\d\d)\/(\d\d)\/(\d{4}),/g, '$3-$1-$2')
}
