/*
 * Builds an overview of a host's memberships from five separate reads: what is held, then offers,
 * subscriptions, packages and on-demand plans. Sections appear from the top down, each only once
 * all above it have settled, so that nothing on screen is pushed down. Failed reads share a single
 * note, and a skeleton row stands at the end while more is to come. Seeing all of a kind is handed
 * to the parent through jumpTo.
 */
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'

import { SMALL_PAGE_SIZE } from '@/api/core/paging'
import { useDebouncedValue } from '@/components/lists/useDebouncedValue'
import { LoadFailed } from '@/components/states/LoadFailed'
import { getMembershipTypesForTab } from '@/host/memberships/cards/getMembershipTypesForTab'
import { useHostBoughtMemberships, useHostMemberships } from '@/host/memberships/useMembershipPages'
import { HostTabList } from '@/host/tabs/HostTabList'
import { HostMembershipsTabs } from '@/navigation/hostTabs'
import { SectionSkeleton } from '@ui/lists/SectionSkeleton'
import { SPACES } from '@ui/theme/spaces'

import { HeldSection } from './HeldSection'
import { MembershipSection } from './MembershipSection'
import { useMembershipCards } from './useMembershipCards'

const FIRST_FEW = { pageSize: SMALL_PAGE_SIZE }
const { ALL, OFFERS, ONDEMAND, PACKAGES, SUBSCRIPTIONS } = HostMembershipsTabs

/** Most often all sections come together: then they are rendered once. */
const PATIENCE_MS = 50

type Row = { key: string; section: ReactNode }

/** The first few of each kind, those that the member holds on top. */
export function AllMembershipsList({ jumpTo }: { jumpTo: (tab: HostMembershipsTabs) => void }) {
  const { t } = useTranslation()
  const { toPlanCard } = useMembershipCards()

  const active = useHostBoughtMemberships({ types: getMembershipTypesForTab(ALL), ...FIRST_FEW })
  const offers = useHostMemberships({
    types: getMembershipTypesForTab(OFFERS),
    offersOnly: true,
    ...FIRST_FEW,
  })
  const subscriptions = useHostMemberships({ types: getMembershipTypesForTab(SUBSCRIPTIONS), ...FIRST_FEW })
  const packages = useHostMemberships({ types: getMembershipTypesForTab(PACKAGES), ...FIRST_FEW })
  const ondemand = useHostMemberships({ types: getMembershipTypesForTab(ONDEMAND), ...FIRST_FEW })

  const [held] = active.data?.pages ?? []
  // The keys are tab values and serve both as row keys and as targets for jumpTo.
  const plans = [
    { key: OFFERS, title: t('Offers'), read: offers },
    { key: SUBSCRIPTIONS, title: t('Subscriptions'), read: subscriptions },
    { key: PACKAGES, title: t('Packages'), read: packages },
    { key: ONDEMAND, title: t('On-demand'), read: ondemand },
  ]
  // The order here is the order on screen, and the reads below take their positions from it.
  const sections = [
    {
      key: 'active',
      read: active,
      // An empty row would still take its space.
      section: held && held.payload.length > 0 && <HeldSection page={held} />,
    },
    ...plans.map(({ key, title, read }) => {
      const [page] = read.data?.pages ?? []
      return {
        key,
        read,
        section: page && page.payload.length > 0 && (
          <MembershipSection title={title} page={page} toCard={toPlanCard} onSeeAll={() => jumpTo(key)} />
        ),
      }
    }),
  ]
  const reads = sections.map(({ read }) => read)

  // A read that failed before and is pending again keeps its place among the missing ones. Were it
  // awaited instead, a retry would hide the sections below it.
  const isTriedAgain = (read: (typeof reads)[number]) => read.isPending && read.errorUpdateCount > 0
  const missing = reads.filter(read => read.isLoadingError || isTriedAgain(read))
  const awaited = reads.findIndex(read => read.isPending && !isTriedAgain(read))
  // A section below one that is still on its way would be pushed down by it.
  const settledCount = awaited < 0 ? reads.length : awaited
  // Settled counts that follow each other within 50 ms are shown in one step.
  const restedCount = useDebouncedValue(settledCount, PATIENCE_MS)
  // With two sections settled and the third on its way, the count goes from 0 to 2 after the
  // pause. Once nothing is awaited the pause is skipped, and a falling count takes effect at once.
  const shownCount = awaited < 0 ? settledCount : Math.min(settledCount, restedCount)

  const skeleton = (
    <SectionSkeleton
      horizontal
      cardWidth={290}
      cardHeight={120}
      headerSpacing={SPACES[10]}
      itemSpacing={SPACES[12]}
    />
  )
  // During a retry the skeleton takes the note's place; otherwise the note retries all missing
  // reads together.
  const missingNote = missing.some(isTriedAgain) ? (
    skeleton
  ) : (
    <LoadFailed onRetry={() => missing.forEach(read => void read.refetch())} />
  )
  // The note stands where the first missing read would be. Further missing ones have no page,
  // hence no section, and leave no row.
  const rows = sections.slice(0, shownCount).flatMap(({ key, read, section }): Row[] => {
    // One note stands for all that failed. Who doesn't see what they hold may buy it again.
    if (read === missing[0]) return [{ key: 'missing', section: missingNote }]
    // A read that succeeded without results is left out too.
    return section ? [{ key, section }] : []
  })

  // The list counts as pending until a first section has settled. Its error flag stays false
  // because failures appear as a row, which keeps the loaded sections visible.
  return (
    <HostTabList
      query={{
        isPending: shownCount === 0,
        isRefetching: reads.some(read => read.isRefetching),
        isLoadingError: false,
        // Pulling to refresh repeats all five reads, not just the missing ones.
        refetch: () => reads.forEach(read => void read.refetch()),
      }}
      items={shownCount === reads.length ? rows : [...rows, { key: 'awaited', section: skeleton }]}
      keyExtractor={({ key }) => key}
      renderItem={({ item }) => item.section}
      itemSpacing={16}
      loadingSkeletonCount={3}
      loadingSkeleton={skeleton}
    />
  )
}
