import { useAuth } from '@/api/auth/AuthContext'
import { CursorPaginationSort } from '@/api/enumerations/wire'
import { getChatList } from '@/api/operations/chats'
import { nextCursorWhileFull } from '@/api/queries/nextPageRules'
import { QUERY_MEMBER_MESSAGES } from '@/api/queries/queryKeys'
import { STALE_TIME_5MIN } from '@/api/queries/staleTimes'
import { usePlavernInfiniteQuery } from '@/api/queries/usePlavernInfiniteQuery'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'

import { isUnread } from './chatList/isUnread'

const PAGE_SIZE = 50

/** A host that isn't blocked wrote last, and the member hasn't read it. Sees the 50 latest conversations. */
export const useHasUnreadMessages = () => {
  const { user } = useAuth()
  const { allowedFollowingHosts, blockedHosts } = useMemberHosts()
  const hostIds = allowedFollowingHosts.map(({ id }) => id)

  const { data } = usePlavernInfiniteQuery(
    [QUERY_MEMBER_MESSAGES, user.memberId, hostIds],
    getChatList({ pageSize: PAGE_SIZE, sort: CursorPaginationSort.DESC, hostIds }),
    {
      enabled: hostIds.length > 0,
      staleTime: STALE_TIME_5MIN,
      keepPreviousData: true,
      getNextPageParam: nextCursorWhileFull({
        list: 'hosts',
        cursor: 'nextDate',
        defaultPageSize: PAGE_SIZE,
      }),
    },
  )

  const conversations = data?.pages.flatMap(page => page.payload.hosts) ?? []
  return conversations.some(row => !blockedHosts.includes(row.host.id) && isUnread(row))
}
