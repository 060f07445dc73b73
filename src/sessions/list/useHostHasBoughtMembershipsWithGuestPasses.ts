/*
 * Asks the server whether the member has active memberships with guest passes at the current host,
 * and hands out the answer together with the query.
 */
import { getHostHasBoughtMembershipWithGuestPasses } from '@/api/operations/hostMemberships'
import { QUERY_HOST_MEMBERSHIPS_WITH_GUEST_PASSES_EXIST } from '@/api/queries/queryKeys'
import { STALE_TIME_15MIN } from '@/api/queries/staleTimes'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { useHostContext } from '@/host/context/HostContext'

/** Whether the member can bring guests to the current host on a membership. */
export const useHostHasBoughtMembershipsWithGuestPasses = () => {
  const { hostId } = useHostContext()
  // The host is part of the key, so each host has its own answer; it is reused for 15 minutes
  // before it counts as stale.
  const query = usePlavernQuery(
    [QUERY_HOST_MEMBERSHIPS_WITH_GUEST_PASSES_EXIST, { hostId }],
    getHostHasBoughtMembershipWithGuestPasses({ hostId }),
    { staleTime: STALE_TIME_15MIN },
  )

  return {
    /** Absent before an answer. */
    hasActiveGuestPassMemberships: query.data?.hasActiveGuestPassMemberships,
    isLoadingActiveGuestPassMemberships: query.isLoading,
    query,
  }
}
