/*
 * Checks the whole strip as one line of text, for a start on the last day of a year and for one in
 * January.
 */
import dayjs from 'dayjs'

import { generateMonthSelectEntries, type MonthSelectEntry } from './generateMonthSelectEntries'

const read = (entry: MonthSelectEntry) => {
  if (entry.type === 'YearDivider') return `| ${entry.year}:`
  if (entry.type === 'Month') return entry.date.format('MMM')
  return entry.type === 'More' ? `after ${entry.startingDate.format('MMM YYYY')}` : entry.type
}

const ALL_YEAR = 'Jan Feb Mar Apr May Jun Jul Aug Sep Oct Nov Dec'

// From 31 December the first divider follows after a single month; the January start has none in
// front of it.
it.each([
  [
    '2026-12-31',
    `All Dec | 2027: ${ALL_YEAR} | 2028: Jan Feb Mar Apr May Jun Jul Aug Sep Oct Nov after Dec 2028`,
  ],
  ['2027-01-15', `All ${ALL_YEAR} | 2028: ${ALL_YEAR} after Jan 2029`],
])('two years from %s', (day, strip) => {
  const entries = generateMonthSelectEntries({ startDate: dayjs(day), monthCountToGenerate: 24 })

  expect(entries.map(read).join(' ')).toBe(strip)
})
