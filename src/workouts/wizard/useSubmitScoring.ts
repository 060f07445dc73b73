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
import type { WizardState } from './wizardState'

type Scoring = Pick<WizardState, 'note' | 'scorings'>

const toStepIds = (scorings: WorkoutScoringComponent[] = []) =>
  scorings.map(({ workoutComponentId }) => workoutComponentId)

/** Saves the scores of a workout, or changes those that the member has saved before. */
export const useSubmitScoring = (
  { id: workoutId, workoutScoring }: Workout,
  { onSuccess }: { onSuccess: () => void },
) => {
  const { hostId } = useHostContext()
  const invalidateQueries = useInvalidateQueries()

  const seenStepIds = useRef(toStepIds(workoutScoring?.workoutScoringComponents))

  return useSingleMutation(
    ({ note, scorings }: Scoring) => {
      // What the member takes back after a lost answer has been sent already.
      seenStepIds.current = [...new Set([...seenStepIds.current, ...toStepIds(scorings)])]
      return submitScoring({ hostId, workoutId, note, scorings, seenStepIds: seenStepIds.current })
    },
    {
      onSuccess,
      // Also after a failure: the scores may have arrived, or others may have been saved elsewhere.
      onSettled: () =>
        void invalidateQueries(
          [QUERY_HOST_WORKOUT, workoutId],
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
