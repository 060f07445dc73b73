import type { Host, HostEntitiesCount } from '@/api/records/hosts'
import { HostTabs } from '@/navigation/hostTabs'

type HostTabsArgs = {
  /** Nothing until the host has loaded. */
  host?: Pick<Host, 'giftCardsCheckoutSettings'> & { appSettings: { hideMainTab: boolean } }
  /** What has not been counted is not there. */
  counts?: Partial<HostEntitiesCount>
  isFollowing: boolean
  /** The stores' reviewers must not meet what is bought outside their stores. */
  isStoreReviewer: boolean
}

/** The tabs that a host shows to a member, in their order. */
export const getHostTabs = ({ host, counts = {}, isFollowing, isStoreReviewer }: HostTabsArgs) => {
  const hasOndemand = Boolean(counts.ondemandCoursesCount || counts.ondemandVideosCount)

  const isShown: Record<HostTabs, boolean> = {
    main: !host?.appSettings.hideMainTab,
    sessions: Boolean(counts.sessionsCount),
    appointments: Boolean(counts.appointmentBoardsCount),
    workouts: Boolean(counts.isWorkoutsAddonEnabled) && isFollowing,
    'customer-ranking': Boolean(counts.isCustomerRankingVisible) && isFollowing,
    ondemand: hasOndemand && !isStoreReviewer,
    memberships: Boolean(counts.membershipsCount) && !isStoreReviewer,
    locks: Boolean(counts.kisiLocksCount) && isFollowing,
    'retail-products': Boolean(counts.productsCount),
    'gift-cards': Boolean(host?.giftCardsCheckoutSettings?.enabled),
  }
  return Object.values(HostTabs).filter(tab => isShown[tab])
}
