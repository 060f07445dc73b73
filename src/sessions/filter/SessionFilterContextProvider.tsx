import { type PropsWithChildren, useState } from 'react'

import { EMPTY_FILTER, type SessionFilter } from './sessionFilter'
import { SessionFilterContext, SessionFilterSelectionContext } from './SessionFilterContext'
import { usePersistedFilter } from './usePersistedFilter'
import { useSessionFilterSelectionState } from './useSessionFilterSelectionState'

/** The filter of one host's schedule: it begins as the device kept it and lives as long as the host's screens. */
export function SessionFilterContextProvider({ children }: PropsWithChildren) {
  const { loadedFilter, persistFilter } = usePersistedFilter()
  const [appliedFilter, setAppliedFilter] = useState<SessionFilter>()
  const selection = useSessionFilterSelectionState()

  // Once: names that change later don't touch a filter that is in use.
  if (!appliedFilter && loadedFilter) {
    setAppliedFilter(loadedFilter)
    selection.setFilterSelection(loadedFilter)
  }
  const filter = appliedFilter ?? EMPTY_FILTER

  const saveSelectionValues = async () => {
    setAppliedFilter(selection.filterSelection)
    // Not stored, it still holds for this visit.
    await persistFilter(selection.filterSelection).catch(() => undefined)
  }

  return (
    <SessionFilterContext value={{ filter, isLoading: !appliedFilter }}>
      <SessionFilterSelectionContext
        value={{
          ...selection,
          saveSelectionValues,
          resetSelectionValues: () => selection.setFilterSelection(filter),
        }}
      >
        {children}
      </SessionFilterSelectionContext>
    </SessionFilterContext>
  )
}
