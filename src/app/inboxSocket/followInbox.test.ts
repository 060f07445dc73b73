/*
 * Checks followInbox against a real query cache, with a plain event emitter in place of the
 * socket. openChats fills the cache and starts the following, then a test emits the server's
 * events by hand and looks at the cached messages or at the invalidated flag. Handlers of an
 * emitter run at once, so the expectations can follow an emit without waiting. No query is
 * observed here, so an invalidated one stays marked instead of being fetched again.
 */
import { EventEmitter } from 'node:events'

import { QueryClient } from '@tanstack/react-query'

import { QUERY_MEMBER_HOST_MESSAGES } from '@/api/queries/queryKeys'

import { followInbox } from './followInbox'

const MEMBER = 7
const READ = '2026-01-01T10:00:00.000Z'

const chatKey = (hostId: number) => [QUERY_MEMBER_HOST_MESSAGES, MEMBER, hostId]
/**
 * Only message 1 counts as read; any other id gives an unread one.
 */
const message = (id: number, hostId = 1) => ({ id, hostId, readAt: id === 1 ? READ : null })

const follow = (cache: QueryClient, isReopened = false) => {
  const socket = new EventEmitter()
  followInbox(Object.assign(socket, { disconnect: () => undefined }), {
    queryClient: cache,
    memberId: MEMBER,
    isReopened,
  })
  return socket
}

const openChats = (...hostIds: number[]) => {
  // Nothing observes these queries, and an infinite gcTime keeps the cache from dropping them or
  // leaving a timer behind.
  const cache = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } })
  const socket = follow(cache)
  for (const hostId of hostIds) {
    const messages = [message(2, hostId), message(1, hostId)]
    cache.setQueryData(chatKey(hostId), { items: messages })
  }
  type Chat = { items: ReturnType<typeof message>[] }
  const messagesOf = (hostId: number) => cache.getQueryData<Chat>(chatKey(hostId))?.items
  return {
    cache,
    socket,
    messagesOf,
    idsOf: (hostId: number) => messagesOf(hostId)?.map(({ id }) => id),
  }
}

it('puts new messages in front of their own chats, the latest first and none twice', () => {
  const { socket, idsOf } = openChats(1, 2)
  // Messages 3 and 4 are put in front one after the other, which gives 4, 3, 2, 1. Message 2 is
  // already in chat 2, so it replaces its earlier copy.
  socket.emit('inbox-message-new', [message(3), message(4), message(2, 2)])

  expect(idsOf(1)).toEqual([4, 3, 2, 1])
  expect(idsOf(2)).toEqual([2, 1])
})

it('leaves a chat without loaded messages to its next fetch, which brings the older ones too', () => {
  const { cache, socket, idsOf } = openChats()
  // Creates the query without data, like a chat whose first fetch hasn't answered yet.
  cache.getQueryCache().build(cache, { queryKey: chatKey(1) })
  socket.emit('inbox-message-new', [message(3)])

  expect(idsOf(1)).toBeUndefined()
  expect(cache.getQueryState(chatKey(1))?.isInvalidated).toBe(true)
})

it('marks a chat as read, and keeps the time of what was read before', () => {
  const { socket, messagesOf } = openChats(1)
  socket.emit('inbox-message-read', 1)

  expect(messagesOf(1)).toEqual([{ ...message(2), readAt: expect.stringMatching(/Z$/) }, message(1)])
})

// The columns are the name, isReopened, the events in order, and whether the chat ends up
// invalidated.
it.each([
  ['a first connection missed nothing', false, ['connect'], false],
  [
    'after a first connection that came late the chats are read again',
    false,
    ['connect_error', 'connect'],
    true,
  ],
  ['after a broken connection too', false, ['connect', 'connect'], true],
  ['after one that was opened anew with a renewed token too', true, ['connect'], true],
])('%s', (_, isReopened, events, isReadAgain) => {
  const { cache } = openChats(1)
  // A second socket on the same cache; the one from openChats stays silent, so the result comes
  // from this one alone.
  const socket = follow(cache, isReopened)
  events.forEach(event => socket.emit(event))

  expect(cache.getQueryState(chatKey(1))?.isInvalidated).toBe(isReadAgain)
})
