/*
 * Holds the queries behind the on-demand video screens: a host's collections, one collection's
 * videos, a single video and the memberships that include it. Each hook takes the current host
 * from the context and pairs a cache key with the operation that fetches the data.
 */
import { DEFAULT_PAGE_SIZE, SMALL_PAGE_SIZE } from '@/api/core/paging'
import { getVideoFeaturedMemberships } from '@/api/operations/hostMemberships'
import { getHostCollection, getHostVideo, getHostVideoCollections } from '@/api/operations/videos'
import { nextPageWhileFull } from '@/api/queries/nextPageRules'
import {
  QUERY_HOST_COLLECTIONS,
  QUERY_HOST_COLLECTION_VIDEOS,
  QUERY_MEMBER_VIDEO,
  QUERY_MEMBER_VIDEO_FEATURED_MEMBERSHIPS,
} from '@/api/queries/queryKeys'
import { usePlavernInfiniteQuery } from '@/api/queries/usePlavernInfiniteQuery'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { useHostContext } from '@/host/context/HostContext'

/** The current host's collections, each with its first videos. */
export const useVideoCollections = () => {
  const { hostId } = useHostContext()
  // One size serves as the number of videos per collection, as the page size and in the rule for
  // the next page. The last two must stay equal, or the rule would judge pages by a size that
  // wasn't requested.
  return usePlavernInfiniteQuery(
    [QUERY_HOST_COLLECTIONS, hostId],
    getHostVideoCollections({ hostId, videoCount: SMALL_PAGE_SIZE, pageSize: SMALL_PAGE_SIZE }),
    { getNextPageParam: nextPageWhileFull(SMALL_PAGE_SIZE) },
  )
}

/**
 * The collection id is part of the key, so each collection keeps its own pages.
 */
export const useCollectionVideos = (collectionId: number) => {
  const { hostId } = useHostContext()
  return usePlavernInfiniteQuery(
    [QUERY_HOST_COLLECTION_VIDEOS, hostId, collectionId],
    getHostCollection({ hostId, collectionId, pageSize: DEFAULT_PAGE_SIZE }),
    { getNextPageParam: nextPageWhileFull(DEFAULT_PAGE_SIZE) },
  )
}

/**
 * The key holds the video id without the host. useFavoriteToggle writes to the cache under these
 * same parts, so a change to them must be made there too.
 */
export const useVideo = (videoId: number) => {
  const { hostId } = useHostContext()
  return usePlavernQuery(
    [QUERY_MEMBER_VIDEO, { videoId }],
    getHostVideo({ hostId, collectionVideoId: videoId }),
  )
}

/** The memberships that include a video. */
export const useMembershipsForVideo = (videoId: number) => {
  const { hostId } = useHostContext()
  return usePlavernInfiniteQuery(
    [QUERY_MEMBER_VIDEO_FEATURED_MEMBERSHIPS, { hostId, videoId }],
    getVideoFeaturedMemberships({ hostId, videoId, pageSize: DEFAULT_PAGE_SIZE }),
  )
}
