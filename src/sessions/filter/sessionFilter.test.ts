/*
 * Checks the path of a filter without rendering anything: reading what was stored, giving the ids
 * their names, merging ticks with earlier choices and building the request parameters. The
 * functions under test get plain data, so no host or server is needed.
 */
import { SessionType } from '@/api/enumerations/wire'

import { getHostSessionFilterParams } from './filterParams'
import { mergeChosenItems } from './mergeChosenItems'
import { loadPersistedFilter, parsePersistedFilter } from './persistedFilter'
import { EMPTY_FILTER, type FilterItem, type SessionFilter } from './sessionFilter'

const EMPTY = { locations: [], teachers: [], tags: [], daysOfWeek: [] }

// A list is an object too, but has none of the four names, so it reads as empty. In the last case
// "all" is no list and "other" is no known name.
it.each([
  ['nothing', undefined, EMPTY],
  ['a list', [1, 2], EMPTY],
  ['half of it junk', { tags: [3, '12', 5.5, null], teachers: 'all', other: [1] }, { ...EMPTY, tags: [3] }],
])('reads a stored filter that is %s', (_, stored, filter) => {
  expect(parsePersistedFilter(stored)).toEqual(filter)
})

it('names what the host still has, in the order of choosing', () => {
  const tags = [
    { id: 4, name: 'Yin', badgeLabel: '🌙' },
    { id: 9, name: 'New', badgeLabel: 'New' },
  ]
  // Tag 7 has no record and days 7 and -1 are no weekdays, so they drop out; 9 stays ahead of 4
  // although the records have them the other way round.
  const stored = { ...EMPTY, tags: [9, 7, 4], daysOfWeek: [1, 7, -1, 3] }
  const filter = loadPersistedFilter(stored, { tags, teachers: [], locations: [] })

  expect(filter.tags.map(({ label }) => label)).toEqual(['New', '🌙 Yin'])
  expect(filter.daysOfWeek.map(({ label }) => label)).toEqual(['M', 'W'])
})

const items = (...ids: number[]): FilterItem[] => ids.map(id => ({ id, label: String(id) }))
/**
 * Holds weekdays as well as tags, so the same filter shows that only the session type decides
 * whether weekdays are sent.
 */
const filter: SessionFilter = { ...EMPTY_FILTER, tags: items(2, 1), daysOfWeek: items(5, 1) }
const HOME = [70]

// Location 8 replaces home location 70 and isn't added to it. Empty lists leave no key behind,
// which is why no filter gives an empty object.
it.each([
  ['no filter', EMPTY_FILTER, [], null, {}],
  ['home locations alone', EMPTY_FILTER, HOME, null, { locationIds: HOME }],
  [
    'locations of the filter before them',
    { ...EMPTY_FILTER, locations: items(8) },
    HOME,
    null,
    { locationIds: [8] },
  ],
  ['no weekdays for the schedule by day', filter, [], null, { tagIds: [2, 1] }],
  ['weekdays for semesters', filter, [], SessionType.SEMESTER, { tagIds: [2, 1], daysOfWeek: [5, 1] }],
])('sends %s', (_, applied, homeLocations, type, params) => {
  expect(getHostSessionFilterParams(applied, homeLocations, type)).toEqual(params)
})

// In the last case 2 is listed and 9 is not, yet both stay out: being an earlier choice counts
// only while the id is still ticked.
it.each([
  ["the server's order", { chosenIds: [3, 1], listed: items(1, 2, 3), earlier: [] }, [1, 3]],
  [
    'earlier ones on pages not loaded yet',
    { chosenIds: [9, 1], listed: items(1, 2), earlier: items(9) },
    [1, 9],
  ],
  ['no earlier one that was unticked', { chosenIds: [1], listed: items(1, 2), earlier: items(2, 9) }, [1]],
])('keeps chosen items in %s', (_, choice, ids) => {
  expect(mergeChosenItems(choice).map(({ id }) => id)).toEqual(ids)
})
