/*
 * Reads the memberships a host can offer for a session or for an appointment service. For each
 * there is a short read, for a preview, and a whole one that goes on page by page. Both kinds
 * share a private hook that takes the host from context and waits while the id is undefined.
 */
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
/**
 * On-demand subscriptions are left out. The list goes into both the cache key and the request, so
 * the two must change together.
 */
const PAYING_TYPES = [SUBSCRIPTION, PACKAGE_EVENTS, PACKAGE_MONEY]

/** The host's memberships that can pay for a session; without a session nothing is read. */
const useSessionMemberships = (sessionId: number | undefined, pageSize: number, isWhole: boolean) => {
  const { hostId } = useHostContext()
  return usePlavernInfiniteQuery(
    // The page size keeps the first few and the whole list apart in the cache.
    [QUERY_HOST_MEMBERSHIPS, hostId, sessionId, { types: PAYING_TYPES }, pageSize],
    getHostMemberships({ hostId, sessionId, types: PAYING_TYPES, pageSize }),
    {
      enabled: sessionId !== undefined,
      getNextPageParam: isWhole ? nextPageWhileFull(pageSize) : undefined,
    },
  )
}

/**
 * The cache entry differs from the whole list's as long as `count` is not DEFAULT_PAGE_SIZE.
 */
export const useFirstMembershipsForSession = (sessionId: number | undefined, count = SMALL_PAGE_SIZE) =>
  useSessionMemberships(sessionId, count, false)

/**
 * Takes a definite id, so this read is enabled from the start, and further pages follow while the
 * last one was full.
 */
export const useMembershipsForSession = (sessionId: number) =>
  useSessionMemberships(sessionId, DEFAULT_PAGE_SIZE, true)

/**
 * The 0 in the request merely stands in while there is no id; `enabled` keeps the query from
 * running by itself until there is one. Host, service and page size are all in the key, so a
 * change of any of them reads anew.
 */
const useAppointmentMemberships = (serviceId: number | undefined, pageSize: number, isWhole: boolean) => {
  const { hostId } = useHostContext()
  return usePlavernInfiniteQuery(
    [QUERY_HOST_MEMBERSHIPS_APPOINTMENTS, hostId, { serviceId }, pageSize],
    getHostFeaturedMembershipsForAppointments({ hostId, appointmentServiceId: serviceId ?? 0, pageSize }),
    {
      enabled: serviceId !== undefined,
      getNextPageParam: isWhole ? nextPageWhileFull(pageSize) : undefined,
    },
  )
}

export const useFirstMembershipsForAppointment = (serviceId: number | undefined, count = SMALL_PAGE_SIZE) =>
  useAppointmentMemberships(serviceId, count, false)

export const useMembershipsForAppointment = (serviceId: number) =>
  useAppointmentMemberships(serviceId, DEFAULT_PAGE_SIZE, true)
