import { readStatus } from '@/api/core/errors'
import type { Fetcher } from '@/api/core/request'
import { getPost } from '@/api/operations/feed'
import { QUERY_FEED_POST } from '@/api/queries/queryKeys'
import type { FeedPost } from '@/api/records/feed'

/** Brings nothing for a post that its host has deleted. */
const getPostIfThere =
  (postId: number): Fetcher<FeedPost | null> =>
  async context => {
    try {
      return await getPost({ postId })(context)
    } catch (failure) {
      if (readStatus(failure) === 404) return null
      throw failure
    }
  }

/** Read by the post's own screen, and again after a reaction. */
export const postRead = (postId: number) => ({
  key: [QUERY_FEED_POST, postId] as const,
  fetcher: getPostIfThere(postId),
})
