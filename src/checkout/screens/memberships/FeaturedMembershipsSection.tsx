/*
 * Offers a first set of memberships to buy in place of paying for the single booking, with a chip
 * that leads to the full list. The memberships and their total come from the checkout, and a press
 * on one goes to buyMembership. Placeholders stand in until everything needed for that is known.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { SMALL_PAGE_SIZE } from '@/api/core/paging'
import { useCheckout } from '@/checkout/core/useCheckout'
import { FeaturedMembershipChip } from '@/host/memberships/featured/FeaturedMembershipChip'
import { Screens } from '@/navigation/screens'
import { Chip } from '@ui/badges/Chip'
import { SelectionState } from '@ui/cards/SelectableContainer'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { Box } from '@ui/primitives/Box'
import { HStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { useBuyMembershipInstead } from './useBuyMembershipInstead'

/** Memberships that would pay for this and more. */
export function FeaturedMembershipsSection() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  // The count defaults to 0, which keeps the chip for the full list hidden while no total is
  // known.
  const {
    featuredMemberships,
    featuredMembershipsTotalCount = 0,
    isFeaturedMembershipFetchingComplete,
  } = useCheckout(({ membershipData }) => membershipData)
  const { buyMembership, isPriceKnown } = useBuyMembershipInstead()

  // Both are waited for: with the memberships loaded but the price still open, a chip could be
  // pressed too early.
  if (!isFeaturedMembershipFetchingComplete || !isPriceKnown) return <FeaturedMembershipsSectionSkeleton />
  // At 49% each, two chips leave 2% of the row for the gap: 6 of 300. The last chip appears only
  // when the total is above one small page, so a total equal to the page size shows none.
  return (
    <HStack flexWrap="wrap" gap={SPACES[4]}>
      {featuredMemberships.map(membership => (
        // Two and the gap between them fit side by side.
        <Box key={membership.id} maxWidth="49%">
          <FeaturedMembershipChip membership={membership} onPress={buyMembership} />
        </Box>
      ))}
      {featuredMembershipsTotalCount > SMALL_PAGE_SIZE && (
        <Chip
          state={SelectionState.Actionable}
          label={t('host.checkout.featuredMembershipsSection.seeAllButton.label')}
          labelVariant="caption1"
          trailingIcon={{ icon: PlavernIcon.ArrowRightOutline_20, size: 'xs' }}
          onPress={() => navigation.navigate(Screens.HOST_CHECKOUT_FEATURED_MEMBERSHIP_SELECT)}
        />
      )}
    </HStack>
  )
}

/**
 * Four places at 48% make two rows of two, which keeps the height roughly steady when the chips
 * arrive.
 */
function FeaturedMembershipsSectionSkeleton() {
  return (
    <HStack flexWrap="wrap" gap={SPACES[8]}>
      {[0, 1, 2, 3].map(place => (
        <Skeleton key={place} width="48%" height={SPACES[36]} borderRadius={RADIUS_PX['3xl']} />
      ))}
    </HStack>
  )
}
