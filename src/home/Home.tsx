/*
 * Builds the home page from two blocks: a white one with the title and the choice of hosts, and a
 * grey one with bookings and favourite videos. The hosts are read once here, and their state
 * decides whether the page shows its sections or a single failure message. Pulling down and
 * retrying run the same refresh. A two-coloured layer behind the page continues its colours where
 * it is pulled past its ends.
 */
import { useNavigation } from '@react-navigation/native'
import { RefreshControl, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { useAuth } from '@/api/auth/AuthContext'
import { MemberEventsType } from '@/api/enumerations/memberEvents'
import {
  QUERY_MEMBER_EVENTS_PAST,
  QUERY_MEMBER_EVENTS_UPCOMING,
  QUERY_MEMBER_FAVORITE_VIDEOS,
  QUERY_MEMBER_HOSTS_FOLLOWING,
} from '@/api/queries/queryKeys'
import { useRefreshOnPull } from '@/components/lists/useRefreshOnPull'
import { LoadFailed } from '@/components/states/LoadFailed'
import { isHiddenForTestAccount } from '@/customizations/hostSwitches'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'
import { HostSelector } from '@/host/selector/HostSelector'
import { useOpenHostSearch } from '@/host/selector/useOpenHostSearch'
import { Screens } from '@/navigation/screens'
import { useOpenHost } from '@/bookings/memberEvents/useOpenHost'
import { UpcomingEventsSection } from '@/bookings/memberEvents/UpcomingEventsSection'
import { useCodePushInstallOnBackground } from '@/updates/useCodePushInstallOnBackground'
import { ScrolledScreenContent } from '@ui/layout/ScrolledScreenContent'
import { VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { FavoriteVideosSection } from './favorites/FavoriteVideosSection'
import { HomeTitle } from './HomeTitle'
import { PastEventsSection } from './past/PastEventsSection'
import { UpcomingEventsEmptyComponent } from './UpcomingEventsEmptyComponent'
import { useBookNow } from './useBookNow'

/**
 * Comes on top of the bottom inset: an inset of 34 leaves 54 below the last section, and no inset
 * still leaves 20.
 */
const END_SPACE = 20

/** The first tab: the member's hosts and bookings. */
export function Home() {
  const navigation = useNavigation()
  const { user } = useAuth()
  // The top inset is used twice: it keeps the title clear of the status bar, as the white block
  // reaches up behind it, and it moves the refresh spinner down by as much.
  const { top, bottom } = useSafeAreaInsets()
  const { hosts, hostIds, isHostLoading, isHostFailed } = useMemberHosts()
  const openHost = useOpenHost()
  const openHostSearch = useOpenHostSearch()
  const bookNow = useBookNow()
  // The empty key is a prefix of every query key, so it matches all queries. The favourites key
  // listed below is the one useFirstFavoriteVideos reads under; the two have to change together.
  const refresh = useRefreshOnPull({
    // Everything.
    stale: [[]],
    awaited: [
      QUERY_MEMBER_EVENTS_UPCOMING,
      QUERY_MEMBER_FAVORITE_VIDEOS,
      QUERY_MEMBER_EVENTS_PAST,
      QUERY_MEMBER_HOSTS_FOLLOWING,
    ],
  })
  useCodePushInstallOnBackground()

  // A failure counts only when there is nothing to show and no read is running. With two hosts at
  // hand and a failed later read, the page stays as it is. When this is true, the grey block stays
  // empty, so that the one message above stands for the whole page.
  const hasFailed = hosts.length === 0 && !isHostLoading && isHostFailed
  // The background comes first, as later siblings are drawn over earlier ones.
  return (
    <>
      <HomeBackground />
      <ScrolledScreenContent
        refreshControl={<RefreshControl {...refresh} progressViewOffset={top} />}
        contentContainerStyle={styles.page}
      >
        <VStack backgroundColor={COLORS.white} paddingTop={top} paddingBottom={SPACES[16]}>
          <HomeTitle />
          {hasFailed ? (
            <LoadFailed onRetry={() => refresh.onRefresh?.()} />
          ) : (
            <HostSelector onPress={openHost} onHostSearchPress={openHostSearch} />
          )}
        </VStack>
        <VStack
          flexGrow={1}
          backgroundColor={COLORS.gray[100]}
          gap={SPACES[16]}
          paddingTop={SPACES[16]}
          paddingBottom={bottom + END_SPACE}
        >
          {!hasFailed && (
            <>
              <UpcomingEventsSection
                hostIds={hostIds}
                isHostLoading={isHostLoading}
                emptyComponent={
                  <UpcomingEventsEmptyComponent
                    hosts={hosts}
                    onBookNow={() => void bookNow()}
                    onHostSearchPress={openHostSearch}
                  />
                }
                onSeeAllPress={() =>
                  navigation.navigate(Screens.ALL_MEMBER_EVENTS_LIST, { type: MemberEventsType.UPCOMING })
                }
              />
              {!isHiddenForTestAccount(user.email) && <FavoriteVideosSection />}
              <PastEventsSection />
            </>
          )}
        </VStack>
      </ScrolledScreenContent>
    </>
  )
}

/** Shows behind the page when it is pulled past its ends: white above, grey below, as the page is there. */
function HomeBackground() {
  // The halves meet in the middle of the screen, where the page covers the seam. A pull at the top
  // uncovers just the white half, one at the end just the grey half.
  return (
    <View style={styles.background}>
      <View style={styles.upper} />
      <View style={styles.lower} />
    </View>
  )
}

/**
 * Growing the page to at least the height of the screen gives the grey block room to grow in turn.
 * Without it, a short page would end early and show the background's seam.
 */
const styles = createStyles({
  page: { flexGrow: 1 },
  background: { position: 'absolute', top: 0, bottom: 0, left: 0, right: 0 },
  upper: { flex: 1, backgroundColor: COLORS.white },
  lower: { flex: 1, backgroundColor: COLORS.gray[100] },
})
