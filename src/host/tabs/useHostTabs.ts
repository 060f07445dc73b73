/*
 * Gathers what getHostTabs decides by: the member's account, the host with whether the member
 * follows it, and the counts of what it offers. The options reach only the query for the counts.
 */
import { useAuth } from '@/api/auth/AuthContext'
import { isHiddenForTestAccount } from '@/customizations/hostSwitches'
import { useHost } from '@/host/context/useHost'

import { getHostTabs } from './getHostTabs'
import { type HostEntitiesCountOptions, useHostEntitiesCount } from './useHostEntitiesCount'

/** The tabs that the current host shows to the member. */
export const useHostTabs = (options?: HostEntitiesCountOptions) => {
  const { user } = useAuth()
  const { host, isMemberFollowingHost, isLoading: isHostLoading } = useHost()
  const { data: counts, isLoading: isCountLoading } = useHostEntitiesCount(options)

  // While loading, the tabs are worked out from what is there so far: with neither host nor counts
  // that is the main tab alone. Callers check isLoading before they rely on the list.
  return {
    hostTabs: getHostTabs({
      host,
      counts,
      isFollowing: isMemberFollowingHost,
      isStoreReviewer: isHiddenForTestAccount(user.email),
    }),
    isLoading: isHostLoading || isCountLoading,
  }
}
