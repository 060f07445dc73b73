/*
 * Reads and recharges the credits a member holds with a host, and verifies discount codes there.
 * In each case hostId goes into the path and not into the body.
 */
import { memberHostPath } from '@/api/core/apiPath'
import { API_DISCOUNTS, API_MEMBER_MONEY_CREDITS } from '@/api/core/pathSegments'
import { authenticatedRequest } from '@/api/core/request'
import type { AccountCredits, CreditRechargeRequest } from '@/api/records/credits'
import type { DiscountVerification, DiscountVerifyRequest } from '@/api/records/discounts'

export const getAccountCredits = ({ hostId }: { hostId: number }) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<AccountCredits>(memberHostPath(user, hostId, API_MEMBER_MONEY_CREDITS))
    return data
  })

export const rechargeCredits = ({ hostId, ...body }: { hostId: number } & CreditRechargeRequest) =>
  authenticatedRequest(async ({ api, user }) => {
    // Nothing is returned, so the new balance has to be read with getAccountCredits.
    await api.post(memberHostPath(user, hostId, API_MEMBER_MONEY_CREDITS, 'recharge'), body)
  })

export const verifyDiscountCode = ({ hostId, ...body }: { hostId: number } & DiscountVerifyRequest) =>
  authenticatedRequest(async ({ api, user }) => {
    // A verdict on the code comes back as data, in a DiscountVerification.
    const { data } = await api.post<DiscountVerification>(
      memberHostPath(user, hostId, API_DISCOUNTS, 'verify'),
      body,
    )
    return data
  })
