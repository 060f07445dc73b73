/*
 * Gathers the query keys behind a host's page and hands them to the pull to refresh. A section
 * added to the page needs its key here, or a pull leaves its data old.
 */
import {
  QUERY_HOST,
  QUERY_HOST_COUNTS,
  QUERY_HOST_EVENTS_ATTENDED,
  QUERY_HOST_FEATURE_FLAGS,
  QUERY_HOST_LOCATIONS,
  QUERY_HOST_MEMBERS_HOME_LOCATIONS,
  QUERY_HOST_MEMBERSHIPS_COUNT,
  QUERY_HOST_VISITS,
  QUERY_MEMBER_EVENTS_UPCOMING,
  QUERY_MEMBER_HOSTS_FOLLOWING,
  QUERY_MEMBER_SPOTFILLER_ATTEMPT_LATEST,
} from '@/api/queries/queryKeys'
import { useRefreshOnPull } from '@/components/lists/useRefreshOnPull'

/** Whatever the host's page knows of the host and of the member there. */
export const useRefreshHost = (hostId: number) => {
  // These three keys are named up front because they appear in both lists below, which must agree
  // on them.
  const upcomingEvents = [QUERY_MEMBER_EVENTS_UPCOMING, { hostIds: [hostId] }] as const
  const attendedEvents = [QUERY_HOST_EVENTS_ATTENDED, hostId] as const
  const visits = [QUERY_HOST_VISITS, hostId] as const

  // What is awaited is a part of what is stale: the bookings and visits, which the page is mainly
  // about.
  return useRefreshOnPull({
    stale: [
      [QUERY_HOST, hostId],
      // Without it the host takes the member for a stranger.
      QUERY_MEMBER_HOSTS_FOLLOWING,
      [QUERY_HOST_FEATURE_FLAGS, hostId],
      visits,
      [QUERY_HOST_LOCATIONS, { hostId }],
      [QUERY_HOST_COUNTS, hostId],
      upcomingEvents,
      attendedEvents,
      [QUERY_HOST_MEMBERS_HOME_LOCATIONS, { hostId }],
      [QUERY_HOST_MEMBERSHIPS_COUNT, hostId],
      [QUERY_MEMBER_SPOTFILLER_ATTEMPT_LATEST, hostId],
    ],
    awaited: [upcomingEvents, attendedEvents, visits],
  })
}
