/*
 * Gives a function that reads a post anew and writes the result to both places that show it.
 */
import { useQueryClient } from '@tanstack/react-query'

import { useAuth } from '@/api/auth/AuthContext'
import { useApi } from '@/api/environments/AppEnvironmentContext'
import { toQueryKey } from '@/api/queries/queryKey'

import { updatePostInFeeds } from './cachedPosts'
import { postRead } from './postRead'

/** Brings one post up to date on its own screen and in the feed. */
export const useReadPostAgain = (postId: number) => {
  const queryClient = useQueryClient()
  const { authenticatedApi } = useApi()
  const { user } = useAuth()

  return async () => {
    const { key, fetcher } = postRead(postId)
    const queryKey = toQueryKey(key)
    // A read under way may hold the state from before the reaction, and fetchQuery would join it
    // instead of asking again.
    await queryClient.cancelQueries({ queryKey })
    const post = await queryClient.fetchQuery({
      queryKey,
      queryFn: () => fetcher({ api: authenticatedApi, user }),
      meta: { isMemberData: true },
    })
    // Null, for a deleted post, removes it from the feeds.
    updatePostInFeeds(queryClient, postId, post)
  }
}
