/*
 * Reads the member's feed, single posts and their comments, and sends likes, comments, replies and
 * poll answers. Calling a function here sends nothing yet: it gives a fetcher, and the request
 * goes out once that runs with the api client and the signed-in user. Posts pass through fillLists
 * whether they come in a page or alone, so screens can rely on the same lists in both. The feed is
 * paged by number, comments and replies by cursor.
 */
import { onlyOnce } from '@/api/clients/onlyOnce'
import { memberPath } from '@/api/core/apiPath'
import type { CursorPagedResponse } from '@/api/core/paging'
import { API_FEED, API_POLLS, API_POST } from '@/api/core/pathSegments'
import { authenticatedPagingRequest, authenticatedRequest } from '@/api/core/request'
import { withLists, withoutGaps } from '@/api/core/withLists'
import type { CursorPaginationSort } from '@/api/enumerations/wire'
import type { FeedPage, FeedPost, PostComment } from '@/api/records/feed'

/** Unlike other paged lists the feed counts from 1. */
const FIRST_FEED_PAGE = 1

/**
 * The last argument names the field with the next cursor. The request calls the same thing
 * cursorId, so the two names must not be mixed up.
 */
export type PostCommentsPage = CursorPagedResponse<'comments', PostComment, 'nextCursorId'>
export type PostCommentRepliesPage = CursorPagedResponse<'replies', PostComment, 'nextCursorId'>

export const getFeedsByAuthor = ({ hostIds, pageSize }: { hostIds: number[]; pageSize: number }) =>
  authenticatedPagingRequest(async ({ api, user, pageParam = FIRST_FEED_PAGE }) => {
    // The publish limit is taken when a page is asked for, not when the fetcher is built, so a
    // fetcher that is kept and run again asks up to the new moment.
    const { data } = await api.get<FeedPage>(memberPath(user, API_FEED), {
      params: {
        ignoreSessions: true,
        hostIds,
        maxPublishDate: new Date().toISOString(),
        page: pageParam,
        size: pageSize,
      },
    })
    // Gaps go before the mapping, because fillLists reads fields of each post and would throw on a
    // null one.
    return { ...data, data: withoutGaps(data.data).map(fillLists) }
  })

export const getPost = ({ postId }: { postId: number }) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<FeedPost>(memberPath(user, API_FEED, API_POST, postId))
    return fillLists(data)
  })

/**
 * Missing or null poll questions become an empty list, and only then are gaps dropped and each
 * question's options filled.
 */
const fillLists = (post: FeedPost): FeedPost => ({
  ...withLists(post, 'attachments'),
  pollQuestions: withoutGaps(post.pollQuestions ?? []).map(question => withLists(question, 'options')),
})

/**
 * The wanted state is sent, not a toggle: false takes a like back through the same path.
 */
export const likePost = ({ postId, like }: { postId: number; like: boolean }) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.post<unknown>(memberPath(user, API_FEED, API_POST, postId, 'like'), { like })
    return data
  })

type CommentsArgs = { postId: number; sort: CursorPaginationSort; pageSize: number }

/**
 * The first page has no pageParam, and axios leaves undefined parameters out, so cursorId is
 * missing from that request.
 */
export const getPostComments = ({ postId, sort, pageSize }: CommentsArgs) =>
  authenticatedPagingRequest<PostCommentsPage, string | number>(async ({ api, user, pageParam }) => {
    const { data } = await api.get<PostCommentsPage>(
      memberPath(user, API_FEED, API_POST, postId, 'comments'),
      { params: { cursorId: pageParam, sort, pageSize } },
    )
    return data
  })

export const getPostCommentReplies = ({
  postId,
  commentId,
  sort,
  pageSize,
}: CommentsArgs & { commentId: number }) =>
  authenticatedPagingRequest<PostCommentRepliesPage, string | number>(async ({ api, user, pageParam }) => {
    // One comment is addressed under the singular 'comment', while the list above lives under
    // 'comments'.
    const { data } = await api.get<PostCommentRepliesPage>(
      memberPath(user, API_FEED, API_POST, postId, 'comment', commentId, 'replies'),
      { params: { cursorId: pageParam, sort, pageSize } },
    )
    return data
  })

export const commentPost = onlyOnce(({ postId, comment }: { postId: number; comment: string }) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.post<unknown>(memberPath(user, API_FEED, API_POST, postId, 'comment'), {
      body: comment,
    })
    return data
  }),
)

type ReplyArgs = { postId: number; commentId: number; reply: string }

export const replyComment = onlyOnce(({ postId, commentId, reply }: ReplyArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.post<unknown>(
      memberPath(user, API_FEED, API_POST, postId, 'comment', commentId, 'reply'),
      { body: reply },
    )
    return data
  }),
)

/** Takes the place of an earlier answer to the same question. */
export const putPollAnswer = (answer: { questionId: number; optionId: number }) =>
  authenticatedRequest(async ({ api, user }) => {
    // The question is named in the body only, and the server's answer is dropped.
    await api.put(memberPath(user, API_POLLS, 'answer'), answer)
  })
