/*
 * Lists bought memberships page by page in a modal, limited to the types of the tab named in the
 * route. toBoughtCard turns each record into card props, and a press closes the modal before the
 * card's own action runs.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { MembershipCard } from '@/components/memberships/MembershipCard'
import { ModalListScreen } from '@/components/modals/ModalListScreen'
import { getMembershipTypesForTab } from '@/host/memberships/cards/getMembershipTypesForTab'
import { useHostBoughtMemberships } from '@/host/memberships/useMembershipPages'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { MembershipCardSkeleton } from '@ui/cards/MembershipCardSkeleton'

import { useMembershipCards } from './useMembershipCards'

/** All that the member and the chosen children hold at the host. */
export function ActiveMembershipsList() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { tab } = useScreenParams(Screens.ACTIVE_MEMBERSHIPS)
  const { toBoughtCard } = useMembershipCards()
  const memberships = useHostBoughtMemberships({ types: getMembershipTypesForTab(tab) })

  return (
    <ModalListScreen
      title={t('Active')}
      query={memberships}
      items={memberships.data?.pages.flatMap(({ payload }) => payload)}
      // A membership can move to another page while the list is read.
      keyExtractor={({ id }, index) => `${index}_${id}`}
      renderItem={({ item }) => {
        const card = toBoughtCard(item)
        // The handler comes after the spread, so it replaces the card's own, which it then calls
        // itself.
        return (
          <MembershipCard
            {...card}
            cardOnPress={() => {
              // Closing goes first. If the card's action opens a screen, going back afterwards
              // would leave that screen again instead of the modal.
              navigation.goBack()
              card.cardOnPress?.()
            }}
          />
        )
      }}
      itemSpacing={16}
      loadingSkeleton={<MembershipCardSkeleton />}
    />
  )
}
