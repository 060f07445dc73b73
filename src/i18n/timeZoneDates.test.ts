import dayjs from 'dayjs'

const afternoonInRome = new Date('2024-03-05T13:07:09Z')

const PATTERN = 'M/d/y, H:m:s z'
// The engine shortens "MM/dd/yyyy, HH:mm:ss z" to the pattern in place: what stood behind it remains.
const PATTERN_LEFTOVERS = ':mm:ss z'
const PART_TYPES: Record<string, Intl.DateTimeFormatPartTypes> = {
  M: 'month',
  d: 'day',
  y: 'year',
  H: 'hour',
  m: 'minute',
  s: 'second',
  z: 'timeZoneName',
}

/** As on iPhones: the finished text, cut at each sign, and named after the letter in the same place. */
function formatToPartsOnIPhone(this: Intl.DateTimeFormat, date?: Date | number) {
  const pieces = this.format(date).match(/[a-z\d]+|[^a-z\d]/gi) ?? []
  // One letter names a piece, and ", " is two signs.
  return pieces.map((value, index) => ({
    type: PART_TYPES[(PATTERN + PATTERN_LEFTOVERS).charAt(index)] ?? 'literal',
    value,
  }))
}

const { resolvedOptions } = Intl.DateTimeFormat.prototype
const { get: getFormat } = Object.getOwnPropertyDescriptor(Intl.DateTimeFormat.prototype, 'format') ?? {}

beforeAll(async () => {
  Object.defineProperties(Intl.DateTimeFormat.prototype, {
    formatToParts: { value: formatToPartsOnIPhone, writable: true },
    // What an engine may do besides: name few of its options, and call midnight 24.
    resolvedOptions: {
      value(this: Intl.DateTimeFormat) {
        const { timeZone } = resolvedOptions.call(this)
        return { timeZone }
      },
    },
    format: {
      get(this: Intl.DateTimeFormat) {
        const format = getFormat?.call(this)
        return (date?: Date) => format(date).replace(', 00:', ', 24:')
      },
    },
  })
  // Only now: it keeps what the engine has, for all other questions.
  await import('./dates')
})

it.each([
  ['Europe/Rome', '2024-07-01T13:30:00Z', '2024-07-01 15:30 +02:00'],
  ['Europe/Rome', '2024-03-04T23:00:00Z', '2024-03-05 00:00 +01:00'],
  ['Asia/Kolkata', '2024-07-01T13:30:00Z', '2024-07-01 19:00 +05:30'],
  ['Australia/Sydney', '2024-07-01T13:30:00Z', '2024-07-01 23:30 +10:00'],
  ['America/New_York', '2024-07-01T13:30:00Z', '2024-07-01 09:30 -04:00'],
  ['UTC', '2024-07-01T13:30:00Z', '2024-07-01 13:30 +00:00'],
])('tells the time in %s at %s on an iPhone', (timeZone, instant, clock) => {
  const there = dayjs(instant).tz(timeZone)
  expect(there.format('YYYY-MM-DD HH:mm Z')).toBe(clock)
  expect(there.startOf('day').format('YYYY-MM-DD HH:mm')).toBe(`${clock.slice(0, 10)} 00:00`)
  expect(dayjs.tz(clock.slice(0, 16), timeZone).toISOString()).toBe(dayjs(instant).toISOString())
})

it('writes a time in another zone so that every engine can read it back', () => {
  expect(afternoonInRome.toLocaleString('en-US', { timeZone: 'Europe/Rome' })).toBe('2024-03-05 14:07:09')
})

it('leaves every other request to the platform', () => {
  const platformText = new Intl.DateTimeFormat('en-US', { timeZone: 'UTC', year: 'numeric' }).format(
    afternoonInRome,
  )
  expect(afternoonInRome.toLocaleString('en-US', { timeZone: 'UTC', year: 'numeric' })).toBe(platformText)
  expect(afternoonInRome.toLocaleString('en-us', { timeZone: 'UTC' })).toBe('3/5/2024, 1:07:09 PM')
})
