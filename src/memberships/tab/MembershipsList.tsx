/*
 * Shows the plans of one tab as a list, with the memberships held of the same kind in its header.
 * Two queries run side by side on one filter: the plans query drives the list itself, while the
 * held query fills only the header. The skeleton stays until neither is pending, and a refresh
 * restarts both.
 */
import { SMALL_PAGE_SIZE } from '@/api/core/paging'
import { CollapsibleListPaddingHeader } from '@/components/lists/CollapsibleListPaddingHeader'
import { MembershipCard } from '@/components/memberships/MembershipCard'
import { LoadFailed } from '@/components/states/LoadFailed'
import { getMembershipTypesForTab } from '@/host/memberships/cards/getMembershipTypesForTab'
import { useHostBoughtMemberships, useHostMemberships } from '@/host/memberships/useMembershipPages'
import { HostTabList } from '@/host/tabs/HostTabList'
import { HostMembershipsTabs } from '@/navigation/hostTabs'
import { MembershipCardSkeleton } from '@ui/cards/MembershipCardSkeleton'
import { SectionHeader } from '@ui/cards/SectionHeader'
import { Box } from '@ui/primitives/Box'
import { VStack } from '@ui/primitives/Stack'
import { SPACES } from '@ui/theme/spaces'

import { HeldSection } from './HeldSection'
import { useMembershipCards } from './useMembershipCards'

interface MembershipsListProps {
  tab: HostMembershipsTabs
  title: string
}

/** The plans of one kind, under what the member holds of it. */
export function MembershipsList({ tab, title }: MembershipsListProps) {
  const { toPlanCard } = useMembershipCards()
  // Shared by both queries so that the header and the list can't drift to different kinds.
  // `offersOnly` is true on the offers tab and undefined elsewhere.
  const filter = {
    types: getMembershipTypesForTab(tab),
    offersOnly: tab === HostMembershipsTabs.OFFERS || undefined,
  }
  const plans = useHostMemberships(filter)
  // Only the first page of this query is read, so the page size caps the row; the section's link
  // leads to the rest.
  const held = useHostBoughtMemberships({ ...filter, pageSize: SMALL_PAGE_SIZE })

  // A failed first load of the held memberships gets its own retry in the header, but only while
  // the plans haven't failed too. The plans stay usable in that case, since a failed query is no
  // longer pending.
  return (
    <HostTabList
      query={plans}
      // Plans that come first would be pushed down by what the member holds.
      isLoading={plans.isPending || held.isPending}
      onRefresh={() => {
        // Neither promise is awaited: the two refetches run at the same time and don't hold each
        // other up.
        void plans.refetch()
        void held.refetch()
      }}
      items={plans.data?.pages.flatMap(({ payload }) => payload)}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <Box paddingH={SPACES[24]}>
          <MembershipCard {...toPlanCard(item)} />
        </Box>
      )}
      itemSpacing={16}
      ListHeaderComponent={
        <CollapsibleListPaddingHeader>
          <VStack gap={SPACES[16]} paddingBottom={SPACES[8]}>
            {held.isLoadingError && !plans.isLoadingError && (
              <LoadFailed onRetry={() => void held.refetch()} />
            )}
            <HeldSection page={held.data?.pages[0]} />
            <Box marginH={SPACES[24]}>
              <SectionHeader title={title} />
            </Box>
          </VStack>
        </CollapsibleListPaddingHeader>
      }
      loadingSkeleton={
        <Box paddingH={SPACES[24]}>
          <MembershipCardSkeleton withButton />
        </Box>
      }
    />
  )
}
