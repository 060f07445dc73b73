/*
 * Loads the conversations page by page for the hosts the member follows, then flattens the pages
 * into one list and drops the blocked hosts. The query itself is returned too, so that callers can
 * page, refresh and read its state.
 */
import { useAuth } from '@/api/auth/AuthContext'
import { CursorPaginationSort } from '@/api/enumerations/wire'
import { getChatList } from '@/api/operations/chats'
import { nextCursorWhileFull } from '@/api/queries/nextPageRules'
import { QUERY_MEMBER_MESSAGES } from '@/api/queries/queryKeys'
import { usePlavernInfiniteQuery } from '@/api/queries/usePlavernInfiniteQuery'
import { useHostChoices } from '@/host/memberHosts/HostChoicesContext'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'

const PAGE_SIZE = 50

type ConversationsArgs = { searchQuery?: string; staleTime?: number }

/** The member's conversations with the followed hosts that aren't blocked, the latest first. */
export const useConversations = ({ searchQuery, ...options }: ConversationsArgs) => {
  const { user } = useAuth()
  const { allowedFollowingHosts } = useMemberHosts()
  const { blockedHosts } = useHostChoices()
  const hostIds = allowedFollowingHosts.map(({ id }) => id)

  // Host ids and search text are part of the key, so a change of either starts another entry;
  // keepPreviousData leaves the old rows up until the new ones arrive. The stale time is not in
  // the key, so callers that differ only in it share one entry.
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

  // Blocking is applied here and not in the request, so a page of 50 can show fewer rows.
  const rows = query.data?.pages.flatMap(page => page.payload.hosts) ?? []
  return {
    conversations: rows.filter(({ host }) => !blockedHosts.includes(host.id)),
    query,
    /** Without a host nothing is asked for. */
    isAsked: hostIds.length > 0,
  }
}
