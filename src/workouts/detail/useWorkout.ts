/*
 * Reads one workout of the host in context; the workout's id is in the query key, so each workout
 * has its own entry.
 */
import { getWorkout } from '@/api/operations/workouts'
import { QUERY_HOST_WORKOUT } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { useHostContext } from '@/host/context/HostContext'

export const useWorkout = (workoutId: number) => {
  const { hostId } = useHostContext()
  return usePlavernQuery([QUERY_HOST_WORKOUT, workoutId], getWorkout({ hostId, workoutId }))
}
