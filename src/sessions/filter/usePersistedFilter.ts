import { getHostTagsByIds, getHostTeachersByIds } from '@/api/operations/hosts'
import { QUERY_HOST_TAGS, QUERY_HOST_TEACHERS } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { useHostContext } from '@/host/context/HostContext'
import { storage } from '@/storage/storage'
import { hostFilterKey } from '@/storage/storageKeys'

import { loadPersistedFilter, parsePersistedFilter } from './persistedFilter'
import { convertToPersistedFilter, type SessionFilter } from './sessionFilter'
import { useFilterLocations } from './useFilterLocations'
import { useLoadStorageItem } from './useLoadStorageItem'

/** The filter that the device keeps for the current host, with names fresh from the server. */
export const usePersistedFilter = () => {
  const { hostId } = useHostContext()
  const storageKey = hostFilterKey(hostId)
  const { loadedItem: stored, isLoading: isReading } = useLoadStorageItem(storageKey, parsePersistedFilter)
  const { tags: tagIds = [], teachers: teacherIds = [], locations: locationIds = [] } = stored ?? {}

  const tags = usePlavernQuery([QUERY_HOST_TAGS, { hostId, tagIds }], getHostTagsByIds({ hostId, tagIds }), {
    enabled: tagIds.length > 0,
  })
  const teachers = usePlavernQuery(
    [QUERY_HOST_TEACHERS, { hostId, teacherIds }],
    getHostTeachersByIds({ hostId, teacherIds }),
    { enabled: teacherIds.length > 0 },
  )
  const locations = useFilterLocations({ enabled: locationIds.length > 0 })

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
