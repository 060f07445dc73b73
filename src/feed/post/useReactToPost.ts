import { useQueryClient } from '@tanstack/react-query'
import { useRef } from 'react'

import type { Fetcher } from '@/api/core/request'
import { usePlavernMutation } from '@/api/queries/usePlavernMutation'
import type { FeedPost } from '@/api/records/feed'

import { changeCachedPost, refreshFeedsAfterReactions } from './cachedPosts'
import { useReadPostAgain } from './useReadPostAgain'

const REACTION = 'reaction'

/** Shows what a member does with a post at once, and takes it back when the server refuses it. */
export const useReactToPost = <Reaction>(
  post: FeedPost,
  operation: (reaction: Reaction) => Fetcher<unknown>,
  change: (post: FeedPost, reaction: Reaction) => FeedPost,
) => {
  const queryClient = useQueryClient()
  const readAgain = useReadPostAgain(post.id)
  /** The post before the reactions that have no answer yet. */
  const agreed = useRef<FeedPost>(undefined)
  const mutationKey = [REACTION, post.id]

  const settle = async (failure: Error | null) => {
    const before = agreed.current
    agreed.current = undefined
    if (!failure || !before) return

    await changeCachedPost(queryClient, post.id, () => before)
    // It may have been done after all. Should this fail, too, the earlier state is all that is known.
    await readAgain().catch(() => undefined)
  }

  return usePlavernMutation(operation, {
    mutationKey,
    // Quick changes of mind reach the server in their order.
    scope: { id: mutationKey.join('-') },
    onMutate: reaction => {
      agreed.current ??= post
      return changeCachedPost(queryClient, post.id, shown => change(shown, reaction))
    },
    onSettled: async (_, failure) => {
      // The last of several reactions decides.
      if (queryClient.isMutating({ mutationKey }) <= 1) await settle(failure)
      if (queryClient.isMutating({ mutationKey: [REACTION] }) <= 1)
        void refreshFeedsAfterReactions(queryClient)
    },
  })
}
