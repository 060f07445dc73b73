/*
 * Holds the two reads of favourite videos: a short one for the home page and a long one for the
 * full list. Their keys differ because their pages differ in size and can't share a cache entry.
 */
import { DEFAULT_PAGE_SIZE, SMALL_PAGE_SIZE } from '@/api/core/paging'
import { getMemberFavoriteVideos } from '@/api/operations/videos'
import { nextPageWhileFull } from '@/api/queries/nextPageRules'
import { QUERY_MEMBER_FAVORITE_VIDEOS, QUERY_MEMBER_FAVORITE_VIDEOS_INFINITE } from '@/api/queries/queryKeys'
import { STALE_TIME_15MIN } from '@/api/queries/staleTimes'
import { usePlavernInfiniteQuery } from '@/api/queries/usePlavernInfiniteQuery'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'

/** The first of the member's favourite videos, at all hosts. */
export const useFirstFavoriteVideos = () => {
  const { hostIds } = useMemberHosts()
  // The page size is given twice and has to match, as the rule for the next page is built for the
  // size asked for. Within 15 minutes the cached videos count as fresh.
  return usePlavernInfiniteQuery(
    [QUERY_MEMBER_FAVORITE_VIDEOS, hostIds],
    getMemberFavoriteVideos({ hostIds, pageSize: SMALL_PAGE_SIZE }),
    {
      enabled: hostIds.length > 0,
      staleTime: STALE_TIME_15MIN,
      useReadonlyConnection: true,
      getNextPageParam: nextPageWhileFull(SMALL_PAGE_SIZE),
    },
  )
}

/** Read afresh whenever the list is opened. */
export const useAllFavoriteVideos = () => {
  const { hostIds } = useMemberHosts()
  // Without hosts there is nothing to ask for, so the query waits for the first host id.
  return usePlavernInfiniteQuery(
    [QUERY_MEMBER_FAVORITE_VIDEOS_INFINITE, hostIds],
    getMemberFavoriteVideos({ hostIds, pageSize: DEFAULT_PAGE_SIZE }),
    {
      enabled: hostIds.length > 0,
      useReadonlyConnection: true,
      getNextPageParam: nextPageWhileFull(DEFAULT_PAGE_SIZE),
    },
  )
}
