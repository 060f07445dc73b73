/*
 * Reads the payment plan of a session or a membership and converts it for the checkout; each query
 * is switched on by its own id, so without either nothing is requested.
 */
import { getMembershipPaymentPlan } from '@/api/operations/memberships'
import { getSessionPaymentPlan } from '@/api/operations/sessions'
import {
  QUERY_MEMBER_MEMBERSHIP_PAYMENT_PLAN,
  QUERY_MEMBER_SESSION_PAYMENT_PLAN,
} from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import type { EntityIdVariable } from '@/api/records/payments'

import { convertPaymentPlanDto } from './paymentPlan'

/** The parts in which a session or a membership can be paid. */
export const useEntityPaymentPlan = ({ sessionId, membershipId }: EntityIdVariable) => {
  const ofSession = usePlavernQuery(
    [QUERY_MEMBER_SESSION_PAYMENT_PLAN, sessionId ?? 0],
    getSessionPaymentPlan(sessionId ?? 0),
    { enabled: sessionId !== undefined, hasNoFace: true },
  )
  const ofMembership = usePlavernQuery(
    [QUERY_MEMBER_MEMBERSHIP_PAYMENT_PLAN, membershipId ?? 0],
    getMembershipPaymentPlan(membershipId ?? 0),
    { enabled: membershipId !== undefined, hasNoFace: true },
  )
  // A session goes before a membership. Given both ids, the membership's plan is read but not
  // used, and isFetching still waits for it.
  const plan = sessionId === undefined ? ofMembership.data : ofSession.data

  return {
    paymentPlan: plan ? convertPaymentPlanDto(plan) : undefined,
    isFetching: ofSession.isFetching || ofMembership.isFetching,
  }
}
