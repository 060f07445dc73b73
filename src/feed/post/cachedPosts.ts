import type { QueryClient } from '@tanstack/react-query'

import { changeItem, type LongList, removeItem } from '@/api/queries/longList'
import { QUERY_FEED } from '@/api/queries/queryKeys'
import { toQueryKey } from '@/api/queries/queryKey'
import type { FeedPage, FeedPost } from '@/api/records/feed'

import { postRead } from './postRead'

type ChangePost = (post: FeedPost) => FeedPost

type Feed = LongList<FeedPost, FeedPage> & {
  /** A refresh was given up for a reaction of the member. */
  lacksRefresh?: boolean
}

const feedKey = toQueryKey(QUERY_FEED)

const changeFeeds = (queryClient: QueryClient, change: (feed: Feed) => Feed) =>
  queryClient.setQueriesData<Feed>({ queryKey: feedKey }, feed => feed && change(feed))

/** Takes over what was just read of one post. The feed's older posts aren't read a second time. */
export const updatePostInFeeds = (queryClient: QueryClient, postId: number, post: FeedPost | null) =>
  changeFeeds(queryClient, feed => (post ? changeItem(feed, postId, () => post) : removeItem(feed, postId)))

/** Changes a post wherever it is shown, before the server has agreed. */
export const changeCachedPost = async (queryClient: QueryClient, postId: number, change: ChangePost) => {
  const queryKey = toQueryKey(postRead(postId).key)
  // An answer that is on its way would bring the earlier state back.
  const refreshed = queryClient
    .getQueryCache()
    // A feed that shows nothing yet goes on loading.
    .findAll({
      queryKey: feedKey,
      fetchStatus: 'fetching',
      predicate: ({ state }) => state.data !== undefined,
    })
  await Promise.all(
    [queryKey, ...refreshed.map(feed => feed.queryKey)].map(key =>
      queryClient.cancelQueries({ queryKey: key, exact: true }),
    ),
  )

  queryClient.setQueryData<FeedPost | null>(queryKey, post => post && change(post))
  changeFeeds(queryClient, feed => changeItem(feed, postId, change))
  for (const feed of refreshed) {
    queryClient.setQueryData<Feed>(feed.queryKey, posts => posts && { ...posts, lacksRefresh: true })
  }
}

/** Makes up for the refreshes that reactions have cut short. */
export const refreshFeedsAfterReactions = (queryClient: QueryClient) =>
  queryClient.refetchQueries({
    queryKey: feedKey,
    type: 'active',
    predicate: ({ state }) => Boolean((state.data as Feed | undefined)?.lacksRefresh),
  })
