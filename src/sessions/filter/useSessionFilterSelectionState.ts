/*
 * Holds a draft filter in local state and offers the edits to it; nothing here applies or stores
 * the draft.
 */
import { useState } from 'react'

import { getFilterItemFromDayOfWeek } from './filterItems'
import { EMPTY_FILTER, type FilterItem, type FilterItemType, type SessionFilter } from './sessionFilter'

/**
 * The lengths tell whether the day was chosen. With days 1 and 3, toggling 3 leaves only 1, which
 * is shorter, so nothing is added; toggling 5 leaves both, so 5 goes to the end.
 */
const toggleDay = (filter: SessionFilter, dayOfWeek: number): SessionFilter => {
  const others = filter.daysOfWeek.filter(({ id }) => id !== dayOfWeek)
  const isChosen = others.length < filter.daysOfWeek.length
  const added = isChosen ? undefined : getFilterItemFromDayOfWeek(dayOfWeek)
  return { ...filter, daysOfWeek: added ? [...others, added] : others }
}

/** The copy of the filter that the member edits before it is applied. */
export const useSessionFilterSelectionState = (initialFilter: SessionFilter = EMPTY_FILTER) => {
  // The initial filter counts on the first render only; a later one has to come in through
  // setFilterSelection.
  const [filterSelection, setFilterSelection] = useState(initialFilter)

  return {
    filterSelection,
    setFilterSelection: (filter: SessionFilter) => setFilterSelection(filter),
    // Works on the latest state, so several edits before a render build on one another.
    removeItemByIdForType: (removedId: number, type: FilterItemType) =>
      setFilterSelection(filter => ({
        ...filter,
        [type]: filter[type].filter(({ id }) => id !== removedId),
      })),
    selectItems: (type: FilterItemType, items: FilterItem[]) =>
      setFilterSelection(filter => ({ ...filter, [type]: items })),
    toggleDayOfWeek: (dayOfWeek: number) => setFilterSelection(filter => toggleDay(filter, dayOfWeek)),
    clearDaysOfWeek: () => setFilterSelection(filter => ({ ...filter, daysOfWeek: [] })),
    clearFilterSelection: () => setFilterSelection(EMPTY_FILTER),
  }
}
