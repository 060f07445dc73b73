/*
 * Previews one kind of ranking under a header, from a page that the parent has loaded. The section
 * fetches nothing itself: without a page it shows four skeletons, and with one it shows a card for
 * each entry. Cards open the detail, while the header's link opens the full list with the same
 * `isActive`.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import type { PagedResponse } from '@/api/core/paging'
import type { CustomerRankingMember } from '@/api/records/customerRankings'
import { Screens } from '@/navigation/screens'
import { SectionHeader, SPACES, VStack } from '@ui'

import { CustomerRankingCard, CustomerRankingCardSkeleton } from './CustomerRankingCard'

interface CustomerRankingsSectionProps {
  title: string
  isActive: boolean
  /** Absent while it loads. */
  page?: PagedResponse<CustomerRankingMember>
}

/** The latest rankings of one kind, and the way to all of them. */
export function CustomerRankingsSection({ title, isActive, page }: CustomerRankingsSectionProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  // With 12 in total and 3 in the payload the link appears; with 3 of 3 it does not. While the
  // page is absent this is undefined, so there is no link either.
  const hasMore = page && page.pagination.totalCount > page.payload.length

  return (
    <VStack gap={SPACES[12]}>
      <SectionHeader
        title={title}
        linkText={hasMore ? t('See all') : undefined}
        linkOnPress={() => navigation.navigate(Screens.ALL_MEMBER_RANKINGS_LIST, { isActive })}
      />
      {page ? (
        page.payload.map(ranking => (
          <CustomerRankingCard
            key={ranking.id}
            item={ranking}
            onPress={() =>
              navigation.navigate(Screens.CUSTOMER_RANKING_DETAIL, { customerRankingMemberId: ranking.id })
            }
          />
        ))
      ) : (
        <>
          <CustomerRankingCardSkeleton />
          <CustomerRankingCardSkeleton />
          <CustomerRankingCardSkeleton />
          <CustomerRankingCardSkeleton />
        </>
      )}
    </VStack>
  )
}
