/*
 * Reads the memberships a member has bought, singly or in pages, finds those that fit a given
 * purchase, and changes their renewal. The lookups for sessions, appointments, memberships,
 * collection videos and products share an answer type and differ in path ending and query. Both
 * renewal changes are wrapped in onlyOnce, with a check that reads the membership again through
 * getMemberBoughtMembership. Operations are functions of a connection, which is how such a check
 * can run one of them itself.
 */
import { onlyOnce } from '@/api/clients/onlyOnce'
import { memberPath } from '@/api/core/apiPath'
import { DEFAULT_PAGE_PARAM, type PagedResponse } from '@/api/core/paging'
import { API_BOUGHT_MEMBERSHIPS } from '@/api/core/pathSegments'
import { authenticatedPagingRequest, authenticatedRequest } from '@/api/core/request'
import { withLists } from '@/api/core/withLists'
import type { MemberBoughtMembershipsCancelRenewalDtoReasonType } from '@/api/enumerations/generated'
import type { CursorPaginationSort, MembershipTypes } from '@/api/enumerations/wire'
import type { AppointmentAttendee } from '@/api/records/appointmentBookings'
import type { BoughtMembership } from '@/api/records/memberships'
import type { CompatibleBoughtMembership, SeriesCompatibility } from '@/api/records/payments'

export const getMemberBoughtMembership = ({ boughtMembershipId }: { boughtMembershipId: number }) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<BoughtMembership>(
      memberPath(user, API_BOUGHT_MEMBERSHIPS, boughtMembershipId),
    )
    return withLists(data, 'sharedWithMemberIds')
  })

type BoughtMembershipsQuery = {
  pageSize?: number
  types?: MembershipTypes[]
  hostIds?: number[]
  childMemberIds?: number[]
  offersOnly?: boolean
  order?: { createdAt: CursorPaginationSort }
}

/**
 * The page number comes from pageParam and falls back to DEFAULT_PAGE_PARAM. The query is spread
 * after it, so a field called page in BoughtMembershipsQuery would override the number; the type
 * has none.
 */
export const getMemberBoughtMemberships = (query: BoughtMembershipsQuery) =>
  authenticatedPagingRequest(async ({ api, user, pageParam = DEFAULT_PAGE_PARAM }) => {
    const { data } = await api.get<PagedResponse<BoughtMembership>>(
      memberPath(user, API_BOUGHT_MEMBERSHIPS),
      { params: { page: pageParam, ...query } },
    )
    // Only the payload is rebuilt, item by item. The other fields of the page are copied over, so
    // whatever the paging reads from them stays intact.
    return { ...data, payload: data.payload.map(bought => withLists(bought, 'sharedWithMemberIds')) }
  })

type SessionCompatibilityQuery = { sessionId: number; tickets: number; buyForMemberId?: number }

export const getSessionCompatibleBoughtMemberships = (query: SessionCompatibilityQuery) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<CompatibleBoughtMembership[]>(
      memberPath(user, API_BOUGHT_MEMBERSHIPS, 'session-compatible'),
      { params: query },
    )
    return data
  })

/**
 * The whole object becomes the body, so an empty appointmentDate is sent as such and not left out.
 */
type AppointmentCompatibilityRequest = {
  appointmentServiceId: number
  /** A day, or the empty text while no time is chosen. */
  appointmentDate: string
  buyForMemberId?: number
  attendees: AppointmentAttendee[]
}

/** A read, although it's sent as a POST. */
export const getAppointmentCompatibleBoughtMemberships = (request: AppointmentCompatibilityRequest) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.post<CompatibleBoughtMembership[]>(
      memberPath(user, API_BOUGHT_MEMBERSHIPS, 'appointment-compatible'),
      request,
    )
    return data
  })

/**
 * Serves two lookups, for memberships and for collection videos, so a change here alters both
 * queries.
 */
type HostCompatibilityQuery = { hostId: number; buyForMemberId?: number }

export const getMembershipCompatibleBoughtMemberships = (query: HostCompatibilityQuery) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<CompatibleBoughtMembership[]>(
      memberPath(user, API_BOUGHT_MEMBERSHIPS, 'membership-compatible'),
      { params: query },
    )
    return data
  })

export const getCollectionVideosCompatibleBoughtMemberships = (query: HostCompatibilityQuery) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<CompatibleBoughtMembership[]>(
      memberPath(user, API_BOUGHT_MEMBERSHIPS, 'collection-video-compatible'),
      { params: query },
    )
    return data
  })

export const getProductCompatibleBoughtMemberships = (query: { hostId: number }) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<CompatibleBoughtMembership[]>(
      memberPath(user, API_BOUGHT_MEMBERSHIPS, 'product-compatible'),
      { params: query },
    )
    return data
  })

type TransferArgs = {
  boughtMembershipId: number
  /** The plan of the next renewal. */
  targetMembershipId: number
}

/**
 * Passes onlyOnce three things: the request, a check whether the change is already in place, and a
 * key. The key is the bought membership alone, so transfers of one membership to different plans
 * share it.
 */
export const transferMembership = onlyOnce(
  ({ boughtMembershipId, ...request }: TransferArgs) =>
    authenticatedRequest(async ({ api, user }) => {
      // With the id taken out for the path, targetMembershipId is all that remains in the body.
      const { data } = await api.post<unknown>(
        memberPath(user, API_BOUGHT_MEMBERSHIPS, boughtMembershipId, 'transfer'),
        request,
      )
      return data
    }),
  ({ boughtMembershipId, targetMembershipId }) =>
    async connection => {
      const bought = await getMemberBoughtMembership({ boughtMembershipId })(connection)
      // Moving bought membership 7 to plan 12 counts as done once membership 7 reads back with 12
      // as its scheduled renewal. Any other scheduled plan gives false.
      return bought.scheduledRenewMembershipId === targetMembershipId
    },
  ({ boughtMembershipId }) => boughtMembershipId,
)

type CancelRenewalArgs = {
  boughtMembershipId: number
  reasonType: MemberBoughtMembershipsCancelRenewalDtoReasonType
  /** In the member's own words. */
  reason?: string
}

/**
 * The check here is the renewalCancelled flag of the membership, read anew. It says nothing about
 * the reason, so a renewal cancelled earlier for another reason also counts as done. No key
 * function is passed, unlike in transferMembership.
 */
export const cancelMembershipRenewal = onlyOnce(
  ({ boughtMembershipId, ...request }: CancelRenewalArgs) =>
    authenticatedRequest(async ({ api, user }) => {
      const { data } = await api.post<unknown>(
        memberPath(user, API_BOUGHT_MEMBERSHIPS, boughtMembershipId, 'cancel-renewal'),
        request,
      )
      return data
    }),
  ({ boughtMembershipId }) =>
    async connection =>
      (await getMemberBoughtMembership({ boughtMembershipId })(connection)).renewalCancelled,
)

type SeriesCompatibilityArgs = {
  boughtMembershipId: number
  sessionId: number
  numberOfTickets: number
}

/**
 * The membership is named in the path, while the session and the number of tickets go into the
 * query.
 */
export const getBoughtMembershipSeriesCompatibility = ({
  boughtMembershipId,
  ...query
}: SeriesCompatibilityArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<SeriesCompatibility>(
      memberPath(user, API_BOUGHT_MEMBERSHIPS, boughtMembershipId, 'series-compatibility'),
      { params: query },
    )
    return data
  })
