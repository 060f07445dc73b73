/** The kinds of filter, in the order in which they are offered; also the fields of a filter. */
export const FilterItemType = {
  Locations: 'locations',
  Teachers: 'teachers',
  Tags: 'tags',
  DaysOfWeek: 'daysOfWeek',
} as const
export type FilterItemType = (typeof FilterItemType)[keyof typeof FilterItemType]

export type FilterItem = {
  /** Of the location, teacher or tag; for a weekday its number, 0 being Sunday. */
  id: number
  label: string
  image?: string | null
}

/** What the member narrows a host's schedule to, in the order of choosing. */
export type SessionFilter = Record<FilterItemType, FilterItem[]>

/** The filter as the device keeps it: names come afresh from the server. */
export type PersistedFilter = Record<FilterItemType, number[]>

export const EMPTY_FILTER: SessionFilter = { locations: [], teachers: [], tags: [], daysOfWeek: [] }

const getIds = (items: FilterItem[]) => items.map(({ id }) => id)

export const convertToPersistedFilter = ({
  locations,
  teachers,
  tags,
  daysOfWeek,
}: SessionFilter): PersistedFilter => ({
  locations: getIds(locations),
  teachers: getIds(teachers),
  tags: getIds(tags),
  daysOfWeek: getIds(daysOfWeek),
})
