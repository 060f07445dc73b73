/*
 * Lays out one chip for each membership given, in the order received, and passes the same press
 * handler to all of them.
 */
import type { Membership } from '@/api/records/memberships'
import { BadgeCollection } from '@ui/badges/BadgeCollection'
import { Box } from '@ui/primitives/Box'

import { FeaturedMembershipChip } from './FeaturedMembershipChip'

interface FeaturedMembershipChipsProps {
  memberships: Membership[]
  onPress: (membershipId: number) => void
}

/** Memberships on offer beside something that they could pay for. */
export function FeaturedMembershipChips({ memberships, onPress }: FeaturedMembershipChipsProps) {
  // The width limit keeps a long name from filling the whole row.
  return (
    <BadgeCollection>
      {memberships.map(membership => (
        <Box key={membership.id} maxWidth="85%">
          <FeaturedMembershipChip membership={membership} onPress={onPress} />
        </Box>
      ))}
    </BadgeCollection>
  )
}
