/*
 * Reads one bought membership by its id. ContractAgreementDetail invalidates this same key after
 * signing, so the key's shape must stay equal in both.
 */
import { getMemberBoughtMembership } from '@/api/operations/boughtMemberships'
import { QUERY_MEMBER_BOUGHT_MEMBERSHIP } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'

export const useBoughtMembership = (
  { boughtMembershipId }: { boughtMembershipId: number },
  options?: { staleTime: number },
) =>
  usePlavernQuery(
    [QUERY_MEMBER_BOUGHT_MEMBERSHIP, boughtMembershipId],
    getMemberBoughtMembership({ boughtMembershipId }),
    options,
  )
