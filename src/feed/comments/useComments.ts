/*
 * Reads a post's comments in descending order, one large page at a time, with nextCommentCursor
 * choosing where the next page begins. The key carries the post id, which lets a sent comment
 * invalidate just this post's list.
 */
import { LARGE_PAGE_SIZE } from '@/api/core/paging'
import { CursorPaginationSort } from '@/api/enumerations/wire'
import { getPostComments, type PostCommentsPage } from '@/api/operations/feed'
import { nextCommentCursor } from '@/api/queries/nextPageRules'
import { QUERY_POST_COMMENTS } from '@/api/queries/queryKeys'
import { usePlavernInfiniteQuery } from '@/api/queries/usePlavernInfiniteQuery'

export const useComments = (postId: number) =>
  usePlavernInfiniteQuery<PostCommentsPage, string | number>(
    [QUERY_POST_COMMENTS, postId],
    getPostComments({ postId, pageSize: LARGE_PAGE_SIZE, sort: CursorPaginationSort.DESC }),
    { getNextPageParam: nextCommentCursor },
  )
