import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { SMALL_PAGE_SIZE } from '@/api/core/paging'
import { CollapsibleListPaddingHeader } from '@/components/lists/CollapsibleListPaddingHeader'
import { LoadFailed } from '@/components/states/LoadFailed'
import { getMembershipTypesForTab } from '@/host/memberships/cards/getMembershipTypesForTab'
import { useHostBoughtMemberships, useHostMemberships } from '@/host/memberships/useMembershipPages'
import { InfiniteSectionList } from '@/host/tabs/InfiniteSectionList'
import { HostMembershipsTabs } from '@/navigation/hostTabs'
import { Screens } from '@/navigation/screens'
import { SectionSkeleton } from '@ui/lists/SectionSkeleton'
import { Box } from '@ui/primitives/Box'
import { SPACES } from '@ui/theme/spaces'

import { useMembershipCards, useMembershipSection } from './useMembershipCards'

const FIRST_FEW = { pageSize: SMALL_PAGE_SIZE }
const { ALL, OFFERS, ONDEMAND, PACKAGES, SUBSCRIPTIONS } = HostMembershipsTabs

/** The first few of each kind, those that the member holds on top. */
export function AllMembershipsList({ jumpTo }: { jumpTo: (tab: HostMembershipsTabs) => void }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { toPlanCard, toBoughtCard } = useMembershipCards()
  const makeSection = useMembershipSection()

  const active = useHostBoughtMemberships({ types: getMembershipTypesForTab(ALL), ...FIRST_FEW })
  const offers = useHostMemberships({
    types: getMembershipTypesForTab(OFFERS),
    offersOnly: true,
    ...FIRST_FEW,
  })
  const subscriptions = useHostMemberships({ types: getMembershipTypesForTab(SUBSCRIPTIONS), ...FIRST_FEW })
  const packages = useHostMemberships({ types: getMembershipTypesForTab(PACKAGES), ...FIRST_FEW })
  const ondemand = useHostMemberships({ types: getMembershipTypesForTab(ONDEMAND), ...FIRST_FEW })
  const reads = [active, offers, subscriptions, packages, ondemand]

  const plans = [
    { key: OFFERS, title: t('Offers'), read: offers },
    { key: SUBSCRIPTIONS, title: t('Subscriptions'), read: subscriptions },
    { key: PACKAGES, title: t('Packages'), read: packages },
    { key: ONDEMAND, title: t('On-demand'), read: ondemand },
  ]
  const sections = [
    makeSection({
      key: 'active',
      title: t('Active'),
      page: active.data?.pages[0],
      toCard: toBoughtCard,
      onSeeAll: () => navigation.navigate(Screens.ACTIVE_MEMBERSHIPS, { tab: ALL }),
    }),
    ...plans.map(({ key, title, read }) =>
      makeSection({
        key,
        title,
        page: read.data?.pages[0],
        toCard: toPlanCard,
        onSeeAll: () => jumpTo(key),
      }),
    ),
  ].filter(({ data }) => data?.length)

  const refetch = () => reads.forEach(read => void read.refetch())
  const failed = reads.filter(read => read.isLoadingError)
  // A second try leaves the loaded sections where they are.
  const isTriedAgain = sections.length > 0 && reads.some(read => read.isPending && read.errorUpdateCount > 0)
  const skeleton = (
    <SectionSkeleton
      horizontal
      cardWidth={290}
      cardHeight={120}
      headerSpacing={SPACES[10]}
      itemSpacing={SPACES[12]}
    />
  )

  return (
    <InfiniteSectionList
      query={{
        isPending: !isTriedAgain && reads.some(read => read.isPending),
        isRefetching: reads.some(read => read.isRefetching),
        isLoadingError: failed.length > 0,
        refetch,
      }}
      sections={sections}
      ListHeaderComponent={
        <CollapsibleListPaddingHeader>
          {/* Who doesn't see what they hold may buy it again. */}
          {failed.length > 0 && sections.length > 0 && (
            <LoadFailed onRetry={() => failed.forEach(read => void read.refetch())} />
          )}
          {isTriedAgain && <Box marginBottom={SPACES[16]}>{skeleton}</Box>}
        </CollapsibleListPaddingHeader>
      }
      itemSpacing={16}
      loadingSkeletonCount={3}
      loadingSkeleton={skeleton}
    />
  )
}
