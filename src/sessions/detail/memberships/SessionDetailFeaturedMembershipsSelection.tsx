import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { toListPaging } from '@/components/lists/toListPaging'
import { ModalInfiniteScreenLayout } from '@/components/modals/ModalInfiniteScreenLayout'
import { MembershipCard } from '@/components/memberships/MembershipCard'
import { LoadFailed } from '@/components/states/LoadFailed'
import { useHost } from '@/host/context/useHost'
import { mapMembershipToMembershipCardProps } from '@/memberships/cards/mapMembershipToMembershipCardProps'
import type { RootParamList } from '@/navigation/params'
import { Screens } from '@/navigation/screens'
import { COLORS, InfiniteList, MembershipCardSkeleton } from '@ui'

import { useBuyMembershipForSession } from './useBuyMembershipForSession'
import { useMembershipsForSession } from './useFeaturedMemberships'

/** All memberships of the host that could pay for a session. */
export function SessionDetailFeaturedMembershipsSelection() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { sessionId } =
    useRoute<RouteProp<RootParamList, typeof Screens.SESSION_DETAIL_FEATURED_MEMBERSHIP_SELECT>>().params
  const { host } = useHost()
  const buyMembership = useBuyMembershipForSession(sessionId)
  const memberships = useMembershipsForSession(sessionId)

  return (
    <ModalInfiniteScreenLayout
      title={host?.customization?.checkoutEventPacksText || t('Available memberships')}
      navigation={navigation}
      noBackButton
      onClose={navigation.goBack}
      backgroundColor={COLORS.gray[100]}
    >
      {memberships.isError && !memberships.data ? (
        <LoadFailed onRetry={() => void memberships.refetch()} />
      ) : (
        <InfiniteList
          {...toListPaging(memberships)}
          data={memberships.data?.pages.flatMap(page => page.payload)}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item: membership }) => (
            <MembershipCard
              {...mapMembershipToMembershipCardProps({ membership, currency: host?.currency })}
              cardOnPress={() =>
                navigation.navigate(Screens.MEMBERSHIP_DETAIL, { membershipId: membership.id })
              }
              buttonOnPress={() => buyMembership(membership.id)}
            />
          )}
          itemSpacing={16}
          loadingSkeleton={<MembershipCardSkeleton withButton />}
          emptyComponentText={t('No items to display')}
          safeAreaBottom
        />
      )}
    </ModalInfiniteScreenLayout>
  )
}
