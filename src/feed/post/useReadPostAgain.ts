import { useQueryClient } from '@tanstack/react-query'

import { useAuth } from '@/api/auth/AuthContext'
import { useApi } from '@/api/environments/AppEnvironmentContext'
import { toQueryKey } from '@/api/queries/queryKey'
import { QUERY_FEED_POST } from '@/api/queries/queryKeys'

import { updatePostInFeeds } from './cachedPosts'
import { readPost } from './readPost'

/** Brings one post up to date on its own screen and in the feed. */
export const useReadPostAgain = (postId: number) => {
  const queryClient = useQueryClient()
  const { authenticatedApi } = useApi()
  const { user } = useAuth()

  return async () => {
    const queryKey = toQueryKey([QUERY_FEED_POST, postId])
    await queryClient.cancelQueries({ queryKey })
    const post = await queryClient.fetchQuery({
      queryKey,
      queryFn: () => readPost(postId)({ api: authenticatedApi, user }),
      meta: { isMemberData: true },
    })
    updatePostInFeeds(queryClient, postId, post)
  }
}
