/*
 * Reads one plan by id. Calls with equal ids share a cache entry, while each sets its own
 * staleTime.
 */
import { getMembership } from '@/api/operations/memberships'
import { QUERY_MEMBER_MEMBERSHIPS } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'

export const usePlan = (
  { membershipId }: { membershipId: number },
  options?: { staleTime?: number; enabled?: boolean },
) => usePlavernQuery([QUERY_MEMBER_MEMBERSHIPS, { membershipId }], getMembership({ membershipId }), options)
