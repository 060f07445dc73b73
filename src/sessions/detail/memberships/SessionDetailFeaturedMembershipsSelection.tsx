/*
 * Connects the shared memberships screen to one session: its query, the way to a membership's
 * details, and a purchase that also books the session.
 */
import { useNavigation } from '@react-navigation/native'

import { FeaturedMembershipsScreen } from '@/host/memberships/featured/FeaturedMembershipsScreen'
import { useMembershipsForSession } from '@/host/memberships/featured/useFeaturedMemberships'
import { Screens } from '@/navigation/screens'
import { useScreenParams } from '@/navigation/useScreenParams'

import { useBuyMembershipForSession } from './useBuyMembershipForSession'

/** All memberships of the host that could pay for a session. */
export function SessionDetailFeaturedMembershipsSelection() {
  const navigation = useNavigation()
  const { sessionId } = useScreenParams(Screens.SESSION_DETAIL_FEATURED_MEMBERSHIP_SELECT)

  // Two of the props are made by hooks. They run in each render here and must not move into a
  // callback or behind a condition.
  return (
    <FeaturedMembershipsScreen
      query={useMembershipsForSession(sessionId)}
      onOpen={membershipId => navigation.navigate(Screens.MEMBERSHIP_DETAIL, { membershipId })}
      onBuy={useBuyMembershipForSession(sessionId)}
    />
  )
}
