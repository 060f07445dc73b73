import { memberPath } from '@/api/core/apiPath'
import { DEFAULT_PAGE_PARAM, type PagedResponse } from '@/api/core/paging'
import { API_REFERRALS } from '@/api/core/pathSegments'
import { authenticatedPagingRequest, authenticatedRequest } from '@/api/core/request'

/** Someone who came by the member's link. */
export type ReferredFriend = {
  receivingMemberFirstName: string
  receivingMemberLastName: string
  receivingMemberTotalSpend: number | null
  /** Null where the reward doesn't depend on spending. */
  spendingThreshold: number | null
  /** Of both amounts. */
  hostCurrency: string
  hostName: string
  givingMemberRewarded: boolean
}

export const getReferralLink = (hostId: number) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<{ referralLink: string }>(memberPath(user, API_REFERRALS, 'link'), {
      params: { hostId },
    })
    return data
  })

/** Without a host, the friends at all of them. */
export const getReferredList = (query: { hostId?: number; pageSize: number }) =>
  authenticatedPagingRequest(async ({ api, user, pageParam = DEFAULT_PAGE_PARAM }) => {
    const { data } = await api.get<PagedResponse<ReferredFriend>>(memberPath(user, API_REFERRALS, 'list'), {
      params: { page: pageParam, ...query },
    })
    return data
  })
