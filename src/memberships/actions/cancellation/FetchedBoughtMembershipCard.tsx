/*
 * Fetches a bought membership by id and shows it as a card, with a skeleton while it loads. A
 * caller can lay changed fields over the record to preview a state that does not hold yet.
 */
import { STALE_TIME_15MIN } from '@/api/queries/staleTimes'
import type { BoughtMembership } from '@/api/records/memberships'
import { MembershipCard } from '@/components/memberships/MembershipCard'
import { Loaded } from '@/components/states/Loaded'
import { useHost } from '@/host/context/useHost'
import { mapMemberBoughtMembershipToMembershipCardProps } from '@/host/memberships/cards/mapMemberBoughtMembershipToMembershipCardProps'
import { MembershipCardSkeleton } from '@ui/cards/MembershipCardSkeleton'

import { useBoughtMembership } from '../../bought/useBoughtMembership'

interface FetchedBoughtMembershipCardProps {
  boughtMembershipId: number
  /** To show the membership as it will be. */
  customMembershipOverride?: Partial<BoughtMembership>
}

export function FetchedBoughtMembershipCard({
  boughtMembershipId,
  customMembershipOverride,
}: FetchedBoughtMembershipCardProps) {
  const { host } = useHost()
  // A record fetched within the last 15 minutes is reused without another request.
  const boughtMembership = useBoughtMembership({ boughtMembershipId }, { staleTime: STALE_TIME_15MIN })

  // The override is spread last, so its fields win, nulls included; without one the record is
  // shown as it is. The merge makes a new object and leaves the fetched record untouched.
  return (
    <Loaded query={boughtMembership} skeleton={<MembershipCardSkeleton withShadow />}>
      {record => (
        <MembershipCard
          {...mapMemberBoughtMembershipToMembershipCardProps({
            boughtMembership: { ...record, ...customMembershipOverride },
            currency: host?.currency,
          })}
          withShadow
        />
      )}
    </Loaded>
  )
}
