/*
 * Shows the member's rankings of one kind, current or earlier, as an endless list inside a modal.
 * The route's `isActive` picks the kind and feeds both the query and the title, so the two agree.
 * The pages of the query are flattened into one list, whose cards lead to the detail. A failed
 * first load puts a retry in the list's place.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native'

import { SMALL_PAGE_SIZE } from '@/api/core/paging'
import { toListPaging } from '@/components/lists/toListPaging'
import { ModalInfiniteScreenLayout } from '@/components/modals/ModalInfiniteScreenLayout'
import { LoadFailed } from '@/components/states/LoadFailed'
import { useHostTranslation } from '@/i18n/useHostTranslation'
import type { RootParamList } from '@/navigation/params'
import { Screens } from '@/navigation/screens'
import { COLORS, InfiniteList } from '@ui'

import { CustomerRankingCard, CustomerRankingCardSkeleton } from './CustomerRankingCard'
import { useCustomerRankings } from './useCustomerRankings'

/** All rankings that the member holds, or all earlier ones. */
export function AllMemberCustomerRankingsList() {
  const { t } = useHostTranslation()
  const navigation = useNavigation()
  const { isActive } = useRoute<RouteProp<RootParamList, typeof Screens.ALL_MEMBER_RANKINGS_LIST>>().params
  const rankings = useCustomerRankings({ isActive, pageSize: SMALL_PAGE_SIZE })

  const openRanking = (customerRankingMemberId: number) => {
    // The detail opens in place of this list.
    navigation.goBack()
    // Runs once the list is dismissed, so going back from the detail leads to the screen beneath
    // and not to the list.
    navigation.navigate(Screens.CUSTOMER_RANKING_DETAIL, { customerRankingMemberId })
  }

  // Pages holding [a, b] and [c] reach the list as [a, b, c]. Until the first page arrives `data`
  // is undefined, which is not the same as an empty array.
  return (
    <ModalInfiniteScreenLayout
      title={t(isActive ? 'Current rankings' : 'Previous rankings', { wording: ['ranking'] })}
      navigation={navigation}
      noBackButton
      onClose={navigation.goBack}
      backgroundColor={COLORS.gray[100]}
    >
      {rankings.isLoadingError ? (
        <LoadFailed onRetry={() => void rankings.refetch()} />
      ) : (
        <InfiniteList
          {...toListPaging(rankings)}
          data={rankings.data?.pages.flatMap(({ payload }) => payload)}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => <CustomerRankingCard item={item} onPress={() => openRanking(item.id)} />}
          loadingSkeleton={<CustomerRankingCardSkeleton />}
          emptyComponentText={t('No items to display')}
          safeAreaBottom
        />
      )}
    </ModalInfiniteScreenLayout>
  )
}
