/*
 * Serves the feed with its comments, likes and polls, and the messages between a member and the
 * hosts. Comments, replies and the messages with one host are paged by the id of the last item,
 * through `cutAfter`. The feed is paged by page number, and the list of conversations by the date
 * of the last message.
 */
import { ContentType } from '@/api/enumerations/wire'

import { flag, instant, integer, listOf, oneOf, optional, record, text } from '../http/fields'
import { found } from '../http/refusal'
import { hostApi, memberApi } from '../http/routes'
import { messagesWith, readFromHost, sendToHost, toMessage } from '../world/social/chat'
import { answerPoll, setLike, toComment, toPost, writeComment } from '../world/social/feed'
import type { World } from '../world/world'

/** A page of a list that goes on after the item with the cursor's id; no cursor means that it has ended. */
const cutAfter = <Item extends { id: number }>(
  items: Item[],
  cursorId: number | undefined,
  pageSize: number,
) => {
  // `findIndex` gives -1 for an unknown cursor, so the list then starts from the beginning. For
  // ids 5, 4, 3, 2 with cursor 4 and a page size of 1, the start is 2 and the page holds 3.
  const start = cursorId === undefined ? 0 : items.findIndex(({ id }) => id === cursorId) + 1
  const page = items.slice(start, start + pageSize)
  // Counts the items really taken, so a last page that is exactly full gets no cursor and no empty
  // page follows.
  const hasMore = start + page.length < items.length
  return { page, nextCursorId: hasMore ? page.at(-1)?.id : undefined }
}

const sort = oneOf('ASC', 'DESC')
/**
 * The paging that comments, replies and the messages with one host have in common.
 */
const cursorQuery = { cursorId: optional(integer), sort, pageSize: integer }
/**
 * The body of both a comment and a reply.
 */
const words = { body: record({ body: text }) }

const findPost = (world: World, id: number) =>
  found(
    world.posts.find(post => post.id === id),
    'Post',
  )

/**
 * Lists one level of a thread: a null `parentId` gives the comments on the post itself, a
 * comment's id gives its replies. A post without matches gives an empty page.
 */
const listComments = (
  world: World,
  wanted: { postId: number; parentId: number | null },
  query: { cursorId?: number; sort: 'ASC' | 'DESC'; pageSize: number },
) => {
  const comments = world.comments
    .filter(({ postId, parentId }) => postId === wanted.postId && parentId === wanted.parentId)
    .map(comment => toComment(world, comment))
  // `reverse` changes its array in place, which is fine here because `filter` and `map` have made
  // a new one; the world keeps its order. The turn has to come before the cut, as the cursor
  // points into the order that the app sees.
  return cutAfter(query.sort === 'DESC' ? comments.reverse() : comments, query.cursorId, query.pageSize)
}

export const socialRoutes = [
  memberApi.get(
    'feed',
    {
      query: {
        ignoreSessions: oneOf('true'),
        hostIds: optional(listOf(integer)),
        maxPublishDate: instant,
        page: integer,
        size: integer,
      },
    },
    ({ world, member, query: { hostIds = [], maxPublishDate, page, size } }) => {
      // Without `hostIds` the feed is empty. The date limit is inclusive and keeps later posts
      // out.
      const posts = world.posts
        .filter(({ hostId }) => hostIds.includes(hostId))
        .filter(({ publishAt }) => new Date(publishAt) <= maxPublishDate)
      // Pages count from 1: page 2 of size 10 takes items 10 to 19, and there is a next page if
      // more than 20 posts match.
      return {
        data: posts.slice((page - 1) * size, page * size).map(post => toPost(world, member, post)),
        pagination: { currentPage: page, hasNextPage: page * size < posts.length },
      }
    },
  ),
  memberApi.get('feed/post/:postId', {}, ({ world, member, ids }) =>
    toPost(world, member, findPost(world, ids.postId)),
  ),
  memberApi.post('feed/post/:postId/like', { body: record({ like: flag }) }, ({ world, member, ids, body }) =>
    setLike(world, member, findPost(world, ids.postId).id, body.like),
  ),
  memberApi.get('feed/post/:postId/comments', { query: cursorQuery }, ({ world, ids, query }) => {
    const { page, nextCursorId } = listComments(world, { postId: ids.postId, parentId: null }, query)
    return { payload: { comments: page }, cursorParams: { pageSize: query.pageSize, nextCursorId } }
  }),
  memberApi.post('feed/post/:postId/comment', words, ({ world, member, ids, body }) =>
    writeComment(world, member, { postId: findPost(world, ids.postId).id, parentId: null, body: body.body }),
  ),
  memberApi.get(
    'feed/post/:postId/comment/:commentId/replies',
    { query: cursorQuery },
    ({ world, ids: { postId, commentId }, query }) => {
      const { page, nextCursorId } = listComments(world, { postId, parentId: commentId }, query)
      return { payload: { replies: page }, cursorParams: { pageSize: query.pageSize, nextCursorId } }
    },
  ),
  memberApi.post('feed/post/:postId/comment/:commentId/reply', words, ({ world, member, ids, body }) =>
    writeComment(world, member, { postId: ids.postId, parentId: ids.commentId, body: body.body }),
  ),
  memberApi.put(
    'polls/answer',
    { body: record({ questionId: integer, optionId: integer }) },
    ({ world, body }) => answerPoll(world, body.questionId, body.optionId),
  ),

  memberApi.get(
    'member-messages',
    {
      query: {
        cursorDate: optional(instant),
        searchQuery: optional(text),
        sort,
        pageSize: integer,
        hostIds: optional(listOf(integer)),
      },
    },
    ({ world, member, query: { searchQuery = '', pageSize, hostIds, cursorDate } }) => {
      // An empty search is part of any name, so it filters nothing out.
      const wanted = searchQuery.trim().toLowerCase()
      // Sent host ids replace the followed ones. Even an empty list does, and then gives no rows.
      const rows = world.hosts
        .filter(({ id }) => (hostIds ?? member.followedHostIds).includes(id))
        .filter(({ name }) => name.toLowerCase().includes(wanted))
        .map(({ id, name, profileImage }) => {
          // Messages come newest first, so the first one is the last that was written. A host
          // without messages stays in the list with null and sorts to the end.
          const last = messagesWith(world, member, id)[0]
          return { host: { id, name, profileImage }, lastMessage: last ? toMessage(last) : null }
        })
        .sort((one, other) =>
          (other.lastMessage?.createdAt ?? '').localeCompare(one.lastMessage?.createdAt ?? ''),
        )
      // Strictly older, so the row whose date became the cursor doesn't come again. A host without
      // messages counts as 1970 and so stays behind a present-day cursor.
      const isOlder = (sentAt: string | undefined) => !cursorDate || new Date(sentAt ?? 0) < cursorDate
      // Cut after the date filter, so that the page fills up with rows beyond the cursor. An empty
      // page ends the list with a null `nextDate`.
      const hosts = rows.filter(({ lastMessage }) => isOlder(lastMessage?.createdAt)).slice(0, pageSize)
      return {
        payload: { hosts },
        cursorParams: { pageSize, nextDate: hosts.at(-1)?.lastMessage?.createdAt ?? null },
      }
    },
  ),
  hostApi.get('member-messages', { query: cursorQuery }, ({ world, member, host, query }) => {
    const messages = messagesWith(world, member, host.id).map(toMessage)
    // `DESC` is the order in which the messages arrive here. `ASC` reverses the new array that
    // `map` made.
    const ordered = query.sort === 'ASC' ? messages.reverse() : messages
    const { page, nextCursorId } = cutAfter(ordered, query.cursorId, query.pageSize)
    return { payload: { messages: page }, cursorParams: { pageSize: query.pageSize, nextCursorId } }
  }),
  hostApi.post('member-messages', { body: record({ message: text }) }, ({ world, member, host, body }) =>
    sendToHost(world, member, host.id, body.message),
  ),
  hostApi.post('member-messages/read', {}, ({ world, member, host }) => readFromHost(world, member, host.id)),
  hostApi.post(
    'report-inappropriate-content',
    { body: record({ contentType: oneOf(...Object.values(ContentType)) }) },
    () => undefined,
  ),
]
