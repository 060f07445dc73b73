/*
 * Shows the sessions of the chosen timeframe as an endless list of cards under collapsing headers,
 * with the filter bar beside it. The query's pages are flattened into one array, which feeds the
 * rows, the scroll logic and the empty state. The scroll hook supplies the list's ref and its
 * scroll and layout handlers, and asks for further pages itself when it looks for a bookable
 * session. Cards get their actions from a shared hook, while the bar only opens the filter screen.
 */
import { useNavigation } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'

import { useAuth } from '@/api/auth/AuthContext'
import { getIsBookAgainActiveForSession } from '@/bookings/availability/sessionState'
import { EmptyEventCard } from '@/bookings/eventCard/EmptyEventCard'
import { DEFAULT_EVENT_CARD_HEIGHT } from '@/bookings/eventCard/eventCardProps'
import { EventCardSkeleton } from '@/bookings/eventCard/EventCardSkeleton'
import { CollapsibleListPaddingHeader } from '@/components/lists/CollapsibleListPaddingHeader'
import { toListPaging } from '@/components/lists/toListPaging'
import { LoadFailed } from '@/components/states/LoadFailed'
import { useHost } from '@/host/context/useHost'
import { useChosenChildIds } from '@/host/memberHosts/useChosenChildIds'
import type { RootParamList } from '@/navigation/params'
import { Screens } from '@/navigation/screens'
import type { SpecialSessionType } from '@/sessions/filter/filterParams'
import { SessionFilterBar } from '@/sessions/schedule/SessionFilterBar'
import { getTimeframeKey } from '@/sessions/schedule/sessionTimeframe'
import { useSessionTimeframe } from '@/sessions/schedule/SessionTimeframeContext'
import { useCollapsibleHeader } from '@ui/collapsing-header/CollapsibleHeaderContext'
import { useScrollSharedValue } from '@ui/collapsing-header/ScrollSharedValueContext'
import { useScrollUpOnEmptyData } from '@ui/collapsing-header/useScrollUpOnEmptyData'
import { InfiniteList } from '@ui/lists/InfiniteList'
import { DEFAULT_LIST_ITEM_SPACING } from '@ui/lists/listSpacing'
import { createStyles } from '@ui/styles/createStyles'
import { SPACES } from '@ui/theme/spaces'

import { getSessionIds, ListSessionCard } from './ListSessionCard'
import { useCollapseDistance } from './useCollapseDistance'
import { useHostHasBoughtMembershipsWithGuestPasses } from './useHostHasBoughtMembershipsWithGuestPasses'
import { useHostSessions } from './useHostSessions'
import { useSessionCardActions } from './useSessionCardActions'
import { useSessionListScroll } from './useSessionListScroll'

/**
 * From the top of one card to the top of the next.
 */
const ROW_PITCH = DEFAULT_EVENT_CARD_HEIGHT + DEFAULT_LIST_ITEM_SPACING
/**
 * Lets the list compute positions instead of measuring them, so it can scroll to a row that isn't
 * rendered yet. This holds only while every card has the same height: with a height of 200 and a
 * spacing of 16, row 3 would begin at 3 × 216 = 648.
 */
const getItemLayout = (_: unknown, index: number) => ({
  length: DEFAULT_EVENT_CARD_HEIGHT,
  offset: ROW_PITCH * index,
  index,
})

/** The sessions of one page of the schedule, with the bar that names and filters them. */
export function SessionList({ type }: { type: SpecialSessionType }) {
  const navigation = useNavigation<NativeStackNavigationProp<RootParamList>>()
  const { timeframe } = useSessionTimeframe()
  const { host, hostId } = useHost()
  const { user } = useAuth()
  // Taken as false until the answer is there; the loading state below covers that time, so cards
  // don't first appear with the wrong button.
  const { hasActiveGuestPassMemberships = false, query: guestPassQuery } =
    useHostHasBoughtMembershipsWithGuestPasses()
  const sessionQuery = useHostSessions(type)
  const { data, isPending, isFetching, isLoadingError, refetch } = sessionQuery
  const cardActions = useSessionCardActions()

  // Empty both before the first page and when nothing matches; isLoading tells the two apart.
  const sessions = data?.pages.flatMap(({ payload }) => payload) ?? []
  // The minimum height belongs to the content's style, so it is taken out before the rest is
  // spread into the list as props.
  const { minHeight, ...scrolling } = useSessionListScroll(sessions, type, sessionQuery)
  // The last part covers a retry: after a failed first load the query is no longer pending, but it
  // has no data and is fetching again, so the skeleton replaces the error. A refetch with data
  // present keeps the cards in place.
  const isLoading = guestPassQuery.isPending || isPending || (!data && isFetching)
  // Waits for loading to end, as the array is also empty before the first answer and the headers
  // would move for nothing.
  useScrollUpOnEmptyData(!isLoading && sessions.length === 0)

  // Goes into each card's book-again flags along with the guest passes.
  const isChildSelectorActive = useChosenChildIds().length > 0

  // The key changes with the timeframe and mounts a fresh list, which then gets its first layout
  // again. Without a special type the list covers a single day, so its cards leave the date out.
  // The bar's count is the total reported by the first page, not the number of rows loaded so far,
  // and is undefined until that page arrives.
  return (
    <>
      <View style={styles.list}>
        <InfiniteList
          // Another day begins at its top.
          key={getTimeframeKey(timeframe, type)}
          {...scrolling}
          {...toListPaging(sessionQuery)}
          data={sessions}
          keyExtractor={session => String(getSessionIds(session).sessionId)}
          renderItem={({ item }) => (
            <ListSessionCard
              session={item}
              hostId={hostId}
              memberId={user.memberId}
              isBookAgainActive={getIsBookAgainActiveForSession({
                isChildSelectorActive,
                host,
                session: item,
                hasActiveGuestPassMemberships,
              })}
              host={host}
              hideDate={!type}
              {...cardActions}
            />
          )}
          getItemLayout={getItemLayout}
          initialNumToRender={4}
          // In visible heights: a quick scroll doesn't run out of cards.
          onEndReachedThreshold={2}
          maxToRenderPerBatch={4}
          windowSize={5}
          ListHeaderComponent={
            isLoading || sessions.length === 0 ? ShownHeadersPadding : CollapsibleListPaddingHeader
          }
          ListEmptyComponent={
            isLoadingError ? <LoadFailed onRetry={() => void refetch()} /> : <NoSessions type={type} />
          }
          contentContainerStyle={[styles.rows, { minHeight }]}
          isLoading={isLoading}
          loadingSkeleton={<EventCardSkeleton />}
        />
      </View>
      <SessionFilterBar
        eventsCount={data?.pages[0]?.pagination.totalCount}
        specialSessionType={type}
        onFilterIconPress={() =>
          navigation.navigate(Screens.SESSION_FILTER, {
            screen: Screens.SESSION_FILTER_ROOT,
            params: { specialSessionType: type },
          })
        }
      />
    </>
  )
}

/** What can't scroll begins right below the headers, wherever the last list has left them. */
function ShownHeadersPadding() {
  // Both shared values are read inside the animated style, so the padding follows the headers
  // without a render.
  const { totalAnimatedHeaderHeight } = useCollapsibleHeader()
  const { scrollValue } = useScrollSharedValue()
  const collapseDistance = useCollapseDistance()
  // The scroll value is held between 0 and the collapse distance. With headers of 300 and a
  // distance of 120, a scroll of 80 gives a padding of 220, and one of 500 stops at 180. A pull
  // below 0 counts as 0 and keeps the full 300.
  const style = useAnimatedStyle(() => ({
    paddingTop:
      totalAnimatedHeaderHeight.get() - Math.min(Math.max(0, scrollValue.get()), collapseDistance.get()),
  }))

  return <Animated.View style={style} />
}

/**
 * Only the list of a day suggests another date; a list of a special kind isn't bound to the chosen
 * day.
 */
function NoSessions({ type }: { type: SpecialSessionType }) {
  const { t } = useTranslation()
  return type ? (
    <EmptyEventCard label={t('No available sessions')} />
  ) : (
    <EmptyEventCard label={t('No available sessions for this date')} note={t('Try a different date')} />
  )
}

const styles = createStyles({
  list: { flex: 1, paddingHorizontal: SPACES[24] },
  // Keeps the last card clear of the bar below.
  rows: { paddingTop: DEFAULT_LIST_ITEM_SPACING, paddingBottom: SPACES[50] },
})
