import type { HostSearchResult } from '@/api/records/hostSearch'

/** Takes a host out of a selection, or adds it at the end. */
export const toggleHost = (selected: HostSearchResult[], host: HostSearchResult) =>
  selected.some(({ id }) => id === host.id)
    ? selected.filter(({ id }) => id !== host.id)
    : [...selected, host]
