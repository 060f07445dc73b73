/*
 * Asks which memberships a host offers, in general or featured for an appointment service or a
 * video, and whether certain ones exist. The lists are paged by number and return the whole page,
 * pagination included, so that the caller can work out the next one. In each request hostId goes
 * into the path and the remaining arguments become query parameters.
 */
import { memberHostPath } from '@/api/core/apiPath'
import type { PagedResponse } from '@/api/core/paging'
import { DEFAULT_PAGE_PARAM } from '@/api/core/paging'
import { API_BOUGHT_MEMBERSHIPS, API_MEMBERSHIPS } from '@/api/core/pathSegments'
import { authenticatedPagingRequest, authenticatedRequest } from '@/api/core/request'
import type { MembershipTypes } from '@/api/enumerations/wire'
import type { Membership } from '@/api/records/memberships'

type HostMembershipsArgs = {
  hostId: number
  types?: MembershipTypes[]
  pageSize?: number
  offersOnly?: boolean
  autoRenewOnly?: boolean
  childMemberIds?: number[]
  /** Only memberships that can pay for this session. */
  sessionId?: number
}

/**
 * Filters that are undefined are left out of the URL by axios. The default page stands in only for
 * an undefined pageParam; null would not be replaced.
 */
export const getHostMemberships = ({ hostId, ...query }: HostMembershipsArgs) =>
  authenticatedPagingRequest(async ({ api, user, pageParam = DEFAULT_PAGE_PARAM }) => {
    const { data } = await api.get<PagedResponse<Membership>>(memberHostPath(user, hostId, API_MEMBERSHIPS), {
      params: { page: pageParam, ...query },
    })
    return data
  })

type FeaturedForAppointmentsArgs = { hostId: number; appointmentServiceId: number; pageSize?: number }

/**
 * Has its own path segment after the memberships, so the service id is an ordinary query parameter
 * here.
 */
export const getHostFeaturedMembershipsForAppointments = ({
  hostId,
  ...query
}: FeaturedForAppointmentsArgs) =>
  authenticatedPagingRequest(async ({ api, user, pageParam = DEFAULT_PAGE_PARAM }) => {
    const { data } = await api.get<PagedResponse<Membership>>(
      memberHostPath(user, hostId, API_MEMBERSHIPS, 'appointment-featured'),
      { params: { page: pageParam, ...query } },
    )
    return data
  })

type FeaturedForVideoArgs = { hostId: number; videoId: number; pageSize?: number }

export const getVideoFeaturedMemberships = ({ hostId, ...query }: FeaturedForVideoArgs) =>
  authenticatedPagingRequest(async ({ api, user, pageParam = DEFAULT_PAGE_PARAM }) => {
    const { data } = await api.get<PagedResponse<Membership>>(
      memberHostPath(user, hostId, API_MEMBERSHIPS, 'video-featured'),
      { params: { page: pageParam, ...query } },
    )
    return data
  })

type HostMembershipsExistsArgs = { hostId: number; types?: MembershipTypes[]; offersOnly?: boolean }

/**
 * Answers with a bare boolean, so no page has to be loaded just to learn whether there is anything
 * to show.
 */
export const getHostMembershipsExists = ({ hostId, ...query }: HostMembershipsExistsArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<boolean>(memberHostPath(user, hostId, API_MEMBERSHIPS, 'exists'), {
      params: query,
    })
    return data
  })

/**
 * Unlike getHostMembershipsExists this gives an object: callers must read
 * hasActiveGuestPassMemberships, since the object itself is truthy even when the flag is false.
 */
export const getHostHasBoughtMembershipWithGuestPasses = ({ hostId }: { hostId: number }) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<{ hasActiveGuestPassMemberships: boolean }>(
      memberHostPath(user, hostId, API_BOUGHT_MEMBERSHIPS, 'guest-passes', 'exists'),
    )
    return data
  })
