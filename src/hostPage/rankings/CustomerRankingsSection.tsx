/*
 * Shows the first page of either current or earlier rankings under a header, with cards that open
 * the detail. It loads nothing itself: the parent passes the page, the failure and the way to
 * reload, and from these follows whether cards, an empty note, a retry or skeletons appear.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import type { PagedResponse } from '@/api/core/paging'
import type { CustomerRankingMember } from '@/api/records/customerRankings'
import { LoadFailed } from '@/components/states/LoadFailed'
import { Screens } from '@/navigation/screens'
import { SectionHeader } from '@ui/cards/SectionHeader'
import { VStack } from '@ui/primitives/Stack'
import { SPACES } from '@ui/theme/spaces'
import { ListEmptyComponent } from '@ui/lists/ListEmptyComponent'
import { repeat } from '@ui/lists/repeat'

import { CustomerRankingCard, CustomerRankingCardSkeleton } from './CustomerRankingCard'

interface CustomerRankingsSectionProps {
  title: string
  /**
   * Doesn't filter the page; it only tells the full list which kind to open with, so it must match
   * what the parent has loaded.
   */
  isActive: boolean
  /** Absent while it loads, and when that has failed. */
  page?: PagedResponse<CustomerRankingMember>
  /**
   * Without a page, this alone separates a retry from skeletons.
   */
  hasFailed: boolean
  onReload: () => void
}

/** The latest rankings of one kind, and the way to all of them. */
export function CustomerRankingsSection({
  title,
  isActive,
  page,
  hasFailed,
  onReload,
}: CustomerRankingsSectionProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  // A total of 9 with 4 on the page brings the "See all" link; 4 of 4 doesn't, nor does a page
  // that is still absent.
  const hasMore = page && page.pagination.totalCount > page.payload.length

  return (
    <VStack gap={SPACES[12]}>
      <SectionHeader
        title={title}
        linkText={hasMore ? t('See all') : undefined}
        linkOnPress={() => navigation.navigate(Screens.ALL_MEMBER_RANKINGS_LIST, { isActive })}
      />
      {page?.payload.map(ranking => (
        <CustomerRankingCard
          key={ranking.id}
          item={ranking}
          onPress={() =>
            navigation.navigate(Screens.CUSTOMER_RANKING_DETAIL, { customerRankingMemberId: ranking.id })
          }
        />
      ))}
      {page?.payload.length === 0 && <ListEmptyComponent title={t('Nothing here yet...')} />}
      {hasFailed && <LoadFailed onRetry={onReload} />}
      {!page && !hasFailed && repeat(<CustomerRankingCardSkeleton />, 4)}
    </VStack>
  )
}
