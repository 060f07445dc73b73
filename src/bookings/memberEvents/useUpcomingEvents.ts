/*
 * Describes the query for upcoming bookings once and uses it in two ways: to read them in a
 * component and to fetch them ahead from an event handler. Both hooks go through upcomingEvents,
 * so the key, page size and stale time agree; a prefetch under a different key would never be
 * found by the reader.
 */
import { useQueryClient } from '@tanstack/react-query'

import { useAuth } from '@/api/auth/AuthContext'
import { SMALL_PAGE_SIZE } from '@/api/core/paging'
import { MemberEventsType } from '@/api/enumerations/memberEvents'
import { useApi } from '@/api/environments/AppEnvironmentContext'
import { toQueryKey } from '@/api/queries/queryKey'
import { QUERY_MEMBER_EVENTS_UPCOMING } from '@/api/queries/queryKeys'
import { STALE_TIME_15MIN } from '@/api/queries/staleTimes'

import { type MemberEventsArgs, toMemberEventsFetcher, useMemberEvents } from './useMemberEvents'

const upcomingEvents = (hostIds: number[], childMemberIds?: number[]): MemberEventsArgs => ({
  queryKey: [QUERY_MEMBER_EVENTS_UPCOMING, { childMemberIds, hostIds }],
  type: MemberEventsType.UPCOMING,
  hostIds,
  childMemberIds,
  pageSize: SMALL_PAGE_SIZE,
  staleTime: STALE_TIME_15MIN,
})

/** The next few bookings at some hosts, of the member and of the given children. */
export const useUpcomingEvents = (hostIds: number[], childMemberIds?: number[]) =>
  useMemberEvents(upcomingEvents(hostIds, childMemberIds))

/** Gives a function that fetches them ahead. Failures stay silent. */
export const usePrefetchUpcomingEvents = () => {
  // The hooks run here, during render, because the returned function is called from handlers,
  // where hooks aren't allowed.
  const queryClient = useQueryClient()
  const { authenticatedApi: api } = useApi()
  const { user } = useAuth()

  // While the cached page is younger than staleTime, calling this again sends no request.
  return (hostIds: number[], childMemberIds?: number[]) => {
    const args = upcomingEvents(hostIds, childMemberIds)
    const fetchPage = toMemberEventsFetcher(args)
    void queryClient.prefetchInfiniteQuery({
      queryKey: toQueryKey(args.queryKey),
      queryFn: () => fetchPage({ api, user }),
      initialPageParam: undefined,
      // Just the first page is fetched ahead, so there is no next one to name.
      getNextPageParam: () => undefined,
      staleTime: args.staleTime,
    })
  }
}
