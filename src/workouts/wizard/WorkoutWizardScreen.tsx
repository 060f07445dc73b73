import { DetailLoadFailed } from '@/components/detail/DetailLoadFailed'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { Skeleton } from '@ui/skeleton/Skeleton'

import { useWorkout } from '../detail/useWorkout'
import { WorkoutWizard } from './WorkoutWizard'

/** Loads the workout that the member goes through. */
export function WorkoutWizardScreen() {
  const { workoutId, isScoringEdit } = useScreenParams(Screens.WORKOUT_WIZARD)
  const { data: workout, isLoadingError, refetch } = useWorkout(workoutId)

  if (isLoadingError) return <DetailLoadFailed onRetry={() => void refetch()} />
  // An older copy may not know the scores yet that are to be edited.
  if (!workout || (isScoringEdit && !workout.workoutScoring)) return <Skeleton height="100%" />
  return <WorkoutWizard workout={workout} />
}
