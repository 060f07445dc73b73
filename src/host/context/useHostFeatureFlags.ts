import { STALE_TIME_15MIN } from '@/api/queries/staleTimes'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import type { HostFeatureFlags } from '@/api/records/hostFeatureFlags'

import { useHostContext } from './HostContext'
import { hostFeatureFlagsRead } from './hostReads'

const ALL_OFF: HostFeatureFlags = {}

export const useHostFeatureFlagsQuery = ({ retryOnMount = false } = {}) => {
  const { hostId } = useHostContext()
  const { key, fetcher } = hostFeatureFlagsRead(hostId)
  return usePlavernQuery(key, fetcher, {
    staleTime: STALE_TIME_15MIN,
    retry: false,
    // Half the host's page reads them: each part that mounts would ask once more for what has failed.
    retryOnMount,
    // Silent: a host without its flags works as one that has them all off.
    onError: undefined,
  })
}

/** The flags of the current host; all are off until they have loaded. */
export const useHostFeatureFlags = () => useHostFeatureFlagsQuery().data ?? ALL_OFF
