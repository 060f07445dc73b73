/*
 * Reads workouts, the member's scores and leaderboards through hooks that pair a query key with a
 * request. Each takes the host from the context, so a screen passes only what it wants to see.
 * Lists load page by page, while a single workout, the count and the chart are plain queries. The
 * keys start with the same constants that useSubmitScoring invalidates after a submit, so a change
 * to the start of a key has to be made in both places.
 */
import { DEFAULT_PAGE_SIZE } from '@/api/core/paging'
import type { MobileV3WorkoutComponentsControllerListMemberScoringsChartPeriod as Period } from '@/api/enumerations/generated'
import {
  getWorkout,
  getWorkoutComponentLeaderboard,
  getWorkoutComponents,
  getWorkoutComponentScorings,
  getWorkoutComponentScoringsChart,
  getWorkouts,
  getWorkoutScorings,
  getWorkoutScoringsCount,
} from '@/api/operations/workouts'
import { getNextPaginationParam } from '@/api/queries/nextPageRules'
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
import { usePlavernInfiniteQuery } from '@/api/queries/usePlavernInfiniteQuery'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { useHostContext } from '@/host/context/HostContext'

// All at the current host.

const PAGED = { getNextPageParam: getNextPaginationParam }

/** The workouts that the host has planned for a day. */
export const useWorkoutsOn = (date: string, pageSize: number) => {
  // The same date as both ends makes a range of one day. Date and page size are part of the key,
  // so lists that differ in either are cached apart.
  const { hostId } = useHostContext()
  return usePlavernInfiniteQuery(
    [QUERY_HOST_WORKOUTS, hostId, { date, pageSize }],
    getWorkouts({ hostId, dateFrom: date, dateTo: date, pageSize }),
    PAGED,
  )
}

/**
 * The key holds the workout's id without the host, the same pair that useSubmitScoring
 * invalidates.
 */
export const useWorkout = (workoutId: number) => {
  const { hostId } = useHostContext()
  return usePlavernQuery([QUERY_HOST_WORKOUT, workoutId], getWorkout({ hostId, workoutId }))
}

/** The workouts that the member has scored. */
export const useScoredWorkouts = () => {
  const { hostId } = useHostContext()
  return usePlavernInfiniteQuery(
    [QUERY_MEMBER_HOST_WORKOUT_SCORINGS, hostId],
    getWorkoutScorings({ hostId, pageSize: DEFAULT_PAGE_SIZE }),
    PAGED,
  )
}

/**
 * Has a key of its own beside that of the list, so both have to be invalidated when a score is
 * saved.
 */
export const useScoredWorkoutsCount = () => {
  const { hostId } = useHostContext()
  return usePlavernQuery([QUERY_MEMBER_HOST_WORKOUT_SCORINGS_COUNT, hostId], getWorkoutScoringsCount(hostId))
}

/** The exercises that the member has scored. */
export const useScoredExercises = () => {
  const { hostId } = useHostContext()
  return usePlavernInfiniteQuery(
    [QUERY_MEMBER_HOST_WORKOUT_COMPONENTS, hostId],
    getWorkoutComponents({ hostId, pageSize: DEFAULT_PAGE_SIZE }),
    PAGED,
  )
}

/** All that the member has scored in one exercise. */
export const useExerciseScores = (workoutComponentItemId: number) => {
  // Takes the id of the exercise, not of the step that contains it. With step 1 holding exercise
  // 10, this hook needs 10 and useLeaderboard needs 1.
  const { hostId } = useHostContext()
  return usePlavernInfiniteQuery(
    [QUERY_MEMBER_HOST_WORKOUT_COMPONENTS_SCORINGS, hostId, workoutComponentItemId],
    getWorkoutComponentScorings({ hostId, pageSize: DEFAULT_PAGE_SIZE, workoutComponentItemId }),
    PAGED,
  )
}

/** The same, day by day. */
export const useExerciseChart = (workoutComponentItemId: number, period: Period) => {
  const { hostId } = useHostContext()
  // The time zone set on the device, as the runtime reports it.
  const { timeZone } = Intl.DateTimeFormat().resolvedOptions()
  // One object serves as key and as request, so another period or time zone is another cache
  // entry. The host sits inside that object instead of right after the constant, which is why
  // useSubmitScoring names this key by its constant alone.
  const request = { hostId, workoutComponentItemId, period, timeZone }
  return usePlavernQuery(
    [QUERY_MEMBER_HOST_WORKOUT_COMPONENTS_SCORINGS_CHART, request],
    getWorkoutComponentScoringsChart(request),
  )
}

/** Everybody's scores of one step of a workout. */
export const useLeaderboard = (workoutComponentId: number) => {
  // The key holds the step's id, so the same exercise in two workouts has two leaderboards.
  const { hostId } = useHostContext()
  return usePlavernInfiniteQuery(
    [QUERY_MEMBER_HOST_WORKOUT_COMPONENTS_LEADERBOARD, hostId, workoutComponentId],
    getWorkoutComponentLeaderboard({ hostId, workoutComponentId, pageSize: DEFAULT_PAGE_SIZE }),
    PAGED,
  )
}
