import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { SMALL_PAGE_SIZE } from '@/api/core/paging'
import { useDebouncedValue } from '@/components/lists/useDebouncedValue'
import { type MembershipCardProps } from '@/components/memberships/MembershipCard'
import { LoadFailed } from '@/components/states/LoadFailed'
import { getMembershipTypesForTab } from '@/host/memberships/cards/getMembershipTypesForTab'
import { useHostBoughtMemberships, useHostMemberships } from '@/host/memberships/useMembershipPages'
import { HostTabList } from '@/host/tabs/HostTabList'
import type { ListSection } from '@/host/tabs/InfiniteSectionList'
import { HostMembershipsTabs } from '@/navigation/hostTabs'
import { Screens } from '@/navigation/screens'
import { Section } from '@ui/lists/Section'
import { SectionSkeleton } from '@ui/lists/SectionSkeleton'
import { SPACES } from '@ui/theme/spaces'

import { useMembershipCards, useMembershipSection } from './useMembershipCards'

const FIRST_FEW = { pageSize: SMALL_PAGE_SIZE }
const { ALL, OFFERS, ONDEMAND, PACKAGES, SUBSCRIPTIONS } = HostMembershipsTabs

/** Most often all sections come together: then they are rendered once. */
const PATIENCE_MS = 50

/** Without a section it stands for those that are missing, or still awaited. */
type Row = { key: string; section?: ListSection<MembershipCardProps> }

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
  ]

  const isTriedAgain = (read: (typeof reads)[number]) => read.isPending && read.errorUpdateCount > 0
  const missing = reads.filter(read => read.isLoadingError || isTriedAgain(read))
  const awaited = reads.findIndex(read => read.isPending && !isTriedAgain(read))
  // A section below one that is still on its way would be pushed down by it.
  const settledCount = awaited < 0 ? reads.length : awaited
  const restedCount = useDebouncedValue(settledCount, PATIENCE_MS)
  const shownCount = awaited < 0 ? settledCount : Math.min(settledCount, restedCount)
  const rows = reads.slice(0, shownCount).flatMap((read, index): Row[] => {
    const section = sections[index]
    // One note stands for all that failed. Who doesn't see what they hold may buy it again.
    if (read === missing[0]) return [{ key: 'missing' }]
    return section?.data?.length ? [{ key: section.key, section }] : []
  })
  const skeleton = (
    <SectionSkeleton
      horizontal
      cardWidth={290}
      cardHeight={120}
      headerSpacing={SPACES[10]}
      itemSpacing={SPACES[12]}
    />
  )

  const renderMissing = () =>
    missing.some(isTriedAgain) ? (
      skeleton
    ) : (
      <LoadFailed onRetry={() => missing.forEach(read => void read.refetch())} />
    )

  return (
    <HostTabList
      query={{
        isPending: shownCount === 0,
        isRefetching: reads.some(read => read.isRefetching),
        isLoadingError: false,
        refetch: () => reads.forEach(read => void read.refetch()),
      }}
      items={shownCount === reads.length ? rows : [...rows, { key: 'awaited' }]}
      keyExtractor={({ key }) => key}
      renderItem={({ item: { key, section } }) => {
        if (section) return <Section {...section} />
        return key === 'missing' ? renderMissing() : skeleton
      }}
      itemSpacing={16}
      loadingSkeletonCount={3}
      loadingSkeleton={skeleton}
    />
  )
}
