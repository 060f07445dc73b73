/*
 * Loads a workout and leads the member from step to step up to a summary, where the scores are
 * sent. One state object holds the position, the stage, the typed text, the collected scores and
 * the note. The buttons replace it through the functions of the wizard state, and the render picks
 * the stage that fits. The screen mounts the wizard once the data is fresh enough, and a
 * successful submit closes it.
 */
import { useNavigation, usePreventRemove } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'

import { useIsReadSinceOpened } from '@/api/queries/useIsReadSinceOpened'
import type { Workout } from '@/api/records/workouts'
import { ScreenHeader } from '@/components/modals/ScreenHeader'
import { useIsAtRest } from '@/components/screens/useIsAtRest'
import { LoadFailed } from '@/components/states/LoadFailed'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { useWorkout } from '@/workouts/workoutReads'
import { Button } from '@ui/buttons/Button'
import { ButtonSize, ButtonVariant } from '@ui/buttons/buttonLooks'
import { IconButton } from '@ui/buttons/IconButton'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { FixedFooter } from '@ui/layout/FixedFooter'
import { ScreenContent } from '@ui/layout/ScreenContent'
import { Box } from '@ui/primitives/Box'
import { HStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

import { ScoringStage } from './ScoringStage'
import { useSubmitScoring } from './useSubmitScoring'
import {
  createWizardState,
  getScoringSlots,
  goToNext,
  goToPrevious,
  goToStep,
  WorkoutWizardStage,
} from './wizardState'
import { WorkoutStage } from './WorkoutStage'
import { WorkoutWizardComplete } from './WorkoutWizardComplete'
import { WorkoutWizardStepper } from './WorkoutWizardStepper'

/** Once: a second press, or an answer to a member who has left, must not close the screen below. */
const useLeave = () => {
  const navigation = useNavigation()
  return () => {
    // Focus is asked for at the time of the call and not of the render. The first `goBack` takes
    // the focus away, so a second call finds the screen unfocused and does nothing.
    if (navigation.isFocused()) navigation.goBack()
  }
}

/** Loads the workout that the member goes through. */
export function WorkoutWizardScreen() {
  const leave = useLeave()
  const { workoutId, isScoringEdit } = useScreenParams(Screens.WORKOUT_WIZARD)
  const query = useWorkout(workoutId)
  const { data: workout, isError, refetch } = query
  // An older copy may lack scores that are saved by now.
  const isCurrent = useIsReadSinceOpened(query)
  // An edit also waits until the workout carries its saved scoring, while a first scoring can do
  // without one. As long as a condition fails, the member sees the skeleton, or the retry if the
  // read has failed, even when an older copy is at hand.
  if (workout && isCurrent && (workout.workoutScoring || !isScoringEdit)) {
    return <WorkoutWizard openedWorkout={workout} />
  }

  return (
    <ScreenContent safeAreaTop safeAreaBottom={false} backgroundColor={COLORS.white}>
      <ScreenHeader backgroundColor={COLORS.white} onClose={leave} />
      {isError ? <LoadFailed onRetry={() => void refetch()} /> : <Skeleton height="100%" />}
    </ScreenContent>
  )
}

/** Leads through a workout, step by step; the scores are sent at the end. */
function WorkoutWizard({ openedWorkout }: { openedWorkout: Workout }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const leave = useLeave()
  // Scores that are saved elsewhere meanwhile must not be replaced unseen.
  const [workout] = useState(openedWorkout)
  // The initializer runs on the first render, so a later read of the workout doesn't overwrite
  // what the member has typed. A workout with a saved scoring starts with its scores and note.
  const [state, setState] = useState(() => createWizardState(workout))
  // A ref, because the guard below has to see the change at once. A state would show it after the
  // next render, which is too late for the `leave` that follows directly.
  const isSaved = useRef(false)
  const { mutate: submit, isLoading: isSubmitPending } = useSubmitScoring(workout, {
    // The flag has to be set before leaving: the submit may still count as pending at this moment,
    // and the guard would then hold back the wizard's own `goBack`.
    onSuccess: () => {
      isSaved.current = true
      leave()
    },
  })
  // Who left earlier would lose the scores if they don't arrive.
  usePreventRemove(isSubmitPending, ({ data }) => {
    // The guard has already stopped the action when this runs. Once the scores are saved the same
    // action is dispatched again; before that it is dropped and the member stays.
    if (isSaved.current) navigation.dispatch(data.action)
  })

  const { components: steps } = workout
  const { index, stage, typed, scorings, note } = state
  // Undefined past the last step, and also for a workout without components. Both count as the
  // end, so an empty workout opens directly at the summary.
  const step = steps[index]
  // The text changes with the step as well as with the stage, so each move is noticed. The body
  // takes no touches until the hook reports rest.
  const isAtRest = useIsAtRest(`${index}-${stage}`)
  const isAtEnd = stage === WorkoutWizardStage.CONFIRMATION || !step
  // Blocks the next button until each slot of the step holds a value. With three slots and two of
  // them typed it stays disabled, and the member can fill the third or skip the scoring.
  const isIncomplete =
    stage === WorkoutWizardStage.SCORING &&
    Boolean(step && getScoringSlots(step).some(({ place }) => !typed[place]))

  // Skip and next both call `goToNext`; just the next button is held back by missing values. The
  // title counts from one, so index 0 of 5 steps reads as 1 of 5. While the submit is pending the
  // header gets no close handler.
  return (
    <ScreenContent safeAreaTop safeAreaBottom={false} backgroundColor={COLORS.white}>
      <ScreenHeader
        title={
          isAtEnd
            ? undefined
            : t('{{activeStepNumber}} of {{stepsLength}}', {
                activeStepNumber: index + 1,
                stepsLength: steps.length,
              })
        }
        backgroundColor={COLORS.white}
        onClose={isSubmitPending ? undefined : leave}
      />
      <Box flex={1} pointerEvents={isAtRest ? 'auto' : 'none'}>
        {isAtEnd ? (
          <WorkoutWizardComplete
            steps={steps}
            scorings={scorings}
            note={note}
            onNoteChange={text => setState(shown => ({ ...shown, note: text }))}
            onStepPress={position => setState(shown => goToStep(shown, steps, position))}
          />
        ) : (
          <>
            <WorkoutWizardStepper steps={steps} activeIndex={index} scorings={scorings} />
            {stage === WorkoutWizardStage.SCORING ? (
              <ScoringStage
                // Begins at the first value of each step.
                key={step.id}
                step={step}
                typed={typed}
                setState={setState}
                onSkip={() => setState(shown => goToNext(shown, steps))}
              />
            ) : (
              <WorkoutStage step={step} />
            )}
          </>
        )}
        <FixedFooter backgroundColor={COLORS.white}>
          {isAtEnd ? (
            <Button
              size={ButtonSize.LARGE}
              loading={isSubmitPending}
              onPress={() => submit({ note, scorings })}
            >
              {t('Submit as completed')}
            </Button>
          ) : (
            <HStack gap={SPACES[8]}>
              {index > 0 && (
                <IconButton
                  accessibilityLabel={t('Back')}
                  icon={PlavernIcon.ArrowLeftOutline_20}
                  variant={ButtonVariant.SUBTLE}
                  schema="secondary"
                  size={ButtonSize.LARGE}
                  onPress={() => setState(shown => goToPrevious(shown, steps))}
                />
              )}
              <Box flex={1}>
                <Button
                  size={ButtonSize.LARGE}
                  trailingIcon={PlavernIcon.ArrowRightOutline_20_1}
                  disabled={isIncomplete}
                  onPress={() => setState(shown => goToNext(shown, steps))}
                >
                  {t('Next')}
                </Button>
              </Box>
            </HStack>
          )}
        </FixedFooter>
      </Box>
    </ScreenContent>
  )
}
