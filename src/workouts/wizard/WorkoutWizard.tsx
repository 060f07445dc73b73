import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'

import type { Workout } from '@/api/records/workouts'
import { ScreenHeader } from '@/components/modals/ScreenHeader'
import { Button } from '@ui/buttons/Button'
import { ButtonSize, ButtonVariant } from '@ui/buttons/buttonLooks'
import { IconButton } from '@ui/buttons/IconButton'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { FixedFooter } from '@ui/layout/FixedFooter'
import { ScreenContent } from '@ui/layout/ScreenContent'
import { Box } from '@ui/primitives/Box'
import { HStack } from '@ui/primitives/Stack'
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

/** Leads through a workout, step by step; the scores are sent at the end. */
export function WorkoutWizard({ workout }: { workout: Workout }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const [state, setState] = useState(() => createWizardState(workout))
  const { mutate: submit, isLoading: isSubmitPending } = useSubmitScoring(workout, {
    onSuccess: () => {
      // The member may have left before the answer came.
      if (navigation.isFocused()) navigation.goBack()
    },
  })

  const { components: steps } = workout
  const { index, stage, typed, scorings, note } = state
  const step = steps[index]
  const isAtEnd = stage === WorkoutWizardStage.CONFIRMATION || !step
  const isIncomplete =
    stage === WorkoutWizardStage.SCORING &&
    Boolean(step && getScoringSlots(step).some(({ place }) => !typed[place]))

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
        onClose={navigation.goBack}
      />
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
                aria-label={t('Back')}
                icon={PlavernIcon.ArrowLeftOutline_20}
                variant={ButtonVariant.SUBTLE}
                schema="secondary"
                size={ButtonSize.LARGE}
                onPress={() => setState(goToPrevious)}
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
    </ScreenContent>
  )
}
