/*
 * Manages the child accounts of a member: listing and creating them, sending a parent request by
 * email, and reading or deleting a child's bookings. Creating a child is confirmed through the
 * same listing that callers use.
 */
import { onlyOnce } from '@/api/clients/onlyOnce'
import { memberPath } from '@/api/core/apiPath'
import { API_CHILDREN, API_PARENT_REQUESTS, API_SESSION_BOOKINGS } from '@/api/core/pathSegments'
import { authenticatedPagingRequest, authenticatedRequest } from '@/api/core/request'
import { withoutGaps } from '@/api/core/withLists'
import type { BookingType } from '@/api/enumerations/memberEvents'
import type { ChildAccountRequest, MemberChild } from '@/api/records/children'

export const getMemberChildren = () =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<MemberChild[]>(memberPath(user, API_CHILDREN))
    return withoutGaps(data)
  })

/**
 * The check reads the children again and looks for both names. They must match exactly, so
 * different capitals or an extra space make another child, while a child who already had this name
 * counts as created.
 */
export const createMemberChild = onlyOnce(
  (request: ChildAccountRequest) =>
    authenticatedRequest(async ({ api, user }) => {
      const { data } = await api.post<unknown>(memberPath(user, API_CHILDREN), request)
      return data
    }),
  ({ firstName, lastName }) =>
    async connection =>
      (await getMemberChildren()(connection)).some(
        child => child.firstName === firstName && child.lastName === lastName,
      ),
)

/**
 * Only the request is passed to onlyOnce, with neither a check nor a key function.
 */
export const createChildParentRequest = onlyOnce(({ email }: { email: string }) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.post<unknown>(memberPath(user, API_CHILDREN, API_PARENT_REQUESTS), { email })
    return data
  }),
)

type ChildBookingsQuery = { type?: BookingType }

export const getChildBookingsCount = (query: ChildBookingsQuery) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<unknown>(memberPath(user, API_CHILDREN, 'session-bookings-count'), {
      params: query,
    })
    return data
  })

/**
 * The child's id goes into the path, which leaves the optional type as the query.
 */
export const getChildBookings = ({
  childMemberId,
  ...query
}: { childMemberId: number } & ChildBookingsQuery) =>
  authenticatedPagingRequest(async ({ api, user }) => {
    const { data } = await api.get<unknown>(
      memberPath(user, API_CHILDREN, childMemberId, API_SESSION_BOOKINGS),
      { params: query },
    )
    return data
  })

/**
 * Needs both ids, as the booking is addressed beneath its child. The result is the client's whole
 * response, not its data.
 */
export const deleteChildBooking = ({
  childMemberId,
  bookingId,
}: {
  childMemberId: number
  bookingId: number
}) =>
  authenticatedRequest(({ api, user }) =>
    api.delete<unknown>(memberPath(user, API_CHILDREN, childMemberId, API_SESSION_BOOKINGS, bookingId)),
  )
