import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { SMALL_PAGE_SIZE } from '@/api/core/paging'
import { CollapsibleListPaddingHeader } from '@/components/lists/CollapsibleListPaddingHeader'
import { toListPaging } from '@/components/lists/toListPaging'
import { MembershipCard } from '@/components/memberships/MembershipCard'
import { LoadFailed } from '@/components/states/LoadFailed'
import { getMembershipTypesForTab } from '@/host/memberships/cards/getMembershipTypesForTab'
import { useHostBoughtMemberships, useHostMemberships } from '@/host/memberships/useMembershipPages'
import { useHostTabList } from '@/host/tabs/useHostTabList'
import { HostMembershipsTabs } from '@/navigation/hostTabs'
import { Screens } from '@/navigation/screens'
import { MembershipCardSkeleton } from '@ui/cards/MembershipCardSkeleton'
import { SectionHeader } from '@ui/cards/SectionHeader'
import { InfiniteList } from '@ui/lists/InfiniteList'
import { Section } from '@ui/lists/Section'
import { Box } from '@ui/primitives/Box'
import { VStack } from '@ui/primitives/Stack'
import { SPACES } from '@ui/theme/spaces'

import { useMembershipCards, useMembershipSection } from './useMembershipCards'

const BOTTOM_SPACE = 50

interface MembershipsListProps {
  tab: HostMembershipsTabs
  title: string
}

/** The plans of one kind, under what the member holds of it. */
export function MembershipsList({ tab, title }: MembershipsListProps) {
  const { t } = useTranslation()
  const { ref, ...list } = useHostTabList()
  const { toPlanCard } = useMembershipCards()
  const filter = {
    types: getMembershipTypesForTab(tab),
    offersOnly: tab === HostMembershipsTabs.OFFERS || undefined,
  }
  const plans = useHostMemberships(filter)
  const held = useHostBoughtMemberships({ ...filter, pageSize: SMALL_PAGE_SIZE })

  return (
    <InfiniteList
      ref={ref}
      {...list}
      {...toListPaging(plans)}
      onRefresh={() => {
        void plans.refetch()
        void held.refetch()
      }}
      data={plans.data?.pages.flatMap(({ payload }) => payload)}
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
            <HeldSection held={held} />
            <Box marginH={SPACES[24]}>
              <SectionHeader title={title} />
            </Box>
          </VStack>
        </CollapsibleListPaddingHeader>
      }
      ListEmptyComponent={plans.isLoadingError && <LoadFailed onRetry={() => void plans.refetch()} />}
      emptyComponentText={plans.isLoadingError ? undefined : t('No items to display')}
      loadingSkeleton={
        <Box paddingH={SPACES[24]}>
          <MembershipCardSkeleton withButton />
        </Box>
      }
      safeAreaBottom
      extraBottomSpace={BOTTOM_SPACE}
    />
  )
}

function HeldSection({ held }: { held: ReturnType<typeof useHostBoughtMemberships> }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { toBoughtCard } = useMembershipCards()
  const makeSection = useMembershipSection()
  const page = held.data?.pages[0]
  if (!page?.payload.length) return null

  const { key: _key, ...section } = makeSection({
    key: 'active',
    title: t('Active'),
    page,
    toCard: toBoughtCard,
    onSeeAll: () => navigation.navigate(Screens.ACTIVE_MEMBERSHIPS, { tab: HostMembershipsTabs.ALL }),
  })
  return <Section {...section} />
}
