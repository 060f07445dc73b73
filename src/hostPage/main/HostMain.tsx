/*
 * Stacks the sections of a host's page in one scrolled list with pull to refresh. A load error of
 * the counts, a last minute offer and the reservation section come first when they apply, then
 * upcoming and past bookings. The sections fetch their own data, while one shared reload serves
 * the pull and the retry buttons that this component hands out.
 */
import { useNavigation } from '@react-navigation/native'
import { RefreshControl } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { getLatestMemberSpotfillerAttempt } from '@/api/operations/spotfillerAttempts'
import { QUERY_MEMBER_SPOTFILLER_ATTEMPT_LATEST } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { UpcomingEventsSection } from '@/bookings/memberEvents/UpcomingEventsSection'
import { CollapsibleListPaddingHeader } from '@/components/lists/CollapsibleListPaddingHeader'
import { LoadFailed } from '@/components/states/LoadFailed'
import { isCorvaneHost } from '@/customizations/hostSwitches'
import { useHostContext } from '@/host/context/HostContext'
import { useChosenChildIds } from '@/host/memberHosts/useChosenChildIds'
import { useHostEntitiesCount } from '@/host/tabs/useHostEntitiesCount'
import { useHostTabList } from '@/host/tabs/useHostTabList'
import { AttendedEventsSection } from '@/hostPage/pastBookings/AttendedEventsSection'
import { useAttendedEvents } from '@/hostPage/pastBookings/useAttendedEvents'
import { Screens } from '@/navigation/screens'
import { ScrolledScreenContent } from '@ui/layout/ScrolledScreenContent'
import { Box } from '@ui/primitives/Box'
import { VStack } from '@ui/primitives/Stack'
import { SPACES } from '@ui/theme/spaces'

import { CorvaneBookSection } from './CorvaneBookSection'
import { SpotfillerOfferSection } from './SpotfillerOfferSection'
import { UpcomingEventsCarouselEmptyComponent } from './UpcomingEventsCarouselEmptyComponent'
import { useRefreshHost } from './useRefreshHost'

/** The floating selector must not cover what comes last. */
const SELECTOR_SPACE = 72

/** What a host's page opens on: the member's bookings there. */
export function HostMain() {
  const navigation = useNavigation()
  // Added to the space for the selector: an inset of 34 gives a bottom padding of 106.
  const { bottom } = useSafeAreaInsets()
  const { hostId } = useHostContext()
  // Narrows the upcoming bookings to the children chosen for this host.
  const childIds = useChosenChildIds()
  // The offset belongs to the refresh control, while the rest of these props go to the scrolled
  // content.
  const { progressViewOffset, ...list } = useHostTabList()
  const refresh = useRefreshHost(hostId)
  // A retry does the same as a pull, so it refreshes the whole page and not just the section that
  // failed. It does nothing while onRefresh is absent.
  const reload = () => refresh.onRefresh?.()
  // Read here only for its failure. The message for it gives way when past bookings failed too, or
  // the page would show two retry buttons that do the same.
  const { isLoadingError: haveCountsFailed } = useHostEntitiesCount()
  const { isLoadingError: haveAttendedFailed } = useAttendedEvents()
  // Only the data is taken, so loading and failure leave no trace on the page. An answer without a
  // latestAttempt shows nothing either.
  const { data: offer } = useLatestOffer()

  return (
    <ScrolledScreenContent
      {...list}
      refreshControl={<RefreshControl {...refresh} progressViewOffset={progressViewOffset} />}
    >
      <CollapsibleListPaddingHeader>
        <VStack gap={SPACES[16]} paddingTop={SPACES[16]} paddingBottom={bottom + SELECTOR_SPACE}>
          {/* The schedule's tab is missing then. Failed past bookings offer the same. */}
          {haveCountsFailed && !haveAttendedFailed && <LoadFailed onRetry={reload} />}
          {offer?.latestAttempt && (
            <Box paddingH={SPACES[24]}>
              <SpotfillerOfferSection spotfillerAttempt={offer.latestAttempt} />
            </Box>
          )}
          {isCorvaneHost(hostId) && (
            <Box paddingH={SPACES[24]}>
              <CorvaneBookSection />
            </Box>
          )}
          <UpcomingEventsSection
            hostIds={[hostId]}
            hostSelectedMemberChildren={childIds}
            emptyComponent={<UpcomingEventsCarouselEmptyComponent />}
            onRetry={reload}
            onSeeAllPress={() => navigation.navigate(Screens.HOST_UPCOMING_EVENTS_LIST)}
          />
          <Box paddingH={SPACES[24]}>
            <AttendedEventsSection onRetry={reload} />
          </Box>
        </VStack>
      </CollapsibleListPaddingHeader>
    </ScrolledScreenContent>
  )
}

/** Silent: nobody misses an offer that they haven't heard of. */
const useLatestOffer = () => {
  // The query key matches the one that useRefreshHost lists as stale, so a pull also asks for the
  // offer again. Change both together.
  const { hostId } = useHostContext()
  return usePlavernQuery(
    [QUERY_MEMBER_SPOTFILLER_ATTEMPT_LATEST, hostId],
    getLatestMemberSpotfillerAttempt({ hostId }),
  )
}
