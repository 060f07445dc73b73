/*
 * Switches a video's favourite state through the API and then brings the cached data in line, so
 * that the new state shows without waiting for the video to load again.
 */
import { useQueryClient } from '@tanstack/react-query'

import { addToFavorites, removeFromFavorites } from '@/api/operations/videos'
import { toQueryKey } from '@/api/queries/queryKey'
import { QUERY_MEMBER_FAVORITE_VIDEOS, QUERY_MEMBER_VIDEO } from '@/api/queries/queryKeys'
import { useInvalidateQueries } from '@/api/queries/useInvalidateQueries'
import { useSingleMutation } from '@/api/queries/useSingleMutation'
import type { CollectionVideo } from '@/api/records/ondemand'

/** Adds a video to the member's favourites, or takes it out. */
export const useFavoriteToggle = ({ id: videoId, isFavorite }: CollectionVideo) => {
  const queryClient = useQueryClient()
  const invalidate = useInvalidateQueries()

  return useSingleMutation(isFavorite ? removeFromFavorites : addToFavorites, {
    onSuccess: () => {
      // The key must hold the same parts as the one in useVideo, or the detail screen keeps the
      // old state. For a video that isn't cached the updater returns undefined, which leaves the
      // cache as it is.
      queryClient.setQueryData<CollectionVideo>(
        toQueryKey([QUERY_MEMBER_VIDEO, { videoId }]),
        video => video && { ...video, isFavorite: !isFavorite },
      )
      void invalidate(QUERY_MEMBER_FAVORITE_VIDEOS)
    },
  })
}
