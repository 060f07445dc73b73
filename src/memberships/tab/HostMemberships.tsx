/*
 * Builds the tab bar of a host's memberships. Four existence queries decide which kinds get a tab,
 * while the All tab is fixed. The same tab key selects the query, names the route and, in
 * `renderScene`, picks the list to draw.
 */
import { useTranslation } from 'react-i18next'

import { getHostMembershipsExists } from '@/api/operations/hostMemberships'
import { QUERY_HOST_MEMBERSHIPS_COUNT } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { useHostContext } from '@/host/context/HostContext'
import { getMembershipTypesForTab } from '@/host/memberships/cards/getMembershipTypesForTab'
import { CollapsibleBadgedTabBar } from '@/host/tabs/CollapsibleBadgedTabBar'
import { HostMembershipsTabs } from '@/navigation/hostTabs'
import type { SceneProps } from '@ui/tabs/tabRoute'

import { AllMembershipsList } from './AllMembershipsList'
import { MembershipsList } from './MembershipsList'

const { ALL, OFFERS, ONDEMAND, PACKAGES, SUBSCRIPTIONS } = HostMembershipsTabs

/**
 * Kept outside the component so that its identity stays the same from render to render.
 */
const renderScene = ({ route, jumpTo }: SceneProps) => {
  // The lookup narrows the route's key to a known tab; a key that matches none falls back to ALL.
  const tab = Object.values(HostMembershipsTabs).find(key => key === route.key) ?? ALL
  return tab === ALL ? (
    <AllMembershipsList jumpTo={jumpTo} />
  ) : (
    <MembershipsList tab={tab} title={route.title} />
  )
}

/** What the host sells by the month, and in packs. */
export function HostMemberships() {
  const { t } = useTranslation()
  const offers = useHasPlans(OFFERS)
  const subscriptions = useHasPlans(SUBSCRIPTIONS)
  const packages = useHasPlans(PACKAGES)
  const ondemand = useHasPlans(ONDEMAND)

  // A query without data yet counts as hidden, just like false. With offers true, packages false
  // and the other two undefined, the bar holds All and Offers, in the order of this array.
  const tabs = [
    { key: ALL, title: t('All'), isShown: true },
    { key: OFFERS, title: t('Offers'), isShown: offers.data },
    { key: SUBSCRIPTIONS, title: t('Subscriptions'), isShown: subscriptions.data },
    { key: PACKAGES, title: t('Packages'), isShown: packages.data },
    { key: ONDEMAND, title: t('On-demand'), isShown: ondemand.data },
  ].filter(({ isShown }) => isShown)

  return (
    <CollapsibleBadgedTabBar
      tabRoutes={tabs}
      renderScene={renderScene}
      isLoading={[offers, subscriptions, packages, ondemand].some(({ isLoading }) => isLoading)}
      estimatedTabCount={5}
    />
  )
}

const useHasPlans = (tab: HostMembershipsTabs) => {
  const { hostId } = useHostContext()
  // Host and tab are both part of the key, so the four calls keep separate answers and another
  // host doesn't get this one's. `offersOnly` is true or undefined, never false.
  return usePlavernQuery(
    [QUERY_HOST_MEMBERSHIPS_COUNT, hostId, tab],
    getHostMembershipsExists({
      hostId,
      types: getMembershipTypesForTab(tab),
      offersOnly: tab === OFFERS || undefined,
    }),
    { hasNoFace: true },
  )
}
