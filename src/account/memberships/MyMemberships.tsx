/*
 * Lists the member's bought memberships across hosts, page by page, as cards that open the
 * membership's detail. The host ids come from the member hosts context and drive the paged query,
 * so the list has two stages of loading: first the hosts, then the memberships.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { useBoughtMemberships } from '@/account/accountReads'
import { useNowByMinute } from '@/bookings/calendar/useNowByMinute'
import { PagedList } from '@/components/lists/PagedList'
import { MembershipCard } from '@/components/memberships/MembershipCard'
import { LoadFailed } from '@/components/states/LoadFailed'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'
import { getMembershipTypesForTab } from '@/host/memberships/cards/getMembershipTypesForTab'
import { mapMemberBoughtMembershipToMembershipCardProps } from '@/host/memberships/cards/mapMemberBoughtMembershipToMembershipCardProps'
import { HostMembershipsTabs } from '@/navigation/hostTabs'
import { Screens } from '@/navigation/screens'
import { MembershipCardSkeleton } from '@ui/cards/MembershipCardSkeleton'
import { PlavernIcon } from '@ui/icons/PlavernIcon'
import { ListEmptyComponent } from '@ui/lists/ListEmptyComponent'
import { Box } from '@ui/primitives/Box'
import { COLORS } from '@ui/theme/colors'
import { SPACES } from '@ui/theme/spaces'

/**
 * Computed once, as it depends on nothing from the render. It is also part of the query's key.
 */
const TYPES = getMembershipTypesForTab(HostMembershipsTabs.ALL)

/** What the member holds at all of their hosts, the newest first. */
export function MyMemberships() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const {
    hostIds,
    hostsMap,
    allMemberAccounts: memberAccounts,
    isHostLoading,
    isHostFailed,
    retryHosts,
  } = useMemberHosts()
  // One moment shared by the whole list, so the cards are judged against the same time, and
  // redrawn as it moves on.
  const now = useNowByMinute()
  const hasHosts = hostIds.length > 0
  // Disabled inside the hook while there are no host ids.
  const memberships = useBoughtMemberships(TYPES, hostIds)
  // Fails the screen only when there is no host to show; with some hosts known, their memberships
  // are still listed. The return has to stay below the hooks, which must run in the same order on
  // each render.
  if (isHostFailed && !hasHosts) return <LoadFailed onRetry={retryHosts} />

  // A disabled query stays pending, so without hosts its state would show skeletons for good. The
  // hosts' own loading flag is used then, and once it turns false the empty text appears. Pages
  // are flattened into one list, which is undefined until the first page is there. A press goes
  // through the host's navigator, since the detail screen is nested in it.
  return (
    <Box flex={1} paddingH={SPACES[24]} backgroundColor={COLORS.gray[100]}>
      <PagedList
        query={memberships}
        isLoading={hasHosts ? memberships.isPending : isHostLoading}
        items={memberships.data?.pages.flatMap(({ payload }) => payload)}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item: boughtMembership }) => (
          <MembershipCard
            {...mapMemberBoughtMembershipToMembershipCardProps({
              boughtMembership,
              showHostInfo: true,
              hostsMap,
              memberAccounts,
              now,
            })}
            cardOnPress={() =>
              navigation.navigate(Screens.HOST, {
                hostId: boughtMembership.host.id,
                screen: Screens.BOUGHT_MEMBERSHIP_DETAIL,
                params: { boughtMembershipId: boughtMembership.id, allowNavigationToHost: true },
              })
            }
          />
        )}
        itemSpacing={16}
        loadingSkeleton={<MembershipCardSkeleton withHost />}
        ListEmptyComponent={
          <ListEmptyComponent
            marginTop={SPACES[16]}
            icon={PlavernIcon.MembershipsOutline_20}
            title={t("You don't have any active memberships yet")}
            description={t('Your active memberships will appear here.')}
          />
        }
        extraBottomSpace={16}
      />
    </Box>
  )
}
