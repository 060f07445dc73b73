import { useIsFocused } from '@react-navigation/native'
import { type InfiniteData, useMutation, useQueryClient } from '@tanstack/react-query'
import { useEffect, useEffectEvent, useRef } from 'react'

import { useAuth } from '@/api/auth/AuthContext'
import { useApi } from '@/api/environments/AppEnvironmentContext'
import type { ChatListPage } from '@/api/operations/chats'
import { postMarkMessagesRead } from '@/api/operations/messages'
import { QUERY_MEMBER_MESSAGES } from '@/api/queries/queryKeys'
import { useServerErrorToast } from '@/api/queries/useServerErrorToast'
import { useIsAppActive } from '@/updates/useIsAppActive'

const READING_TIME_MS = 1000

/** Tells the server, and every list of chats, that the member has seen the host's latest message. */
export const useReadMark = (hostId: number, latestHostMessageId: number | undefined) => {
  const { user } = useAuth()
  const { authenticatedApi: api } = useApi()
  const queryClient = useQueryClient()
  const isFocused = useIsFocused()
  const isSeen = useIsAppActive() && isFocused
  const markedId = useRef<number>(undefined)

  // By itself, and so unlike what the member does: it must not take away what a refused message is told by.
  const { mutate } = useMutation({
    mutationFn: () => postMarkMessagesRead({ hostId })({ api, user }),
    onError: useServerErrorToast(),
    onSuccess: () => {
      const queryKey = [QUERY_MEMBER_MESSAGES, user.memberId]
      const now = new Date().toISOString()
      queryClient.setQueriesData<InfiniteData<ChatListPage>>(
        { queryKey },
        list => list && markChatRead(list, hostId, now),
      )
      // A list that is on its way may have left before.
      void queryClient.invalidateQueries({
        queryKey,
        predicate: ({ state }) => state.fetchStatus === 'fetching',
      })
    },
  })

  const markRead = useEffectEvent(() => {
    markedId.current = latestHostMessageId
    mutate()
  })
  useEffect(() => {
    if (!isSeen || latestHostMessageId === undefined || latestHostMessageId === markedId.current) return
    const timer = setTimeout(() => markRead(), READING_TIME_MS)
    return () => clearTimeout(timer)
  }, [isSeen, latestHostMessageId, hostId])
}

const markChatRead = (
  list: InfiniteData<ChatListPage>,
  hostId: number,
  now: string,
): InfiniteData<ChatListPage> => ({
  ...list,
  pages: list.pages.map(page => ({
    ...page,
    payload: {
      hosts: page.payload.hosts.map(row =>
        row.host?.id === hostId && row.lastMessage
          ? { ...row, lastMessage: { ...row.lastMessage, readAt: row.lastMessage.readAt ?? now } }
          : row,
      ),
    },
  })),
})
