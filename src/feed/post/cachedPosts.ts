import type { QueryClient } from '@tanstack/react-query'

import { changeItem, type LongList } from '@/api/queries/longList'
import { QUERY_FEED, QUERY_FEED_POST } from '@/api/queries/queryKeys'
import { toQueryKey } from '@/api/queries/queryKey'
import type { FeedPage, FeedPost } from '@/api/records/feed'

type ChangePost = (post: FeedPost) => FeedPost

export const changePostInFeeds = (queryClient: QueryClient, postId: number, change: ChangePost) =>
  queryClient.setQueriesData<LongList<FeedPost, FeedPage>>(
    { queryKey: toQueryKey(QUERY_FEED) },
    feed => feed && changeItem(feed, postId, change),
  )

/** Changes a post wherever it is shown, before the server has agreed. */
export const changeCachedPost = async (queryClient: QueryClient, postId: number, change: ChangePost) => {
  const queryKey = toQueryKey([QUERY_FEED_POST, postId])
  // An answer that is on its way would bring the earlier state back.
  await Promise.all([
    queryClient.cancelQueries({ queryKey }),
    queryClient.cancelQueries({
      queryKey: toQueryKey(QUERY_FEED),
      // A feed that shows nothing yet goes on loading.
      predicate: ({ state }) => state.data !== undefined,
    }),
  ])
  queryClient.setQueryData<FeedPost>(queryKey, post => post && change(post))
  changePostInFeeds(queryClient, postId, change)
}
