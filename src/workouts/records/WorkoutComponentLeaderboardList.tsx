/*
 * Lists the scores for one workout component, which the screen's params name by id. The rows keep
 * the order in which the query delivers them; nothing is sorted here.
 */
import { useTranslation } from 'react-i18next'

import { useAuth } from '@/api/auth/AuthContext'
import { RowList } from '@/components/lists/RowList'
import { ParticipantRow } from '@/components/people/ParticipantRow'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { useScreenTitle } from '@/navigation/useScreenTitle'
import { useLeaderboard } from '@/workouts/workoutReads'
import { Text } from '@ui/text/Text'

import { useWorkoutScoringFormatters } from '../scoring/useWorkoutScoringFormatters'

/** Everybody's scores of one step of a workout, the best first. */
export function WorkoutComponentLeaderboardList() {
  const { t } = useTranslation()
  // Compared with the member of each entry, to mark the row of the one who is signed in.
  const { memberId } = useAuth().user
  // The name travels with the id, so the title is there before any score has loaded.
  const { workoutComponentId, workoutComponentItemName: title } = useScreenParams(
    Screens.WORKOUT_COMPONENT_LEADERBOARD,
  )
  useScreenTitle(title)
  const { formatScoringRow } = useWorkoutScoringFormatters()
  // Rows are keyed by memberId, so a member may appear only once in the result.
  const leaderboard = useLeaderboard(workoutComponentId)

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
