import { createContext, use } from 'react'

import type { SessionFilter } from './sessionFilter'
import type { useSessionFilterSelectionState } from './useSessionFilterSelectionState'

type AppliedFilter = {
  /** Empty until the stored filter has loaded. */
  filter: SessionFilter
  isLoading: boolean
}

type FilterSelection = ReturnType<typeof useSessionFilterSelectionState> & {
  /** Applies the edited copy and stores it. */
  saveSelectionValues: () => Promise<void>
  /** Takes the applied filter as the edited copy. */
  resetSelectionValues: () => void
}

// Two contexts: the schedule doesn't render again for every edit.
export const SessionFilterContext = createContext<AppliedFilter | undefined>(undefined)
export const SessionFilterSelectionContext = createContext<FilterSelection | undefined>(undefined)

export const useSessionFilter = () => {
  const value = use(SessionFilterContext)
  if (!value) throw new Error('useSessionFilter must be used within a SessionFilterContext')
  return value
}

export const useSessionFilterSelection = () => {
  const value = use(SessionFilterSelectionContext)
  if (!value) throw new Error('useSessionFilterSelection must be used within a SessionFilterContext')
  return value
}
