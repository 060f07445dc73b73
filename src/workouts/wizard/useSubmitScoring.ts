import { useRef } from 'react'

import {
  QUERY_HOST_WORKOUT,
  QUERY_HOST_WORKOUTS,
  QUERY_MEMBER_HOST_WORKOUT_COMPONENTS,
  QUERY_MEMBER_HOST_WORKOUT_COMPONENTS_LEADERBOARD,
  QUERY_MEMBER_HOST_WORKOUT_COMPONENTS_SCORINGS,
  QUERY_MEMBER_HOST_WORKOUT_COMPONENTS_SCORINGS_CHART,
  QUERY_MEMBER_HOST_WORKOUT_SCORINGS,
  QUERY_MEMBER_HOST_WORKOUT_SCORINGS_COUNT,
} from '@/api/queries/queryKeys'
import { useInvalidateQueries } from '@/api/queries/useInvalidateQueries'
import { useSingleMutation } from '@/api/queries/useSingleMutation'
import type { Workout, WorkoutScoringComponent } from '@/api/records/workouts'
import { useHostContext } from '@/host/context/HostContext'

import { submitScoring } from './submitScoring'
import { createWizardState, type WizardState } from './wizardState'

type Scoring = Pick<WizardState, 'note' | 'scorings'>

const findOthers = (scorings: WorkoutScoringComponent[], known: WorkoutScoringComponent[]) =>
  scorings.filter(scoring => !known.some(other => JSON.stringify(other) === JSON.stringify(scoring)))

/** Steps that aren't scored the same before and now. */
const findChangedSteps = (before: WorkoutScoringComponent[], now: WorkoutScoringComponent[]) =>
  [...findOthers(before, now), ...findOthers(now, before)].map(({ workoutComponentId }) => workoutComponentId)

/** Saves the scores of a workout, or changes those that the member has saved before. */
export const useSubmitScoring = (workout: Workout, { onSuccess }: { onSuccess: () => void }) => {
  const { hostId } = useHostContext()
  const invalidateQueries = useInvalidateQueries()

  /** As it was opened, and all that was sent: what the member takes back after a lost answer may have arrived. */
  const versions = useRef<Scoring[]>([createWizardState(workout)])

  return useSingleMutation(
    ({ note, scorings }: Scoring) => {
      const earlier = versions.current
      versions.current = [...earlier, { note, scorings }]
      return submitScoring({
        hostId,
        workoutId: workout.id,
        note: earlier.some(version => version.note !== note) ? note : undefined,
        scorings,
        changedStepIds: [
          ...new Set(earlier.flatMap(version => findChangedSteps(version.scorings, scorings))),
        ],
      })
    },
    {
      onSuccess,
      // Also after a failure: the scores may have arrived, or others may have been saved elsewhere.
      onSettled: () =>
        void invalidateQueries(
          [QUERY_HOST_WORKOUT, workout.id],
          [QUERY_HOST_WORKOUTS, hostId],
          [QUERY_MEMBER_HOST_WORKOUT_COMPONENTS, hostId],
          [QUERY_MEMBER_HOST_WORKOUT_COMPONENTS_LEADERBOARD, hostId],
          [QUERY_MEMBER_HOST_WORKOUT_COMPONENTS_SCORINGS, hostId],
          [QUERY_MEMBER_HOST_WORKOUT_COMPONENTS_SCORINGS_CHART],
          [QUERY_MEMBER_HOST_WORKOUT_SCORINGS, hostId],
          [QUERY_MEMBER_HOST_WORKOUT_SCORINGS_COUNT, hostId],
        ),
    },
  )
}
