/*
 * Feeds the booking list screen with the current host's bookings, once for upcoming and once for
 * past ones. Both exports share one component, which derives the cache key and the query's options
 * from the type.
 */
import { DEFAULT_PAGE_SIZE } from '@/api/core/paging'
import { MemberEventsType } from '@/api/enumerations/memberEvents'
import {
  QUERY_HOST_EVENTS_ATTENDED_INFINITE,
  QUERY_HOST_EVENTS_UPCOMING_INFINITE,
} from '@/api/queries/queryKeys'
import { useMemberEvents } from '@/bookings/memberEvents/useMemberEvents'
import { withSheetProvider } from '@/components/sheets/withSheetProvider'
import { useHostContext } from '@/host/context/HostContext'
import { useChosenChildIds } from '@/host/memberHosts/useChosenChildIds'
import { SheetProviderContexts } from '@/navigation/sheets'

import { BookingListScreen } from './BookingListScreen'

/** The bookings at the current host, for the member and the chosen children. */
function HostBookingList({ type }: { type: MemberEventsType }) {
  const { hostId } = useHostContext()
  const childMemberIds = useChosenChildIds()
  const isPast = type === MemberEventsType.PAST
  // Host and children are part of the key as well, so a change of either reads its own cache entry
  // instead of another selection's pages.
  const listKey = isPast ? QUERY_HOST_EVENTS_ATTENDED_INFINITE : QUERY_HOST_EVENTS_UPCOMING_INFINITE

  // For upcoming bookings includeLateCancelled is undefined, not false, so the option is left
  // unset.
  const events = useMemberEvents({
    queryKey: [listKey, hostId, childMemberIds],
    type,
    hostIds: [hostId],
    childMemberIds,
    includeLateCancelled: isPast || undefined,
    pageSize: DEFAULT_PAGE_SIZE,
    useReadonlyConnection: true,
  })
  return <BookingListScreen type={type} events={events} isChildSelectorActive={childMemberIds.length > 0} />
}

/**
 * The cancel sheet is shown in the LIST_MODAL context, which this wrapper provides.
 */
export const AllHostUpcomingEventsList = withSheetProvider(
  () => <HostBookingList type={MemberEventsType.UPCOMING} />,
  SheetProviderContexts.LIST_MODAL,
)

/**
 * Needs no sheet provider, since past cards have no cancel handler.
 */
export function AllHostAttendedEventsList() {
  return <HostBookingList type={MemberEventsType.PAST} />
}
