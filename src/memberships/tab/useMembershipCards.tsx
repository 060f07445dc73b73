import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { useAuth } from '@/api/auth/AuthContext'
import type { PagedResponse } from '@/api/core/paging'
import { EntityType } from '@/api/enumerations/entities'
import type { BoughtMembership, Membership } from '@/api/records/memberships'
import { useNowByMinute } from '@/bookings/calendar/useNowByMinute'
import type { ListSection } from '@/host/tabs/InfiniteSectionList'
import { MembershipCard, type MembershipCardProps } from '@/components/memberships/MembershipCard'
import { useHost } from '@/host/context/useHost'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'
import { mapMemberBoughtMembershipToMembershipCardProps } from '@/host/memberships/cards/mapMemberBoughtMembershipToMembershipCardProps'
import { mapMembershipToMembershipCardProps } from '@/host/memberships/cards/mapMembershipToMembershipCardProps'
import { Screens } from '@/navigation/screens'
import { SPACES } from '@ui/theme/spaces'

/** The memberships of the current host as cards that lead on. */
export const useMembershipCards = () => {
  const navigation = useNavigation()
  const { user } = useAuth()
  const { host } = useHost()
  const { allMemberAccounts: memberAccounts } = useMemberHosts()
  const currency = host?.currency
  const now = useNowByMinute()

  return {
    toPlanCard: (membership: Membership): MembershipCardProps => ({
      ...mapMembershipToMembershipCardProps({
        membership,
        currency,
        memberAccounts,
        parentMemberId: user.memberId,
        now,
      }),
      cardOnPress: () => navigation.navigate(Screens.MEMBERSHIP_DETAIL, { membershipId: membership.id }),
      buttonOnPress: () =>
        navigation.navigate(Screens.HOST_CHECKOUT, { entityType: EntityType.MEMBERSHIP, id: membership.id }),
    }),
    toBoughtCard: (boughtMembership: BoughtMembership): MembershipCardProps => ({
      ...mapMemberBoughtMembershipToMembershipCardProps({ boughtMembership, currency, memberAccounts, now }),
      cardOnPress: () =>
        navigation.navigate(Screens.BOUGHT_MEMBERSHIP_DETAIL, {
          boughtMembershipId: boughtMembership.id,
          allowNavigationToHost: false,
        }),
    }),
  }
}

type MembershipSection<Item> = {
  key: string
  title: string
  /** The first page; nothing before it has loaded. */
  page?: PagedResponse<Item>
  toCard: (item: Item) => MembershipCardProps
  onSeeAll: () => void
}

/** Gives titled rows of cards. One card alone is as wide as the screen. */
export const useMembershipSection = () => {
  const { t } = useTranslation()

  return <Item,>({
    key,
    title,
    page,
    toCard,
    onSeeAll,
  }: MembershipSection<Item>): ListSection<MembershipCardProps> => {
    const cards = page?.payload.map(toCard) ?? []
    const hasMore = (page?.pagination.totalCount ?? 0) > cards.length
    return {
      key,
      title,
      data: cards,
      renderItem: ({ item }) => <MembershipCard {...item} horizontal={cards.length > 1} />,
      keyExtractor: ({ id }) => String(id),
      linkText: hasMore ? t('See all') : undefined,
      linkOnPress: onSeeAll,
      headerMarginLeft: SPACES[24],
      headerMarginRight: SPACES[24],
      initialSpace: 24,
    }
  }
}
