/*
 * Loads a conversation page by page, with the latest messages first, and keeps it open to messages
 * that arrive live.
 */
import { useAuth } from '@/api/auth/AuthContext'
import { CursorPaginationSort } from '@/api/enumerations/wire'
import { getMessagesWithHost } from '@/api/operations/messages'
import { nextCursorWhileFull } from '@/api/queries/nextPageRules'
import { QUERY_MEMBER_HOST_MESSAGES } from '@/api/queries/queryKeys'
import { useLongListQuery } from '@/api/queries/useLongListQuery'

/**
 * Both the request and the rule for the next cursor use this size, so they can't disagree about
 * what a full page is.
 */
const PAGE_SIZE = 50

const getNextCursor = nextCursorWhileFull({
  list: 'messages',
  cursor: 'nextCursorId',
  defaultPageSize: PAGE_SIZE,
})

/** The messages between the member and a host, the latest first. Live ones are put in front of them. */
export const useChatMessages = (hostId: number) => {
  const { user } = useAuth()

  // The member's id is part of the key, so that two accounts on one device don't share cached
  // messages.
  return useLongListQuery(
    [QUERY_MEMBER_HOST_MESSAGES, user.memberId, hostId],
    getMessagesWithHost({ hostId, pageSize: PAGE_SIZE, sort: CursorPaginationSort.DESC }),
    {
      useReadonlyConnection: true,
      isGrowingLive: true,
      getItems: ({ payload }) => payload.messages,
      getNextPageParam: ({ lastPage }) => getNextCursor(lastPage),
    },
  )
}
