/*
 * Sends a comment or a reply with one mutation and then marks the affected lists as stale.
 */
import { commentPost, replyComment } from '@/api/operations/feed'
import { QUERY_POST_COMMENT_REPLIES, QUERY_POST_COMMENTS } from '@/api/queries/queryKeys'
import { useInvalidateQueries } from '@/api/queries/useInvalidateQueries'
import { usePlavernMutation } from '@/api/queries/usePlavernMutation'

import { useReadPostAgain } from '../post/useReadPostAgain'

type WrittenComment = {
  text: string
  /** The comment that it answers. */
  commentId?: number
}

export const useSendComment = (postId: number) => {
  const invalidate = useInvalidateQueries()
  const readPostAgain = useReadPostAgain(postId)

  // Only an undefined id means a new comment; an id of 0 would still be sent as a reply.
  return usePlavernMutation(
    ({ text, commentId }: WrittenComment) =>
      commentId === undefined
        ? commentPost({ postId, comment: text })
        : replyComment({ postId, commentId, reply: text }),
    {
      onSuccess: (_, { commentId }) => {
        // Needed after a reply too, since each comment in this list carries its latest reply and
        // its count of replies. The refetches aren't awaited, so they don't hold up the sender.
        void invalidate([QUERY_POST_COMMENTS, postId])
        if (commentId !== undefined) void invalidate([QUERY_POST_COMMENT_REPLIES, commentId])
        // Its count of comments. The next look at the post brings it, too.
        void readPostAgain().catch(() => undefined)
      },
    },
  )
}
