import { useQueryClient } from '@tanstack/react-query'

import { useAuth } from '@/api/auth/AuthContext'
import { useApi } from '@/api/environments/AppEnvironmentContext'
import { getPost } from '@/api/operations/feed'
import { toQueryKey } from '@/api/queries/queryKey'
import { QUERY_FEED_POST } from '@/api/queries/queryKeys'

import { changePostInFeeds } from './cachedPosts'

/** Brings one post up to date on its own screen and in the feed, whose older posts aren't read a second time. */
export const useReadPostAgain = (postId: number) => {
  const queryClient = useQueryClient()
  const { authenticatedApi } = useApi()
  const { user } = useAuth()

  return async () => {
    const queryKey = toQueryKey([QUERY_FEED_POST, postId])
    await queryClient.cancelQueries({ queryKey })
    const post = await queryClient.fetchQuery({
      queryKey,
      queryFn: () => getPost({ postId })({ api: authenticatedApi, user }),
      meta: { isMemberData: true },
    })
    changePostInFeeds(queryClient, postId, () => post)
  }
}
