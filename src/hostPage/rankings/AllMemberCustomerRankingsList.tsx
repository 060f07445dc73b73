/*
 * Shows the member's current or earlier rankings as a paged list in a modal. The isActive screen
 * parameter picks both the title and the query, so one screen serves both kinds. Pages are
 * flattened into a single list, and a press moves on to the detail of that ranking.
 */
import { useNavigation } from '@react-navigation/native'

import { SMALL_PAGE_SIZE } from '@/api/core/paging'
import { ModalListScreen } from '@/components/modals/ModalListScreen'
import { useHostTranslation } from '@/host/wording/useHostTranslation'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'

import { CustomerRankingCard, CustomerRankingCardSkeleton } from './CustomerRankingCard'
import { useCustomerRankings } from './useCustomerRankings'

/** All rankings that the member holds, or all earlier ones. */
export function AllMemberCustomerRankingsList() {
  const { t } = useHostTranslation()
  const navigation = useNavigation()
  const { isActive } = useScreenParams(Screens.ALL_MEMBER_RANKINGS_LIST)
  const rankings = useCustomerRankings({ isActive, pageSize: SMALL_PAGE_SIZE })

  // The id is that of the member's holding of a ranking, which the detail screen loads by. Going
  // back has to come first: after navigating, it would close the detail instead.
  const openRanking = (customerRankingMemberId: number) => {
    // The detail opens in place of this list.
    navigation.goBack()
    navigation.navigate(Screens.CUSTOMER_RANKING_DETAIL, { customerRankingMemberId })
  }

  return (
    <ModalListScreen
      title={t(isActive ? 'Current rankings' : 'Previous rankings', { wording: ['ranking'] })}
      query={rankings}
      items={rankings.data?.pages.flatMap(({ payload }) => payload)}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <CustomerRankingCard item={item} onPress={() => openRanking(item.id)} />}
      loadingSkeleton={<CustomerRankingCardSkeleton />}
    />
  )
}
