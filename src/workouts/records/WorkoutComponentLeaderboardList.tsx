import { useTranslation } from 'react-i18next'

import { useAuth } from '@/api/auth/AuthContext'
import { DEFAULT_PAGE_SIZE } from '@/api/core/paging'
import { getWorkoutComponentLeaderboard } from '@/api/operations/workouts'
import { getNextPaginationParam } from '@/api/queries/nextPageRules'
import { QUERY_MEMBER_HOST_WORKOUT_COMPONENTS_LEADERBOARD } from '@/api/queries/queryKeys'
import { usePlavernInfiniteQuery } from '@/api/queries/usePlavernInfiniteQuery'
import { RowList } from '@/components/lists/RowList'
import { ParticipantRow } from '@/components/people/ParticipantRow'
import { useHostContext } from '@/host/context/HostContext'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { useScreenTitle } from '@/navigation/useScreenTitle'
import { Text } from '@ui/text/Text'

import { useWorkoutScoringFormatters } from '../scoring/useWorkoutScoringFormatters'

/** Everybody's scores of one step of a workout, the best first. */
export function WorkoutComponentLeaderboardList() {
  const { t } = useTranslation()
  const { hostId } = useHostContext()
  const { memberId } = useAuth().user
  const { workoutComponentId, workoutComponentItemName: title } = useScreenParams(
    Screens.WORKOUT_COMPONENT_LEADERBOARD,
  )
  useScreenTitle(title)
  const { formatScoringRow } = useWorkoutScoringFormatters()
  const leaderboard = usePlavernInfiniteQuery(
    [QUERY_MEMBER_HOST_WORKOUT_COMPONENTS_LEADERBOARD, hostId, workoutComponentId],
    getWorkoutComponentLeaderboard({ hostId, workoutComponentId, pageSize: DEFAULT_PAGE_SIZE }),
    { getNextPageParam: getNextPaginationParam },
  )

  return (
    <RowList
      query={leaderboard}
      keyExtractor={entry => String(entry.memberId)}
      renderItem={({ item }) => (
        <ParticipantRow
          participant={item}
          isMe={item.memberId === memberId}
          rightElement={<Text>{formatScoringRow(item)}</Text>}
        />
      )}
      emptyComponentText={t('No completed scorings yet')}
    />
  )
}
