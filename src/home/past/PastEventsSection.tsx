/*
 * Loads the first page of the member's past events for their hosts and shows it under a header,
 * with a link to the full list when there is more. The host ids come from the member's hosts
 * context and feed both the query and its key, so another set of hosts is a separate cache entry.
 * One of four bodies is drawn below the header: skeleton, failure with a retry, empty message or
 * cards.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { SMALL_PAGE_SIZE } from '@/api/core/paging'
import { MemberEventsType } from '@/api/enumerations/memberEvents'
import { QUERY_MEMBER_EVENTS_PAST } from '@/api/queries/queryKeys'
import { STALE_TIME_15MIN } from '@/api/queries/staleTimes'
import { getEventKey } from '@/bookings/memberEvents/memberEventKinds'
import { useEventCardPressHandler } from '@/bookings/memberEvents/useEventCardPressHandler'
import { useMemberEvents } from '@/bookings/memberEvents/useMemberEvents'
import { LoadFailed } from '@/components/states/LoadFailed'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'
import { Screens } from '@/navigation/screens'
import { SectionHeader } from '@ui/cards/SectionHeader'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { ListEmptyComponent } from '@ui/lists/ListEmptyComponent'
import { Box } from '@ui/primitives/Box'
import { VStack } from '@ui/primitives/Stack'
import { SPACES } from '@ui/theme/spaces'

import { MemberPastEventCard } from './MemberPastEventCard'
import { PastEventsSectionSkeleton } from './PastEventsSectionSkeleton'

/** The member's latest past bookings, each with the way to review it. */
export function PastEventsSection() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  // One handler serves all the cards, so the hook runs once here and not once per event.
  const handleCardPress = useEventCardPressHandler()
  const { hostIds, isHostLoading } = useMemberHosts()
  const { data, isLoading, isLoadingError, hasNextPage, refetch } = useMemberEvents({
    queryKey: [QUERY_MEMBER_EVENTS_PAST, hostIds],
    type: MemberEventsType.PAST,
    hostIds,
    pageSize: SMALL_PAGE_SIZE,
    staleTime: STALE_TIME_15MIN,
    useReadonlyConnection: true,
  })
  // Later pages are ignored here, since the full list has its own screen. Before the first answer,
  // and after a failed first load, this is an empty list.
  const events = data?.pages[0]?.payload.events ?? []

  // Handed to the header only once loading is over and a further page exists; otherwise the cards
  // below are already the whole list.
  const showAll = () => navigation.navigate(Screens.ALL_MEMBER_EVENTS_LIST, { type: MemberEventsType.PAST })

  // The order of the checks matters: events is also empty while loading or after a failure, so
  // testing for emptiness first would tell a member with bookings that there are none.
  const getContent = () => {
    // The events are asked for by host, so the skeleton also stays until the hosts are known.
    if (isLoading || isHostLoading) return <PastEventsSectionSkeleton />
    if (isLoadingError) return <LoadFailed onRetry={() => void refetch()} />
    if (events.length === 0) {
      return (
        <ListEmptyComponent
          marginH={SPACES[24]}
          icon={PlavernIcon.CalendarOutline_20}
          title={t('No past bookings yet')}
          description={t('Your past bookings will show up here.')}
        />
      )
    }
    return (
      <VStack gap={SPACES[8]} marginH={SPACES[24]}>
        {events.map(event => (
          <MemberPastEventCard key={getEventKey({ event })} event={event} onCardPress={handleCardPress} />
        ))}
      </VStack>
    )
  }

  return (
    <Box>
      <SectionHeader
        title={t('Past bookings')}
        marginLeft={SPACES[24]}
        marginRight={SPACES[24]}
        linkText={t('See all')}
        linkOnPress={hasNextPage && !isLoading ? showAll : undefined}
      />
      {getContent()}
    </Box>
  )
}
