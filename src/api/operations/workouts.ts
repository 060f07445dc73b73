/*
 * Reads and writes a member's workouts, scores, scored exercises and leaderboards at one host.
 * Each function passes a callback to `authenticatedRequest` or `authenticatedPagingRequest`, which
 * supply the client, the user and, for lists, the page parameter; the callback builds its address
 * with `memberHostPath`. The ids for the path are split off by destructuring, and what remains
 * becomes the query string or the body, so a field added to an argument type is sent without
 * further code. Paged reads return the page together with its pagination, since the rules for the
 * next page need both.
 */
import { memberHostPath } from '@/api/core/apiPath'
import { DEFAULT_PAGE_PARAM, type PagedResponse } from '@/api/core/paging'
import { API_WORKOUT_COMPONENTS, API_WORKOUT_SCORINGS, API_WORKOUTS } from '@/api/core/pathSegments'
import { authenticatedPagingRequest, authenticatedRequest } from '@/api/core/request'
import { withLists } from '@/api/core/withLists'
import type { MobileV3WorkoutComponentsControllerListMemberScoringsChartPeriod } from '@/api/enumerations/generated'
import type {
  ComponentScore,
  ScoredComponentItem,
  ScoresChart,
  Workout,
  WorkoutLeaderboardEntry,
  WorkoutScoringComponent,
  WorkoutScoringEntry,
  WorkoutSummary,
} from '@/api/records/workouts'

/**
 * All but `hostId` goes out as a query parameter under the name it has here, so renaming a field
 * changes the request.
 */
type WorkoutsArgs = {
  hostId: number
  /** Days. */
  dateFrom: string
  dateTo: string
  pageSize: number
}

/**
 * The default stands in for an undefined `pageParam` only, so a page 0 that is asked for stays 0.
 */
export const getWorkouts = ({ hostId, ...query }: WorkoutsArgs) =>
  authenticatedPagingRequest(async ({ api, user, pageParam = DEFAULT_PAGE_PARAM }) => {
    // `query` is spread behind `page`, so a `page` among the arguments would replace the one being
    // loaded; `WorkoutsArgs` must not get such a field.
    const { data } = await api.get<PagedResponse<WorkoutSummary>>(
      memberHostPath(user, hostId, API_WORKOUTS),
      { params: { page: pageParam, ...query } },
    )
    return data
  })

export const getWorkout = ({ hostId, workoutId }: { hostId: number; workoutId: number }) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<Workout>(memberHostPath(user, hostId, API_WORKOUTS, workoutId))
    // A null or missing `components` becomes an empty list. A workout without `workoutScoring`
    // keeps the null or undefined it came with, and `withLists` isn't called for it.
    return {
      ...data,
      components: (data.components ?? []).map(component => ({
        ...component,
        componentItem: withLists(component.componentItem, 'attachments'),
      })),
      workoutScoring: data.workoutScoring && withLists(data.workoutScoring, 'workoutScoringComponents'),
    }
  })

/**
 * Without `pageSize` the request names no size at all.
 */
type HostPageArgs = { hostId: number; pageSize?: number }

/** The workouts the member has completed. */
export const getWorkoutScorings = ({ hostId, ...query }: HostPageArgs) =>
  authenticatedPagingRequest(async ({ api, user, pageParam = DEFAULT_PAGE_PARAM }) => {
    const { data } = await api.get<PagedResponse<WorkoutScoringEntry>>(
      memberHostPath(user, hostId, API_WORKOUT_SCORINGS),
      { params: { page: pageParam, ...query } },
    )
    return data
  })

/**
 * Resolves to the record `{ count }`, not to the bare number.
 */
export const getWorkoutScoringsCount = (hostId: number) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<{ count: number }>(
      memberHostPath(user, hostId, API_WORKOUT_SCORINGS, 'count'),
    )
    return data
  })

type ScoringRequest = { note?: string; workoutScoringComponents: WorkoutScoringComponent[] }

/**
 * Only `hostId` goes into the path. `workoutId` stays in the body, beside the note and the
 * component scores.
 */
export const saveWorkoutScoring = ({
  hostId,
  ...request
}: { hostId: number; workoutId: number } & ScoringRequest) =>
  authenticatedRequest(({ api, user }) =>
    api.post<unknown>(memberHostPath(user, hostId, API_WORKOUT_SCORINGS), request),
  )

/**
 * Here the id of the existing scoring is in the path, and the body holds nothing but the note and
 * the component scores.
 */
export const updateWorkoutScoring = ({
  hostId,
  workoutScoringId,
  ...request
}: { hostId: number; workoutScoringId: number } & ScoringRequest) =>
  authenticatedRequest(({ api, user }) =>
    api.put<unknown>(memberHostPath(user, hostId, API_WORKOUT_SCORINGS, workoutScoringId), request),
  )

/** The exercises the member has scored. */
export const getWorkoutComponents = ({ hostId, ...query }: HostPageArgs) =>
  authenticatedPagingRequest(async ({ api, user, pageParam = DEFAULT_PAGE_PARAM }) => {
    const { data } = await api.get<PagedResponse<ScoredComponentItem>>(
      memberHostPath(user, hostId, API_WORKOUT_COMPONENTS),
      { params: { page: pageParam, ...query } },
    )
    return data
  })

export const getWorkoutComponentScorings = ({
  hostId,
  workoutComponentItemId,
  ...query
}: HostPageArgs & { workoutComponentItemId: number }) =>
  authenticatedPagingRequest(async ({ api, user, pageParam = DEFAULT_PAGE_PARAM }) => {
    // This path and the leaderboard's put a number behind the same segment, but the ids name
    // different things. The type checker can't tell two numbers apart; only the argument names do.
    const { data } = await api.get<PagedResponse<ComponentScore>>(
      memberHostPath(user, hostId, API_WORKOUT_COMPONENTS, workoutComponentItemId),
      { params: { page: pageParam, ...query } },
    )
    return data
  })

type ScoresChartArgs = {
  hostId: number
  workoutComponentItemId: number
  period: MobileV3WorkoutComponentsControllerListMemberScoringsChartPeriod
  timeZone: string
}

export const getWorkoutComponentScoringsChart = ({
  hostId,
  workoutComponentItemId,
  ...query
}: ScoresChartArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<ScoresChart>(
      memberHostPath(user, hostId, API_WORKOUT_COMPONENTS, workoutComponentItemId, 'chart'),
      { params: query },
    )
    return withLists(data, 'items')
  })

/** Takes the workout's component, unlike the scores, which belong to the exercise behind it. */
export const getWorkoutComponentLeaderboard = ({
  hostId,
  workoutComponentId,
  ...query
}: HostPageArgs & { workoutComponentId: number }) =>
  authenticatedPagingRequest(async ({ api, user, pageParam = DEFAULT_PAGE_PARAM }) => {
    const { data } = await api.get<PagedResponse<WorkoutLeaderboardEntry>>(
      memberHostPath(user, hostId, API_WORKOUT_COMPONENTS, workoutComponentId, 'leaderboard'),
      { params: { page: pageParam, ...query } },
    )
    return data
  })
