/*
 * Brings a stored filter back in two steps. Parsing reduces an unknown value to four lists of
 * whole numbers; loading then matches these with the host's records to get labels. Parsing has to
 * come first, because loading takes the lists for granted.
 */
import type { HostLocation, Tag, Teacher } from '@/api/records/hosts'

import {
  getFilterItemFromDayOfWeek,
  getFilterItemFromLocation,
  getFilterItemFromTag,
  getFilterItemFromTeacher,
} from './filterItems'
import type { FilterItem, PersistedFilter, SessionFilter } from './sessionFilter'

/** Whatever the device's store holds, only whole numbers under the known names count. */
export const parsePersistedFilter = (stored: unknown): PersistedFilter => {
  const readIds = (name: keyof PersistedFilter): number[] => {
    // Object() turns null and undefined into an empty object, so that reading a name from them
    // gives undefined and doesn't throw.
    const value: unknown = Object(stored)[name]
    // Number.isInteger converts nothing: of 3, '12' and 5.5 only 3 stays.
    return Array.isArray(value) ? value.filter(Number.isInteger) : []
  }
  return {
    locations: readIds('locations'),
    teachers: readIds('teachers'),
    tags: readIds('tags'),
    daysOfWeek: readIds('daysOfWeek'),
  }
}

type HostRecords = { tags: Tag[]; teachers: Teacher[]; locations: HostLocation[] }

/** Gives the stored ids their names; what the host no longer has is left out. */
export const loadPersistedFilter = (
  filter: PersistedFilter,
  { tags, teachers, locations }: HostRecords,
): SessionFilter => ({
  locations: resolve(filter.locations, locations, getFilterItemFromLocation),
  teachers: resolve(filter.teachers, teachers, getFilterItemFromTeacher),
  tags: resolve(filter.tags, tags, getFilterItemFromTag),
  daysOfWeek: filter.daysOfWeek.flatMap(day => getFilterItemFromDayOfWeek(day) ?? []),
})

const resolve = <Item extends { id: number }>(
  ids: number[],
  records: Item[],
  toFilterItem: (record: Item) => FilterItem,
) =>
  ids.flatMap(id => {
    // An unknown id becomes an empty list, which flatMap drops. The order of the ids decides the
    // result, not that of the records.
    const record = records.find(candidate => candidate.id === id)
    return record ? toFilterItem(record) : []
  })
