/*
 * Lists the scores of one exercise by date, below a chart of the same exercise. The list and the
 * chart read their data separately and share only the exercise's id. The chosen period is held
 * here and handed to the chart, which reports a change back.
 */
import dayjs from 'dayjs'
import { useState } from 'react'

import { DATE_FORMAT } from '@/api/core/dateFormats'
import type { MobileV3WorkoutComponentsControllerListMemberScoringsChartPeriod as Period } from '@/api/enumerations/generated'
import { RowList } from '@/components/lists/RowList'
import { useHostTranslation } from '@/host/wording/useHostTranslation'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { useScreenTitle } from '@/navigation/useScreenTitle'
import { useExerciseScores } from '@/workouts/workoutReads'
import { TableViewItem } from '@ui/tables/TableViewItem'
import { Text } from '@ui/text/Text'

import { toKeptScore } from '../scoring/scoreValue'
import { useWorkoutScoringFormatters } from '../scoring/useWorkoutScoringFormatters'
import { WorkoutScoringsChart } from './WorkoutScoringsChart'

/** All that the member has scored in one exercise. */
export function WorkoutComponentScoringsList() {
  const { t } = useHostTranslation()
  // These params come from the list of scored exercises, which passes both the id and the name.
  const { workoutComponentItemId, workoutComponentItemName: title } = useScreenParams(
    Screens.WORKOUT_COMPONENT_DETAIL,
  )
  useScreenTitle(title)
  const { formatScoringRow } = useWorkoutScoringFormatters()
  // The list renders its header anew once the first scores arrive.
  const [period, setPeriod] = useState<Period>(30)
  // Takes no period: another period changes the chart, while the list goes on showing the same
  // scores.
  const scorings = useExerciseScores(workoutComponentItemId)

  return (
    <RowList
      query={scorings}
      keyExtractor={({ workoutId }) => String(workoutId)}
      renderItem={({ item }) => (
        <TableViewItem
          text={dayjs(item.date).format(DATE_FORMAT)}
          rightElement={
            <Text>{formatScoringRow({ ...item, primaryValue: toShownValue(item.primaryValue) })}</Text>
          }
        />
      )}
      ListHeaderComponent={
        <WorkoutScoringsChart
          workoutComponentItemId={workoutComponentItemId}
          period={period}
          onPeriodChange={setPeriod}
        />
      }
      emptyComponentText={t('No completed workouts yet', { wording: ['workout'] })}
    />
  )
}

/** "12.50" is 12.5. What is no plain number, such as "3+5", stays as the member typed it. */
const toShownValue = (value: string) => {
  // Number knows only the point as a decimal sign, so a comma is replaced first: "12,50" becomes
  // "12.50" and then 12.5. The separator of the member's language comes back in formatScoringRow.
  const number = Number(toKeptScore(value))
  // Number makes 0 of a blank text, so blanks are sorted out by the trim and returned as they are.
  // "3+5" gives NaN and is returned unchanged too.
  return value.trim() && Number.isFinite(number) ? String(number) : value
}
