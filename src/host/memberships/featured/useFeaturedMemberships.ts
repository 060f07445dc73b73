import { DEFAULT_PAGE_SIZE, SMALL_PAGE_SIZE } from '@/api/core/paging'
import { MembershipTypes } from '@/api/enumerations/wire'
import {
  getHostFeaturedMembershipsForAppointments,
  getHostMemberships,
} from '@/api/operations/hostMemberships'
import { nextPageWhileFull } from '@/api/queries/nextPageRules'
import { QUERY_HOST_MEMBERSHIPS, QUERY_HOST_MEMBERSHIPS_APPOINTMENTS } from '@/api/queries/queryKeys'
import { usePlavernInfiniteQuery } from '@/api/queries/usePlavernInfiniteQuery'
import { useHostContext } from '@/host/context/HostContext'

const { PACKAGE_EVENTS, PACKAGE_MONEY, SUBSCRIPTION } = MembershipTypes

// The order of the types keeps the short list and the whole one apart in the cache.
const FEATURED_TYPES = [PACKAGE_EVENTS, PACKAGE_MONEY, SUBSCRIPTION]
const ALL_TYPES = [SUBSCRIPTION, PACKAGE_EVENTS, PACKAGE_MONEY]

/** The first few of the host's memberships that can pay for a session. */
export const useFeaturedMemberships = (sessionId: number) => {
  const { hostId } = useHostContext()
  return usePlavernInfiniteQuery(
    [QUERY_HOST_MEMBERSHIPS, hostId, sessionId, { types: FEATURED_TYPES }],
    getHostMemberships({ hostId, sessionId, types: FEATURED_TYPES, pageSize: SMALL_PAGE_SIZE }),
  )
}

/** All of them, page by page. */
export const useMembershipsForSession = (sessionId: number) => {
  const { hostId } = useHostContext()
  return usePlavernInfiniteQuery(
    [QUERY_HOST_MEMBERSHIPS, hostId, sessionId, { types: ALL_TYPES }],
    getHostMemberships({ hostId, sessionId, types: ALL_TYPES, pageSize: DEFAULT_PAGE_SIZE }),
    { getNextPageParam: nextPageWhileFull(DEFAULT_PAGE_SIZE) },
  )
}

/** The host's memberships that can pay for an appointment, page by page. */
export const useMembershipsForAppointment = (serviceId: number) => {
  const { hostId } = useHostContext()
  return usePlavernInfiniteQuery(
    [QUERY_HOST_MEMBERSHIPS_APPOINTMENTS, hostId, { serviceId }],
    getHostFeaturedMembershipsForAppointments({
      hostId,
      appointmentServiceId: serviceId,
      pageSize: DEFAULT_PAGE_SIZE,
    }),
    { getNextPageParam: nextPageWhileFull(DEFAULT_PAGE_SIZE) },
  )
}
