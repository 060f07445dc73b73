/*
 * Reads the current host's tags and teachers in two ways: page by page for the lists to choose
 * from, and by id for a filter that was stored earlier. The host id is in each key and each
 * request, so one host's records don't stand in for another's.
 */
import { LARGE_PAGE_SIZE } from '@/api/core/paging'
import { TagTypes } from '@/api/enumerations/entities'
import { getHostTags, getHostTagsByIds, getHostTeachers, getHostTeachersByIds } from '@/api/operations/hosts'
import { nextPageWhileFull } from '@/api/queries/nextPageRules'
import { QUERY_HOST_TAGS, QUERY_HOST_TEACHERS } from '@/api/queries/queryKeys'
import { usePlavernInfiniteQuery } from '@/api/queries/usePlavernInfiniteQuery'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { useHostContext } from '@/host/context/HostContext'

/**
 * Goes into the key as well as the request, so the two name the same tags.
 */
const types = [TagTypes.SESSION]

/** The tags that the current host gives its sessions. */
export const useSessionTags = () => {
  const { hostId } = useHostContext()
  return usePlavernInfiniteQuery(
    [QUERY_HOST_TAGS, { hostId, types }],
    getHostTags({ hostId, types, pageSize: LARGE_PAGE_SIZE }),
    { getNextPageParam: nextPageWhileFull(LARGE_PAGE_SIZE) },
  )
}

export const useTeachers = () => {
  const { hostId } = useHostContext()
  // The request and the next-page rule must get the same page size, or the rule would judge a page
  // by the wrong length.
  return usePlavernInfiniteQuery(
    [QUERY_HOST_TEACHERS, { hostId }],
    getHostTeachers({ hostId, pageSize: LARGE_PAGE_SIZE }),
    { getNextPageParam: nextPageWhileFull(LARGE_PAGE_SIZE) },
  )
}

// Those of a kept filter: without their records it lets everything through.

export const useTagsByIds = (tagIds: number[]) => {
  // An empty list of ids asks for nothing. The ids are in the key, which keeps this result apart
  // from the paged list under the same name.
  const { hostId } = useHostContext()
  return usePlavernQuery([QUERY_HOST_TAGS, { hostId, tagIds }], getHostTagsByIds({ hostId, tagIds }), {
    enabled: tagIds.length > 0,
    hasNoFace: true,
  })
}

export const useTeachersByIds = (teacherIds: number[]) => {
  const { hostId } = useHostContext()
  return usePlavernQuery(
    [QUERY_HOST_TEACHERS, { hostId, teacherIds }],
    getHostTeachersByIds({ hostId, teacherIds }),
    { enabled: teacherIds.length > 0, hasNoFace: true },
  )
}
