/*
 * Reads the first page of past events at the current host and reduces the paged result to a plain
 * list with its load state. The host comes from the context and the children from the current
 * choice; both are in the query key, so another host or choice is a separate query.
 */
import { SMALL_PAGE_SIZE } from '@/api/core/paging'
import { MemberEventsType } from '@/api/enumerations/memberEvents'
import { QUERY_HOST_EVENTS_ATTENDED } from '@/api/queries/queryKeys'
import { STALE_TIME_15MIN } from '@/api/queries/staleTimes'
import { useHostContext } from '@/host/context/HostContext'
import { useMemberEvents } from '@/bookings/memberEvents/useMemberEvents'
import { useChosenChildIds } from '@/host/memberHosts/useChosenChildIds'

/** The latest past bookings at the current host, of the member and of the selected children. */
export const useAttendedEvents = () => {
  const { hostId } = useHostContext()
  const childMemberIds = useChosenChildIds()

  const { data, isPending, isLoadingError } = useMemberEvents({
    queryKey: [QUERY_HOST_EVENTS_ATTENDED, hostId, childMemberIds],
    type: MemberEventsType.PAST,
    hostIds: [hostId],
    childMemberIds,
    includeLateCancelled: true,
    pageSize: SMALL_PAGE_SIZE,
    staleTime: STALE_TIME_15MIN,
  })
  // The list is also empty while loading and after a failure, so callers need both flags to tell
  // these from having no bookings.
  return { events: data?.pages[0]?.payload.events ?? [], isPending, isLoadingError }
}
