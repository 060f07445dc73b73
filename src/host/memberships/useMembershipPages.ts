/*
 * Two infinite queries page through memberships at the current host: the plans it offers, and what
 * has been bought there. Both read the host and the chosen children from hooks and put them into
 * the query key with the filter and the page size, so a change in one of these leads to its own
 * cache entry. The page size goes to the request and to the next page rule alike, and the two must
 * stay equal.
 */
import { DEFAULT_PAGE_SIZE } from '@/api/core/paging'
import type { MembershipTypes } from '@/api/enumerations/wire'
import { getMemberBoughtMemberships } from '@/api/operations/boughtMemberships'
import { getHostMemberships } from '@/api/operations/hostMemberships'
import { nextPageWhileFull } from '@/api/queries/nextPageRules'
import { QUERY_HOST_MEMBERSHIPS, QUERY_MEMBER_BOUGHT_MEMBERSHIPS } from '@/api/queries/queryKeys'
import { usePlavernInfiniteQuery } from '@/api/queries/usePlavernInfiniteQuery'
import { useHostContext } from '@/host/context/HostContext'
import { useChosenChildIds } from '@/host/memberHosts/useChosenChildIds'

type PlansFilter = {
  types: MembershipTypes[]
  pageSize?: number
  offersOnly?: boolean
  autoRenewOnly?: boolean
}

/** The current host's plans on sale, with what the member and the chosen children hold of each. */
export const useHostMemberships = (
  { pageSize = DEFAULT_PAGE_SIZE, ...filter }: PlansFilter,
  options?: { hasNoFace: boolean },
) => {
  const { hostId } = useHostContext()
  const childMemberIds = useChosenChildIds()
  // The default page size is filled in before this object is built, so leaving it out and passing
  // DEFAULT_PAGE_SIZE share one key.
  const query = { ...filter, pageSize, childMemberIds }

  return usePlavernInfiniteQuery(
    [QUERY_HOST_MEMBERSHIPS, hostId, query],
    getHostMemberships({ hostId, ...query }),
    { ...options, getNextPageParam: nextPageWhileFull(pageSize) },
  )
}

type BoughtFilter = { types: MembershipTypes[]; pageSize?: number; offersOnly?: boolean }

/** What the member and the chosen children hold at the current host. */
export const useHostBoughtMemberships = ({ pageSize = DEFAULT_PAGE_SIZE, ...filter }: BoughtFilter) => {
  const { hostId } = useHostContext()
  const childMemberIds = useChosenChildIds()
  // Here the page size stays out of the object and enters the key as its own element.
  const query = { ...filter, childMemberIds }

  return usePlavernInfiniteQuery(
    [QUERY_MEMBER_BOUGHT_MEMBERSHIPS, hostId, query, pageSize],
    getMemberBoughtMemberships({ ...query, hostIds: [hostId], pageSize }),
    { getNextPageParam: nextPageWhileFull(pageSize) },
  )
}
