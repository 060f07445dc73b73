/*
 * Restores a host's filter in two steps: the stored ids are read first, then the tags, teachers
 * and locations behind them are queried and joined to the ids. Saving goes the other way, under
 * the same host key, and keeps ids only.
 */
import { useHostContext } from '@/host/context/HostContext'
import { useAllHostLocations } from '@/host/locations/useHostLocations'
import { storage } from '@/storage/storage'
import { hostFilterKey } from '@/storage/storageKeys'

import { useTagsByIds, useTeachersByIds } from './filterReads'
import { loadPersistedFilter, parsePersistedFilter } from './persistedFilter'
import { convertToPersistedFilter, type SessionFilter } from './sessionFilter'
import { useLoadStorageItem } from './useLoadStorageItem'

/** The filter that the device keeps for the current host, with names fresh from the server. */
export const usePersistedFilter = () => {
  const { hostId } = useHostContext()
  const storageKey = hostFilterKey(hostId)
  const { loadedItem: stored, isLoading: isReading } = useLoadStorageItem(storageKey, parsePersistedFilter)
  const { tags: tagIds = [], teachers: teacherIds = [], locations: locationIds = [] } = stored ?? {}

  const tags = useTagsByIds(tagIds)
  const teachers = useTeachersByIds(teacherIds)
  const locations = useAllHostLocations({ enabled: locationIds.length > 0, hasNoFace: true })

  // Only queries that have ids to look up are waited for: with one tag id and no teachers, a
  // pending teacher query holds nothing up. A failed query is no longer pending and passes an
  // empty list on.
  const isLoading =
    isReading ||
    (tagIds.length > 0 && tags.isPending) ||
    (teacherIds.length > 0 && teachers.isPending) ||
    (locationIds.length > 0 && locations.isPending)

  return {
    isLoading,
    loadedFilter:
      isLoading || !stored
        ? undefined
        : loadPersistedFilter(stored, {
            tags: tags.data ?? [],
            teachers: teachers.data ?? [],
            locations: locations.data ?? [],
          }),
    persistFilter: (filter: SessionFilter) => storage.write(storageKey, convertToPersistedFilter(filter)),
  }
}
