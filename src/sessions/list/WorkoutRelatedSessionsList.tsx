import { useNavigation } from '@react-navigation/native'
import { useLayoutEffect } from 'react'

import { useAuth } from '@/api/auth/AuthContext'
import { DEFAULT_PAGE_SIZE } from '@/api/core/paging'
import { getWorkoutCompatibleHostSessions } from '@/api/operations/sessionsOfHost'
import { getNextPaginationParam } from '@/api/queries/nextPageRules'
import { QUERY_HOST_SESSIONS } from '@/api/queries/queryKeys'
import { usePlavernInfiniteQuery } from '@/api/queries/usePlavernInfiniteQuery'
import { EmptyEventCard } from '@/bookings/eventCard/EmptyEventCard'
import { EventCardSkeleton } from '@/bookings/eventCard/EventCardSkeleton'
import { getIsBookAgainActiveForSession } from '@/bookings/rules/sessionState'
import { toListPaging } from '@/components/lists/toListPaging'
import { LoadFailed } from '@/components/states/LoadFailed'
import { useHostContext } from '@/host/context/HostContext'
import { useHost } from '@/host/context/useHost'
import { useHostTranslation } from '@/host/wording/useHostTranslation'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { InfiniteList } from '@ui/lists/InfiniteList'
import { createStyles } from '@ui/styles/createStyles'
import { SPACES } from '@ui/theme/spaces'

import { getSessionIds, ListSessionCard } from './ListSessionCard'
import { useSessionCardActions } from './useSessionCardActions'

const BOTTOM_SPACE = 50

/** The host's sessions that go with a workout. */
export function WorkoutRelatedSessionsList() {
  const { t } = useHostTranslation()
  const navigation = useNavigation()
  const { workoutId } = useScreenParams(Screens.WORKOUT_RELATED_SESSIONS)
  const { user } = useAuth()
  const { timezone } = useHostContext()
  const { host, hostId } = useHost()
  const cardActions = useSessionCardActions()
  const sessions = usePlavernInfiniteQuery(
    [QUERY_HOST_SESSIONS, hostId, { workoutId }],
    getWorkoutCompatibleHostSessions({ hostId, timezone, pageSize: DEFAULT_PAGE_SIZE, workoutId }),
    { getNextPageParam: getNextPaginationParam, useReadonlyConnection: true },
  )

  const title = t('Related sessions', { wording: ['session'] })
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title])

  if (sessions.isLoadingError) return <LoadFailed onRetry={() => void sessions.refetch()} />
  return (
    <InfiniteList
      {...toListPaging(sessions)}
      data={sessions.data?.pages.flatMap(({ payload }) => payload)}
      keyExtractor={session => String(getSessionIds(session).sessionId)}
      renderItem={({ item: session }) => (
        <ListSessionCard
          session={session}
          hostId={hostId}
          memberId={user.memberId}
          isBookAgainActive={getIsBookAgainActiveForSession({
            isChildSelectorActive: false,
            host,
            session,
            hasActiveGuestPassMemberships: false,
          })}
          showSpotsRemaining={host?.showSpotsRemaining}
          {...cardActions}
        />
      )}
      ListEmptyComponent={<EmptyEventCard label={t('No available sessions')} />}
      loadingSkeleton={<EventCardSkeleton />}
      style={styles.list}
      safeAreaBottom
      extraBottomSpace={BOTTOM_SPACE}
    />
  )
}

const styles = createStyles({ list: { paddingHorizontal: SPACES[24] } })
