import { config } from '@/config/whitelabel'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'

import { getShownHost } from './getShownHost'
import { useHostContext } from './HostContext'
import { useHostData } from './useHostData'
import { useHostFeatureFlagsQuery } from './useHostFeatureFlags'

/** The current host, its flags, and whether the member follows it. */
export const useHost = () => {
  const { hostId, hostNameOverride, hostProfilePictureOverride } = useHostContext()
  const { allowedFollowingHosts } = useMemberHosts()
  const { hostData, hostQuery } = useHostData({ hostId })
  const flagsQuery = useHostFeatureFlagsQuery()

  return {
    hostId,
    /** Nothing until the host has loaded. */
    host:
      hostData &&
      getShownHost({
        host: hostData,
        nameOverride: hostNameOverride,
        pictureOverride: hostProfilePictureOverride,
        configuredHosts: config.HOSTS,
      }),
    featureFlags: flagsQuery.data,
    isMemberFollowingHost: allowedFollowingHosts.some(({ id }) => id === hostId),
    // A failed answer is one too: the flags count as off then.
    isLoading: hostQuery.isLoading || (flagsQuery.isLoading && !flagsQuery.isFetched),
    isFetching: hostQuery.isFetching || flagsQuery.isFetching,
    isSuccess: hostQuery.isSuccess,
    isError: hostQuery.isError,
    error: hostQuery.error,
    refetch: hostQuery.refetch,
  }
}
