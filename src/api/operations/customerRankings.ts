/*
 * Reads a member's rankings with a host, either as a paged list or one at a time by its id.
 */
import { memberHostPath } from '@/api/core/apiPath'
import { DEFAULT_PAGE_PARAM, type PagedResponse } from '@/api/core/paging'
import { API_CUSTOMER_RANKINGS } from '@/api/core/pathSegments'
import { authenticatedPagingRequest, authenticatedRequest } from '@/api/core/request'
import type { CursorPaginationSort } from '@/api/enumerations/wire'
import type { CustomerRankingMember } from '@/api/records/customerRankings'

/**
 * All fields but the host become query parameters. sortBy admits a single value, so sorting by
 * anything else has to be allowed here first.
 */
type RankingsArgs = {
  hostId: number
  pageSize: number
  /** Those held now, or the earlier ones. */
  isActive: boolean
  sortBy: 'activeFrom'
  sortOrder: CursorPaginationSort
}

export const listCustomerRankings = ({ hostId, ...query }: RankingsArgs) =>
  authenticatedPagingRequest(async ({ api, user, pageParam = DEFAULT_PAGE_PARAM }) => {
    // page starts at DEFAULT_PAGE_PARAM, and the whole page is returned, not just its payload, so
    // the paging details reach the caller.
    const { data } = await api.get<PagedResponse<CustomerRankingMember>>(
      memberHostPath(user, hostId, API_CUSTOMER_RANKINGS),
      { params: { page: pageParam, ...query } },
    )
    return data
  })

type RankingArgs = { hostId: number; customerRankingMemberId: number }

export const getCustomerMemberRanking = ({ hostId, customerRankingMemberId }: RankingArgs) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<CustomerRankingMember>(
      memberHostPath(user, hostId, API_CUSTOMER_RANKINGS, customerRankingMemberId),
    )
    return data
  })
