import './timeZoneDates'

const afternoonInRome = new Date('2024-03-05T13:07:09Z')
const midnightInRome = new Date('2024-03-04T23:00:00Z')

it('writes a time in another zone so that every engine can read it back', () => {
  expect(afternoonInRome.toLocaleString('en-US', { timeZone: 'Europe/Rome' })).toBe('2024-03-05 14:07:09')
  expect(midnightInRome.toLocaleString('en-US', { timeZone: 'Europe/Rome' })).toBe('2024-03-05 00:00:00')
})

it('leaves every other request to the platform', () => {
  const platformText = new Intl.DateTimeFormat('en-US', { timeZone: 'UTC', year: 'numeric' }).format(
    afternoonInRome,
  )
  expect(afternoonInRome.toLocaleString('en-US', { timeZone: 'UTC', year: 'numeric' })).toBe(platformText)
  expect(afternoonInRome.toLocaleString('en-us', { timeZone: 'UTC' })).toBe('3/5/2024, 1:07:09 PM')
})
