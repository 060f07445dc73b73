/*
 * Supplies two functions that turn a plan or a held membership into card props. The hook gathers
 * what the mappers need, such as currency, member accounts and the current time, so that callers
 * pass just the record. The mappers fill in the card's content, and the press handlers that
 * navigate are added here.
 */
import { useNavigation } from '@react-navigation/native'

import { useAuth } from '@/api/auth/AuthContext'
import { EntityType } from '@/api/enumerations/entities'
import type { BoughtMembership, Membership } from '@/api/records/memberships'
import { useNowByMinute } from '@/bookings/calendar/useNowByMinute'
import type { MembershipCardProps } from '@/components/memberships/MembershipCard'
import { useHost } from '@/host/context/useHost'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'
import { mapMemberBoughtMembershipToMembershipCardProps } from '@/host/memberships/cards/mapMemberBoughtMembershipToMembershipCardProps'
import { mapMembershipToMembershipCardProps } from '@/host/memberships/cards/mapMembershipToMembershipCardProps'
import { Screens } from '@/navigation/screens'

/** The memberships of the current host as cards that lead on. */
export const useMembershipCards = () => {
  const navigation = useNavigation()
  const { user } = useAuth()
  const { host } = useHost()
  const { allMemberAccounts: memberAccounts } = useMemberHosts()
  // Undefined as long as there is no host; the mappers receive it that way.
  const currency = host?.currency
  // Read once per render, so plans and held memberships are measured against the same moment.
  const now = useNowByMinute()

  // Both functions are created anew on each render, so they don't serve as stable dependencies of
  // a memo or an effect.
  return {
    // The mapped props are spread first, so the handlers below win over any that the mapper
    // returns.
    toPlanCard: (membership: Membership): MembershipCardProps => ({
      ...mapMembershipToMembershipCardProps({
        membership,
        currency,
        memberAccounts,
        parentMemberId: user.memberId,
        now,
      }),
      cardOnPress: () => navigation.navigate(Screens.MEMBERSHIP_DETAIL, { membershipId: membership.id }),
      // Checkout takes a general entity type and id, unlike the detail screen, which takes a
      // membership id.
      buttonOnPress: () =>
        navigation.navigate(Screens.HOST_CHECKOUT, { entityType: EntityType.MEMBERSHIP, id: membership.id }),
    }),
    // Sets no `buttonOnPress`, so a button's behaviour here is whatever the mapper gives.
    toBoughtCard: (boughtMembership: BoughtMembership): MembershipCardProps => ({
      ...mapMemberBoughtMembershipToMembershipCardProps({ boughtMembership, currency, memberAccounts, now }),
      // The id is that of the purchase, not of the plan behind it.
      cardOnPress: () =>
        navigation.navigate(Screens.BOUGHT_MEMBERSHIP_DETAIL, {
          boughtMembershipId: boughtMembership.id,
          allowNavigationToHost: false,
        }),
    }),
  }
}
