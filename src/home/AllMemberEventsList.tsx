/*
 * Shows the member's bookings across all their hosts as one paged list, either the past or the
 * upcoming ones as the route asks.
 */
import { DEFAULT_PAGE_SIZE } from '@/api/core/paging'
import { MemberEventsType } from '@/api/enumerations/memberEvents'
import {
  QUERY_MEMBER_EVENTS_PAST_INFINITE,
  QUERY_MEMBER_EVENTS_UPCOMING_INFINITE,
} from '@/api/queries/queryKeys'
import { withSheetProvider } from '@/components/sheets/withSheetProvider'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'
import { Screens } from '@/navigation/screens'
import { SheetProviderContexts } from '@/navigation/sheets'
import { useScreenParams } from '@/navigation/useScreenParams'
import { BookingListScreen } from '@/bookings/lists/BookingListScreen'
import { useMemberEvents } from '@/bookings/memberEvents/useMemberEvents'

/** All upcoming or all past bookings, at all hosts. */
function MemberEventsList() {
  const { type } = useScreenParams(Screens.ALL_MEMBER_EVENTS_LIST)
  const { hostIds } = useMemberHosts()
  // The type isn't part of the query key itself, so these two names are what keeps past and
  // upcoming bookings in separate cache entries.
  const listKey =
    type === MemberEventsType.PAST ? QUERY_MEMBER_EVENTS_PAST_INFINITE : QUERY_MEMBER_EVENTS_UPCOMING_INFINITE

  // With the host ids in the key, a changed set of hosts gets a list of its own.
  const events = useMemberEvents({
    queryKey: [listKey, hostIds],
    type,
    hostIds,
    pageSize: DEFAULT_PAGE_SIZE,
    useReadonlyConnection: true,
  })
  return <BookingListScreen type={type} events={events} showHost />
}

/**
 * The lazy import in homeScreens picks this export by its name.
 */
export const AllMemberEventsList = withSheetProvider(MemberEventsList, SheetProviderContexts.LIST_MODAL)
