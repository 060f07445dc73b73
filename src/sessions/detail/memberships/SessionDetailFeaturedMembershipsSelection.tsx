import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { MembershipCard } from '@/components/memberships/MembershipCard'
import { ModalListScreen } from '@/components/modals/ModalListScreen'
import { useHost } from '@/host/context/useHost'
import { mapMembershipToMembershipCardProps } from '@/host/memberships/cards/mapMembershipToMembershipCardProps'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'
import { MembershipCardSkeleton } from '@ui/cards/MembershipCardSkeleton'

import { useBuyMembershipForSession } from './useBuyMembershipForSession'
import { useMembershipsForSession } from './useFeaturedMemberships'

/** All memberships of the host that could pay for a session. */
export function SessionDetailFeaturedMembershipsSelection() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { sessionId } = useScreenParams(Screens.SESSION_DETAIL_FEATURED_MEMBERSHIP_SELECT)
  const { host } = useHost()
  const buyMembership = useBuyMembershipForSession(sessionId)
  const memberships = useMembershipsForSession(sessionId)

  return (
    <ModalListScreen
      title={host?.customization?.checkoutEventPacksText || t('Available memberships')}
      query={memberships}
      items={memberships.data?.pages.flatMap(({ payload }) => payload)}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item: membership }) => (
        <MembershipCard
          {...mapMembershipToMembershipCardProps({ membership, currency: host?.currency })}
          cardOnPress={() => navigation.navigate(Screens.MEMBERSHIP_DETAIL, { membershipId: membership.id })}
          buttonOnPress={() => buyMembership(membership.id)}
        />
      )}
      itemSpacing={16}
      loadingSkeleton={<MembershipCardSkeleton withButton />}
    />
  )
}
