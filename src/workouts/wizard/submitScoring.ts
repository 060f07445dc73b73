import { onlyOnce } from '@/api/clients/onlyOnce'
import { authenticatedRequest } from '@/api/core/request'
import { getWorkout, saveWorkoutScoring, updateWorkoutScoring } from '@/api/operations/workouts'
import type { WorkoutScoringComponent } from '@/api/records/workouts'

import { createWizardState, type WizardState } from './wizardState'

type ScoringArgs = Pick<WizardState, 'note' | 'scorings'> & {
  hostId: number
  workoutId: number
  /** Steps whose scores the member has changed here. Others stay as another phone may have saved them meanwhile. */
  changedStepIds: number[]
}

/** Changes the scores that are saved by now. Answers whether there are any. */
const changeSavedScoring = ({ hostId, workoutId, note, scorings, changedStepIds }: ScoringArgs) =>
  authenticatedRequest(async connection => {
    const { workoutScoring } = await getWorkout({ hostId, workoutId })(connection)
    if (!workoutScoring) return false

    const saved = createWizardState({ workoutScoring })
    const isChanged = ({ workoutComponentId }: WorkoutScoringComponent) =>
      changedStepIds.includes(workoutComponentId)
    await updateWorkoutScoring({
      hostId,
      workoutScoringId: workoutScoring.id,
      note: note ?? saved.note,
      workoutScoringComponents: [
        ...saved.scorings.filter(scoring => !isChanged(scoring)),
        ...scorings.filter(isChanged),
      ],
    })(connection)
    return true
  })

/** A workout has one scoring: what another phone or a lost answer has left there is changed. */
export const submitScoring = onlyOnce(
  (scoring: ScoringArgs) =>
    authenticatedRequest(async connection => {
      if (await changeSavedScoring(scoring)(connection)) return
      const { hostId, workoutId, note, scorings } = scoring
      await saveWorkoutScoring({ hostId, workoutId, note, workoutScoringComponents: scorings })(connection)
    }),
  changeSavedScoring,
)
