import { useAuth } from '@/api/auth/AuthContext'
import { CursorPaginationSort, MessageDirections } from '@/api/enumerations/wire'
import { getChatList } from '@/api/operations/chats'
import { nextCursorWhileFull } from '@/api/queries/nextPageRules'
import { QUERY_MEMBER_MESSAGES } from '@/api/queries/queryKeys'
import { STALE_TIME_5MIN } from '@/api/queries/staleTimes'
import { usePlavernInfiniteQuery } from '@/api/queries/usePlavernInfiniteQuery'
import type { ChatListRow } from '@/api/records/feed'
import { useHostChoices } from '@/host/memberHosts/HostChoicesContext'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'

const PAGE_SIZE = 50

type ConversationsArgs = {
  /** Nothing for all of them: the inbox and its mark on the tab then share one entry. */
  searchQuery?: string
  staleTime?: number
  onError?: undefined
}

/** The member's conversations with the followed hosts that aren't blocked, the latest first. */
export const useConversations = ({ searchQuery, ...options }: ConversationsArgs) => {
  const { user } = useAuth()
  const { allowedFollowingHosts } = useMemberHosts()
  const { blockedHosts } = useHostChoices()
  const hostIds = allowedFollowingHosts.map(({ id }) => id)

  const query = usePlavernInfiniteQuery(
    [QUERY_MEMBER_MESSAGES, user.memberId, hostIds, searchQuery],
    getChatList({ pageSize: PAGE_SIZE, sort: CursorPaginationSort.DESC, searchQuery, hostIds }),
    {
      ...options,
      enabled: hostIds.length > 0,
      keepPreviousData: true,
      getNextPageParam: nextCursorWhileFull({
        list: 'hosts',
        cursor: 'nextDate',
        defaultPageSize: PAGE_SIZE,
      }),
    },
  )

  const rows = query.data?.pages.flatMap(page => page.payload.hosts) ?? []
  return {
    conversations: rows.flatMap(({ host, lastMessage }) =>
      host && !blockedHosts.includes(host.id) ? [{ host, lastMessage }] : [],
    ),
    query,
    /** Without a host nothing is asked for. */
    isAsked: hostIds.length > 0,
  }
}

/** The host wrote last, and the member hasn't read it. */
export const isUnread = ({ lastMessage }: Pick<ChatListRow, 'lastMessage'>) =>
  lastMessage?.messageDirection === MessageDirections.INCOMING && !lastMessage.readAt

/** Sees the latest conversations, and whatever more of them the inbox has loaded. */
export const useHasUnreadMessages = () =>
  // What could not be loaded the inbox says itself.
  useConversations({ staleTime: STALE_TIME_5MIN, onError: undefined }).conversations.some(isUnread)
