/*
 * Lists the components of a workout as table rows, together with the member's scoring if there is
 * one. The hook makes the rows from the steps and the scoring components, and a press on a row
 * opens the leaderboard of that component.
 */
import { useNavigation } from '@react-navigation/native'
import dayjs from 'dayjs'
import { useTranslation } from 'react-i18next'

import { DATE_TIME_FORMAT_LONG } from '@/api/core/dateFormats'
import type { Workout } from '@/api/records/workouts'
import { Screens } from '@/navigation/screens'
import { TitledSection } from '@ui/cards/TitledSection'
import { TableView } from '@ui/tables/TableView'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'

import { useWorkoutStepsWithScoringTableView } from './useWorkoutStepsWithScoringTableView'

/** The exercises; each leads to everybody's scores. */
export function WorkoutComponents({
  components,
  workoutScoring,
}: Pick<Workout, 'components' | 'workoutScoring'>) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const items = useWorkoutStepsWithScoringTableView({
    workoutSteps: components,
    scoringComponents: workoutScoring?.workoutScoringComponents,
    // The id is that of the step in this workout, while the name comes from the item inside it.
    onPress: ({ id, componentItem }) =>
      navigation.navigate(Screens.WORKOUT_COMPONENT_LEADERBOARD, {
        workoutComponentId: id,
        workoutComponentItemName: componentItem.name,
      }),
  })

  // The scoring picks the title, and its creation time the line below. An unscored workout gets
  // "Components" and no time.
  return (
    <TitledSection title={workoutScoring ? t('Your scoring') : t('Components')}>
      {!!workoutScoring?.createdAt && (
        <Text variant="caption1" color={COLORS.blacks[100]}>
          {dayjs(workoutScoring.createdAt).format(DATE_TIME_FORMAT_LONG)}
        </Text>
      )}
      <TableView items={items} />
    </TitledSection>
  )
}
