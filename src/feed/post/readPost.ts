import { isAxiosError } from 'axios'

import type { Fetcher } from '@/api/core/request'
import { getPost } from '@/api/operations/feed'
import type { FeedPost } from '@/api/records/feed'

/** Brings nothing for a post that its host has deleted. */
export const readPost =
  (postId: number): Fetcher<FeedPost | null> =>
  async context => {
    try {
      return await getPost({ postId })(context)
    } catch (failure) {
      if (isAxiosError(failure) && failure.response?.status === 404) return null
      throw failure
    }
  }
