/*
 * Sums up the workout before it is sent: a heading with the time, a table of the steps with their
 * scores, and a field for a note. Scores and note belong to the parent, which also draws the
 * submit button. Each edit of the note goes up at once, and a press on a table row reports its
 * index, so that the parent can go back to that step.
 */
import dayjs from 'dayjs'
import { useState } from 'react'
import { useWindowDimensions } from 'react-native'

import { DATE_TIME_FORMAT_LONG } from '@/api/core/dateFormats'
import type { WorkoutComponent, WorkoutScoringComponent } from '@/api/records/workouts'
import { useHostTranslation } from '@/host/wording/useHostTranslation'
import { LoadingIcon } from '@ui/buttons/LoadingIcon'
import { Separator } from '@ui/cards/Separator'
import { TextArea } from '@ui/inputs/TextArea'
import { KeyboardAvoidingView } from '@ui/layout/KeyboardAvoidingView'
import { ScrolledScreenContent } from '@ui/layout/ScrolledScreenContent'
import { VStack } from '@ui/primitives/Stack'
import { createStyles } from '@ui/styles/createStyles'
import { TableView } from '@ui/tables/TableView'
import { Text } from '@ui/text/Text'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { useWorkoutStepsWithScoringTableView } from '../detail/useWorkoutStepsWithScoringTableView'
import { getScoringSlots } from './wizardState'

interface WorkoutWizardCompleteProps {
  steps: readonly WorkoutComponent[]
  scorings: readonly WorkoutScoringComponent[]
  note?: string
  onNoteChange: (note: string) => void
  /**
   * The parent takes the index as a position in `steps`, so the rows of the table have to keep
   * that order.
   */
  onStepPress: (index: number) => void
}

/** All scores once more, before they are sent. */
export function WorkoutWizardComplete({
  steps,
  scorings,
  note,
  onNoteChange,
  onStepPress,
}: WorkoutWizardCompleteProps) {
  const { t } = useHostTranslation()
  const { height } = useWindowDimensions()
  // Taken once on mounting, so the time doesn't move on while the member types a note. Going back
  // to a step unmounts this summary, and the next visit takes a new time. It is for display and
  // isn't part of what is submitted.
  const [completedAt] = useState(() => dayjs().format(DATE_TIME_FORMAT_LONG))
  const items = useWorkoutStepsWithScoringTableView({
    workoutSteps: steps,
    scoringComponents: scorings,
    showScoreAlways: true,
    onPress: (_, index) => onStepPress(index),
  })
  // True when nothing at all is scored although something could be. Four steps, two of them with
  // slots, and no scores show the hint; a single score hides it, and so does a workout in which no
  // step has slots.
  const isUnscored = scorings.length === 0 && steps.some(step => getScoringSlots(step).length > 0)

  // With 'handled', a tap on a table row reaches the row while the keyboard is open, where it
  // would otherwise just close the keyboard. The note field grows with its text between a tenth
  // and two fifths of the window: from 80 to 320 at a height of 800.
  return (
    <KeyboardAvoidingView style={styles.body}>
      <ScrolledScreenContent keyboardShouldPersistTaps="handled">
        <VStack gap={SPACES[16]} paddingH={SPACES[24]} paddingV={SPACES[16]}>
          <VStack gap={SPACES[8]} alignItems="center">
            <LoadingIcon checked checkmarkStrokeColor={COLORS.success[500]} />
            <Text variant="headline" role="heading">
              {t('Workout completed', { wording: ['workout'] })}
            </Text>
            <Text variant="caption1" color={COLORS.blacks[100]}>
              {completedAt}
            </Text>
          </VStack>
          <Separator />
          {isUnscored && (
            <VStack
              padding={SPACES[16]}
              borderRadius={RADIUS_PX.xl}
              backgroundColor={COLORS.neutralAlpha[500]}
            >
              <Text variant="footnote">
                {t(
                  'You did not fill out any scoring. You can get back to a specific step by clicking on a step in table below.',
                )}
              </Text>
            </VStack>
          )}
          <TableView items={items} />
          <TextArea
            value={note}
            onChangeText={onNoteChange}
            placeholder={t('Any additional note (will be visible to the host)...')}
            nativeAreaProps={{ minHeight: height / 10, maxHeight: (height * 2) / 5 }}
          />
        </VStack>
      </ScrolledScreenContent>
    </KeyboardAvoidingView>
  )
}

const styles = createStyles({ body: { flex: 1 } })
