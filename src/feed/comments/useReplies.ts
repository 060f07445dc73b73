/*
 * Pages through the replies to one comment in descending order, and only once the comment is
 * expanded. The key holds the comment id without the post id, and useSendComment invalidates it in
 * that form, so both have to change together.
 */
import { LARGE_PAGE_SIZE } from '@/api/core/paging'
import { CursorPaginationSort } from '@/api/enumerations/wire'
import { getPostCommentReplies, type PostCommentRepliesPage } from '@/api/operations/feed'
import { nextCommentCursor } from '@/api/queries/nextPageRules'
import { QUERY_POST_COMMENT_REPLIES } from '@/api/queries/queryKeys'
import { usePlavernInfiniteQuery } from '@/api/queries/usePlavernInfiniteQuery'

type RepliesArgs = { postId: number; commentId: number; isExpanded: boolean }

export const useReplies = ({ postId, commentId, isExpanded }: RepliesArgs) =>
  usePlavernInfiniteQuery<PostCommentRepliesPage, string | number>(
    [QUERY_POST_COMMENT_REPLIES, commentId],
    getPostCommentReplies({ postId, commentId, pageSize: LARGE_PAGE_SIZE, sort: CursorPaginationSort.DESC }),
    { enabled: isExpanded, getNextPageParam: nextCommentCursor },
  )
