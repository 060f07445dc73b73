/*
 * Reads a member's memberships and pays for them. Each function hands authenticatedRequest a
 * handler, which receives the HTTP client and the user; the path is built from that user, so
 * callers pass only the membership's id. That id goes into the path, while other arguments become
 * the query of a read or the body of a payment.
 */
import { memberPath } from '@/api/core/apiPath'
import { API_MEMBERSHIPS } from '@/api/core/pathSegments'
import { authenticatedRequest } from '@/api/core/request'
import type {
  PayMembershipRequest,
  PayMembershipWithMembershipRequest,
} from '@/api/records/membershipPurchases'
import type { Membership } from '@/api/records/memberships'
import type { PaymentPlan, PaymentResponse, RestrictionCheck } from '@/api/records/payments'

type MembershipArgs = { membershipId: number; buyForMemberId?: number }

export const getMembership = ({ membershipId, ...query }: MembershipArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    // membershipId was split off above, so the query holds nothing but buyForMemberId, which is
    // undefined when the caller leaves it out.
    const { data } = await api.get<Membership>(memberPath(user, API_MEMBERSHIPS, membershipId), {
      params: query,
    })
    return data
  })

export const getMembershipPaymentPlan = (membershipId: number) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<PaymentPlan | '' | null>(
      memberPath(user, API_MEMBERSHIPS, membershipId, 'payment-plan'),
    )
    // An empty body arrives as '' and a JSON null as null. Both leave as null, so callers have one
    // value to test for when there is no plan.
    return data || null
  })

export const getIsMembershipRestricted = (membershipId: number, forMemberId: number) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<RestrictionCheck>(
      memberPath(user, API_MEMBERSHIPS, membershipId, 'is-restricted'),
      { params: { forMemberId } },
    )
    return data
  })

export const payMembership = ({
  membershipId,
  ...request
}: { membershipId: number } & PayMembershipRequest) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.post<PaymentResponse>(
      memberPath(user, API_MEMBERSHIPS, membershipId, 'pay'),
      request,
    )
    return data
  })

export const payMembershipWithMembership = ({
  membershipId,
  ...request
}: { membershipId: number } & PayMembershipWithMembershipRequest) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.post<PaymentResponse>(
      memberPath(user, API_MEMBERSHIPS, membershipId, 'membership-pay'),
      request,
    )
    return data
  })
