/*
 * Builds the two paged session queries of a host: the schedule, and the sessions that suit a
 * workout. The schedule's query gathers the filter, home locations, chosen children and timeframe
 * from their contexts, so a change in one of them leads to a new key and a new list. Both share
 * the start of their keys and the rule for finding the next page.
 */
import { DEFAULT_PAGE_SIZE } from '@/api/core/paging'
import { getHostSessions, getWorkoutCompatibleHostSessions } from '@/api/operations/sessionsOfHost'
import { getNextPaginationParam } from '@/api/queries/nextPageRules'
import { QUERY_HOST_SESSIONS } from '@/api/queries/queryKeys'
import { usePlavernInfiniteQuery } from '@/api/queries/usePlavernInfiniteQuery'
import { useHostContext } from '@/host/context/HostContext'
import { useChosenChildIds } from '@/host/memberHosts/useChosenChildIds'
import { getHostSessionFilterParams, type SpecialSessionType } from '@/sessions/filter/filterParams'
import { useSessionFilter } from '@/sessions/filter/SessionFilterContext'
import { useSelectedHomeLocationIds } from '@/sessions/filter/useSelectedHomeLocationIds'
import { getSessionWindow, getTimeframeKey } from '@/sessions/schedule/sessionTimeframe'
import { useSessionTimeframe } from '@/sessions/schedule/SessionTimeframeContext'

/** The host's sessions in the page's timeframe, as the member's filter and choices narrow them. */
export const useHostSessions = (type: SpecialSessionType) => {
  const { hostId, timezone } = useHostContext()
  const { isLoading: isFilterLoading } = useSessionFilter()
  const { timeframe } = useSessionTimeframe()
  const filterParams = useHostSessionFilterParams(type)
  const timeframeParams = useHostSessionTimeframeParams(type)

  // In the key even when empty, but sent only when somebody is chosen.
  const childMemberIds = useChosenChildIds()
  // A day shows all that there is; the lists of special kinds only what can still be booked.
  const bookableOnly = { isNotClosed: type !== null, isNotCancelled: type !== null }

  // What narrows the result has to be in the key as well as in the request, or lists would share
  // each other's pages. The timeframe goes in as its short key, not as the computed window: that
  // window depends on the present moment, and each new moment would otherwise start a new list.
  // Fetching waits for the stored filter, which avoids a first request without it.
  return usePlavernInfiniteQuery(
    [
      QUERY_HOST_SESSIONS,
      hostId,
      {
        ...filterParams,
        timeframe: getTimeframeKey(timeframe, type),
        childMemberIds,
        ...bookableOnly,
        timezone,
        type,
      },
    ],
    getHostSessions(() => ({
      hostId,
      timezone,
      pageSize: DEFAULT_PAGE_SIZE,
      groupHybridSessions: true,
      ...bookableOnly,
      ...filterParams,
      ...(childMemberIds.length > 0 && { childMemberIds }),
      ...timeframeParams,
      ...(type && { sessionType: type }),
    })),
    {
      enabled: !isFilterLoading,
      useReadonlyConnection: true,
      getNextPageParam: getNextPaginationParam,
    },
  )
}

/**
 * Filter and home locations are merged here so that key and request get the very same parameters.
 */
const useHostSessionFilterParams = (specialSessionType: SpecialSessionType) => {
  const { filter } = useSessionFilter()
  return getHostSessionFilterParams(filter, useSelectedHomeLocationIds(), specialSessionType)
}

/**
 * Takes now from the timeframe context instead of reading the clock, so the window agrees with
 * whatever else uses that context.
 */
const useHostSessionTimeframeParams = (specialSessionType: SpecialSessionType) => {
  const { timezone, defaultTimezone } = useHostContext()
  const { timeframe, now } = useSessionTimeframe()
  return getSessionWindow({ timeframe, specialSessionType, timezone, defaultTimezone, now })
}

/** The host's sessions that go with a workout. */
export const useSessionsWithWorkout = (workoutId: number) => {
  // Filter, children and timeframe play no part here; the workout alone narrows the sessions.
  const { hostId, timezone } = useHostContext()
  // Begins like the schedule's key, so invalidating this host's sessions by that prefix reaches
  // both lists.
  return usePlavernInfiniteQuery(
    [QUERY_HOST_SESSIONS, hostId, { workoutId }],
    getWorkoutCompatibleHostSessions({ hostId, timezone, pageSize: DEFAULT_PAGE_SIZE, workoutId }),
    { getNextPageParam: getNextPaginationParam, useReadonlyConnection: true },
  )
}
