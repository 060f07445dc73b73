import { useState } from 'react'

import type { HostLocation, Tag, Teacher } from '@/api/records/hosts'

import {
  getFilterItemFromDayOfWeek,
  getFilterItemFromLocation,
  getFilterItemFromTag,
  getFilterItemFromTeacher,
} from './filterItems'
import { EMPTY_FILTER, type FilterItemType, type SessionFilter } from './sessionFilter'

const toggleDay = (filter: SessionFilter, dayOfWeek: number): SessionFilter => {
  const others = filter.daysOfWeek.filter(({ id }) => id !== dayOfWeek)
  const isChosen = others.length < filter.daysOfWeek.length
  const added = isChosen ? undefined : getFilterItemFromDayOfWeek(dayOfWeek)
  return { ...filter, daysOfWeek: added ? [...others, added] : others }
}

/** The copy of the filter that the member edits before it is applied. */
export const useSessionFilterSelectionState = (initialFilter: SessionFilter = EMPTY_FILTER) => {
  const [filterSelection, setFilterSelection] = useState(initialFilter)

  return {
    filterSelection,
    setFilterSelection: (filter: SessionFilter) => setFilterSelection(filter),
    removeItemByIdForType: (removedId: number, type: FilterItemType) =>
      setFilterSelection(filter => ({
        ...filter,
        [type]: filter[type].filter(({ id }) => id !== removedId),
      })),
    selectTags: (tags: Tag[]) =>
      setFilterSelection(filter => ({ ...filter, tags: tags.map(getFilterItemFromTag) })),
    selectTeachers: (teachers: Teacher[]) =>
      setFilterSelection(filter => ({ ...filter, teachers: teachers.map(getFilterItemFromTeacher) })),
    selectLocations: (locations: HostLocation[]) =>
      setFilterSelection(filter => ({ ...filter, locations: locations.map(getFilterItemFromLocation) })),
    toggleDayOfWeek: (dayOfWeek: number) => setFilterSelection(filter => toggleDay(filter, dayOfWeek)),
    clearDaysOfWeek: () => setFilterSelection(filter => ({ ...filter, daysOfWeek: [] })),
    clearFilterSelection: () => setFilterSelection(EMPTY_FILTER),
  }
}
