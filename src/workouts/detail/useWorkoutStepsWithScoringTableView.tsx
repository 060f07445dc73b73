/*
 * Turns the steps of a workout into row data for a table and pairs each step with its scoring by
 * the step's id. The formatters make one text of that scoring, which goes on the right of the row,
 * before a chevron. It draws only these right-hand elements itself; the caller renders the rows.
 */
import { WorkoutScoringType } from '@/api/enumerations/generated'
import type { WorkoutComponent, WorkoutScoringComponent } from '@/api/records/workouts'
import { Icon } from '@ui/icons/Icon'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { Box } from '@ui/primitives/Box'
import { HStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import type { TableViewItemData } from '@ui/tables/TableViewItem'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { useWorkoutScoringFormatters } from '../scoring/useWorkoutScoringFormatters'

/**
 * Generic, so that onPress hands back the caller's own step type and not the bare
 * WorkoutComponent.
 */
type StepsTable<Step extends WorkoutComponent> = {
  workoutSteps: readonly Step[]
  scoringComponents?: readonly WorkoutScoringComponent[]
  /** A dash for steps without a score. */
  showScoreAlways?: boolean
  onPress?: (step: Step, index: number) => void
}

/** The steps of a workout as table rows, with the member's scores. */
export const useWorkoutStepsWithScoringTableView = <Step extends WorkoutComponent>({
  workoutSteps,
  scoringComponents = [],
  showScoreAlways = false,
  onPress,
}: StepsTable<Step>): TableViewItemData[] => {
  const { formatScoringRow } = useWorkoutScoringFormatters()

  return workoutSteps.map((step, index) => {
    const { id, componentItem } = step
    // The first match counts if a step has several scorings.
    const scoring = scoringComponents.find(({ workoutComponentId }) => workoutComponentId === id)
    // The scoring is spread last, so its fields win over those of the same name in the component
    // item. A step without a scoring gives undefined and one without values an empty string; both
    // count as no score below.
    const score = scoring && formatScoringRow({ ...componentItem, ...scoring })
    // A step whose primary type is NONE can't be pressed, even when the caller passes onPress.
    const isPressable = Boolean(onPress) && componentItem.primaryScoringType !== WorkoutScoringType.NONE

    return {
      key: String(id),
      text: componentItem.name,
      rightElement: (showScoreAlways || score || isPressable) && (
        <HStack alignItems="center" gap={SPACES[4]}>
          {score ? (
            <Text color={COLORS.darkAlpha[500]} textAlign="right" style={styles.score}>
              {score}
            </Text>
          ) : (
            showScoreAlways && <Dash />
          )}
          <Icon name={PlavernIcon.ChevronRightOutline_20} size="sm" color={COLORS.blacks[500]} />
        </HStack>
      ),
      onPress: isPressable ? () => onPress?.(step, index) : undefined,
    }
  })
}

function Dash() {
  return <Box height={SPACES[1]} width={SPACES[16]} backgroundColor={COLORS.darkAlpha[500]} />
}

/**
 * Lets a long score shrink, so that the icon keeps its place in the row.
 */
const styles = createStyles({ score: { flexShrink: 1 } })
