/*
 * Fetches a small page of past events at the current host, in descending order and with late
 * cancellations, and returns them as a flat array with the loading flags.
 */
import { SMALL_PAGE_SIZE } from '@/api/core/paging'
import { MemberEventsType } from '@/api/enumerations/memberEvents'
import { CursorPaginationSort } from '@/api/enumerations/wire'
import { getMemberEvents } from '@/api/operations/memberEvents'
import { QUERY_HOST_EVENTS_ATTENDED } from '@/api/queries/queryKeys'
import { STALE_TIME_15MIN } from '@/api/queries/staleTimes'
import { usePlavernInfiniteQuery } from '@/api/queries/usePlavernInfiniteQuery'
import { useHostContext } from '@/host/context/HostContext'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'

/** The latest past bookings at the current host, of the member and of the selected children. */
export const useAttendedEvents = () => {
  const { hostId } = useHostContext()
  const { getHostSelectedMemberChildren } = useMemberHosts()
  const childMemberIds = getHostSelectedMemberChildren(hostId)

  // Host and children are in the key, so another selection of children gets its own request and
  // cache entry.
  const { data, isPending, isLoadingError } = usePlavernInfiniteQuery(
    [QUERY_HOST_EVENTS_ATTENDED, hostId, childMemberIds],
    getMemberEvents({
      type: MemberEventsType.PAST,
      hostIds: [hostId],
      childMemberIds,
      includeLateCancelled: true,
      sort: CursorPaginationSort.DESC,
      pageSize: SMALL_PAGE_SIZE,
    }),
    { staleTime: STALE_TIME_15MIN },
  )
  // Reads the first page alone. The array is also empty while loading and after a failed first
  // load, so callers must check both flags before they take it to mean no bookings.
  return { events: data?.pages[0]?.payload.events ?? [], isPending, isLoadingError }
}
