/*
 * Shows the name of the current step above a row of equally wide bars, whose colours tell the
 * current step, the scored ones and the rest apart.
 */
import type { WorkoutComponent, WorkoutScoringComponent } from '@/api/records/workouts'
import { Box } from '@ui/primitives/Box'
import { HStack, VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

interface WorkoutWizardStepperProps {
  steps: readonly WorkoutComponent[]
  activeIndex: number
  scorings: readonly WorkoutScoringComponent[]
}

/** The name of the step, and a bar for each one. */
export function WorkoutWizardStepper({ steps, activeIndex, scorings }: WorkoutWizardStepperProps) {
  // The current step wins over a scored one. With index 1 active and scores for the first two
  // steps, the first bar is primary, the second dark gray and the others light. Scores are matched
  // by component id and not by position, so a step without one stays light even if it lies before
  // the current step.
  const getColor = ({ id }: WorkoutComponent, index: number) => {
    if (index === activeIndex) return COLORS.gray[700]
    const isCompleted = scorings.some(({ workoutComponentId }) => workoutComponentId === id)
    return isCompleted ? COLORS.primary[500] : COLORS.gray[200]
  }

  return (
    <VStack gap={SPACES[12]} paddingH={SPACES[24]} paddingBottom={SPACES[12]}>
      <Text variant="bodyBold" textAlign="center" role="heading">
        {steps[activeIndex]?.componentItem.name}
      </Text>
      <HStack gap={SPACES[4]}>
        {steps.map((step, index) => (
          <Box
            key={step.id}
            flex={1}
            height={SPACES[4]}
            borderRadius={RADIUS_PX.full}
            backgroundColor={getColor(step, index)}
          />
        ))}
      </HStack>
    </VStack>
  )
}
