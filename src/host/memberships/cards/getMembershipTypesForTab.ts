import { MembershipTypes } from '@/api/enumerations/wire'
import { HostMembershipsTabs } from '@/navigation/hostTabs'

const { ON_DEMAND_SUBSCRIPTION, PACKAGE_EVENTS, PACKAGE_MONEY, SUBSCRIPTION } = MembershipTypes

const everyType: MembershipTypes[] = [ON_DEMAND_SUBSCRIPTION, PACKAGE_EVENTS, PACKAGE_MONEY, SUBSCRIPTION]

const typesOfTabs: Record<HostMembershipsTabs, MembershipTypes[]> = {
  [HostMembershipsTabs.ALL]: everyType,
  [HostMembershipsTabs.OFFERS]: everyType,
  [HostMembershipsTabs.ONDEMAND]: [ON_DEMAND_SUBSCRIPTION],
  [HostMembershipsTabs.PACKAGES]: [PACKAGE_EVENTS, PACKAGE_MONEY],
  [HostMembershipsTabs.SUBSCRIPTIONS]: [SUBSCRIPTION],
}

/** The kinds of membership that a memberships tab lists, in the order they are sent to the server. */
export const getMembershipTypesForTab = (tab: HostMembershipsTabs): MembershipTypes[] => typesOfTabs[tab]
