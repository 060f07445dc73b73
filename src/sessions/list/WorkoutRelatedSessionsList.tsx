/*
 * Lists the host's sessions that suit the workout named in the screen's parameters. It uses the
 * same cards and card actions as the schedule, but neither its filter nor its collapsing headers.
 * Paging, the empty state and the skeleton are left to the paged list, which gets the query itself
 * as well as the flattened rows.
 */
import { useAuth } from '@/api/auth/AuthContext'
import { getIsBookAgainActiveForSession } from '@/bookings/availability/sessionState'
import { EmptyEventCard } from '@/bookings/eventCard/EmptyEventCard'
import { EventCardSkeleton } from '@/bookings/eventCard/EventCardSkeleton'
import { PagedList } from '@/components/lists/PagedList'
import { useHost } from '@/host/context/useHost'
import { useHostTranslation } from '@/host/wording/useHostTranslation'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { useScreenTitle } from '@/navigation/useScreenTitle'
import { Box } from '@ui/primitives/Box'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { getSessionIds, ListSessionCard } from './ListSessionCard'
import { useSessionsWithWorkout } from './useHostSessions'
import { useSessionCardActions } from './useSessionCardActions'

const BOTTOM_SPACE = 50

/** The host's sessions that go with a workout. */
export function WorkoutRelatedSessionsList() {
  const { t } = useHostTranslation()
  // The only input of the screen; together with the current host it determines the query.
  const { workoutId } = useScreenParams(Screens.WORKOUT_RELATED_SESSIONS)
  const { user } = useAuth()
  const { host, hostId } = useHost()
  const cardActions = useSessionCardActions()
  const sessions = useSessionsWithWorkout(workoutId)

  // The title goes through the host's translation, so that a host with its own word for a session
  // sees that word.
  useScreenTitle(t('Related sessions', { wording: ['session'] }))

  // Items stay undefined until the first page is there, unlike an empty array, which means that
  // nothing was found. Book-again flags are worked out with no child selected and no guest passes,
  // so this screen doesn't wait for the guest pass query.
  return (
    <Box flex={1} paddingH={SPACES[24]} backgroundColor={COLORS.gray[100]}>
      <PagedList
        query={sessions}
        items={sessions.data?.pages.flatMap(({ payload }) => payload)}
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
            host={host}
            {...cardActions}
          />
        )}
        ListEmptyComponent={<EmptyEventCard label={t('No available sessions')} />}
        loadingSkeleton={<EventCardSkeleton />}
        extraBottomSpace={BOTTOM_SPACE}
      />
    </Box>
  )
}
