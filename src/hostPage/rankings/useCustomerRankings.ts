/*
 * Reads the member's rankings at the current host, as a paged list or one at a time. The list
 * serves both the short sections and the full screen, which differ in page size and in whether
 * they ask for active rankings.
 */
import { getCustomerMemberRanking, listCustomerRankings } from '@/api/operations/customerRankings'
import { CursorPaginationSort } from '@/api/enumerations/wire'
import { nextPageWhileFull } from '@/api/queries/nextPageRules'
import { QUERY_HOST_CUSTOMER_RANKING, QUERY_HOST_CUSTOMER_RANKINGS } from '@/api/queries/queryKeys'
import { usePlavernInfiniteQuery } from '@/api/queries/usePlavernInfiniteQuery'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { useHostContext } from '@/host/context/HostContext'

type CustomerRankingsArgs = {
  /** Those that the member holds now, or the earlier ones. */
  isActive: boolean
  /**
   * Goes into the key, the request and the rule for the next page. The last two must agree,
   * because that rule judges by this size whether a page was full.
   */
  pageSize: number
}

/** The member's rankings at the current host, the latest first. */
export const useCustomerRankings = ({ isActive, pageSize }: CustomerRankingsArgs) => {
  const { hostId } = useHostContext()
  return usePlavernInfiniteQuery(
    [QUERY_HOST_CUSTOMER_RANKINGS, hostId, { pageSize, isActive }],
    listCustomerRankings({
      hostId,
      pageSize,
      isActive,
      sortBy: 'activeFrom',
      sortOrder: CursorPaginationSort.DESC,
    }),
    { getNextPageParam: nextPageWhileFull(pageSize) },
  )
}

/**
 * Takes the id of the member's holding, as found in the list's items, and caches it apart from the
 * lists.
 */
export const useCustomerRanking = (customerRankingMemberId: number) => {
  const { hostId } = useHostContext()
  return usePlavernQuery(
    [QUERY_HOST_CUSTOMER_RANKING, { customerRankingMemberId }],
    getCustomerMemberRanking({ hostId, customerRankingMemberId }),
  )
}
