import { useAuth } from '@/api/auth/AuthContext'
import { CursorPaginationSort } from '@/api/enumerations/wire'
import { getChatList } from '@/api/operations/chats'
import { nextCursorWhileFull } from '@/api/queries/nextPageRules'
import { QUERY_MEMBER_MESSAGES } from '@/api/queries/queryKeys'
import { usePlavernInfiniteQuery } from '@/api/queries/usePlavernInfiniteQuery'
import { toListPaging } from '@/components/lists/toListPaging'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'

const PAGE_SIZE = 50

/** The conversations as the inbox lists them, and what its list needs to page and refresh. */
export const useChatList = (searchQuery: string) => {
  const { user } = useAuth()
  const { allowedFollowingHosts, hostsMap, isHostLoading, blockedHosts } = useMemberHosts()
  const hostIds = allowedFollowingHosts.map(({ id }) => id)

  const query = usePlavernInfiniteQuery(
    [QUERY_MEMBER_MESSAGES, user.memberId, hostIds, searchQuery],
    getChatList({ pageSize: PAGE_SIZE, sort: CursorPaginationSort.DESC, searchQuery, hostIds }),
    {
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
    chats: rows
      .filter(({ host }) => !blockedHosts.includes(host.id))
      // The app may know the host by another name.
      .map(row => ({ ...row, host: hostsMap[row.host.id] ?? row.host })),
    isFailed: query.isError && !query.data,
    retry: () => void query.refetch(),
    ...toListPaging(query),
    // Without a host nothing is asked for.
    isLoading: isHostLoading || (hostIds.length > 0 && query.isPending),
  }
}
