import type { QueryClient } from '@tanstack/react-query'

import type { MessagesPage } from '@/api/operations/messages'
import type { LongList } from '@/api/queries/longList'
import { QUERY_MEMBER_HOST_MESSAGES, QUERY_MEMBER_MESSAGES } from '@/api/queries/queryKeys'
import type { MemberMessage } from '@/api/records/messages'
import type { Socket } from '@/platform/socket/types'

type Chat = LongList<MemberMessage, MessagesPage>
type LiveMessage = MemberMessage & { hostId: number }

type Following = {
  queryClient: QueryClient
  memberId: number
  /** The member was connected before: what came since is told by no event. */
  isReopened: boolean
}

/** Keeps the cached conversations in step with what the server tells of new and read messages. */
export const followInbox = (socket: Socket, { queryClient, memberId, isReopened }: Following) => {
  const refreshChatList = () =>
    void queryClient.invalidateQueries({ queryKey: [QUERY_MEMBER_MESSAGES, memberId] })
  const changeChat = (hostId: number, change: (chat: Chat) => Chat) => {
    const queryKey = [QUERY_MEMBER_HOST_MESSAGES, memberId, hostId]
    queryClient.setQueriesData<Chat>({ queryKey }, chat => chat && change(chat))
    // An answer that is on its way may have left before this happened.
    void queryClient.invalidateQueries({
      queryKey,
      predicate: ({ state }) => state.data === undefined || state.fetchStatus === 'fetching',
    })
  }

  let mayHaveMissed = isReopened
  socket.on('connect_error', () => {
    mayHaveMissed = true
  })
  socket.on('connect', () => {
    if (mayHaveMissed) {
      refreshChatList()
      void queryClient.invalidateQueries({ queryKey: [QUERY_MEMBER_HOST_MESSAGES, memberId] })
    }
    mayHaveMissed = true
  })

  socket.on('inbox-message-new', (messages: LiveMessage[]) => {
    refreshChatList()
    messages.forEach(message => changeChat(message.hostId, chat => addMessage(chat, message)))
  })
  socket.on('inbox-message-read', (hostId: number) => {
    refreshChatList()
    const now = new Date().toISOString()
    changeChat(hostId, chat => ({ ...chat, items: chat.items.map(message => markRead(message, now)) }))
  })
}

/** The newest message stands in front, and nowhere twice. */
const addMessage = (chat: Chat, message: LiveMessage): Chat => ({
  ...chat,
  items: [message, ...chat.items.filter(({ id }) => id !== message.id)],
})

const markRead = (message: MemberMessage, now: string): MemberMessage =>
  message.readAt ? message : { ...message, readAt: now }
