import { STALE_TIME_15MIN } from '@/api/queries/staleTimes'
import { MembershipCard } from '@/components/memberships/MembershipCard'
import { Loaded } from '@/components/states/Loaded'
import { useHost } from '@/host/context/useHost'
import { mapMembershipToMembershipCardProps } from '@/host/memberships/cards/mapMembershipToMembershipCardProps'
import { MembershipCardSkeleton } from '@ui/cards/MembershipCardSkeleton'

import { usePlan } from './usePlan'

/** The card of a plan of which only the id is known. */
export function FetchedBasicMembershipCard({ membershipId }: { membershipId: number }) {
  const { host } = useHost()
  const plan = usePlan({ membershipId }, { staleTime: STALE_TIME_15MIN })

  return (
    <Loaded query={plan} skeleton={<MembershipCardSkeleton withShadow />}>
      {membership => (
        <MembershipCard
          {...mapMembershipToMembershipCardProps({
            membership,
            hideStatusBadge: true,
            currency: host?.currency,
          })}
          // Not always as wide as the screen: it also stands within a box.
          width="100%"
          withShadow
        />
      )}
    </Loaded>
  )
}
