import { getHostFeatureFlags } from '@/api/operations/hostFeatureFlags'
import { getHost } from '@/api/operations/hosts'
import { QUERY_HOST, QUERY_HOST_FEATURE_FLAGS } from '@/api/queries/queryKeys'

// Read by the host's screens, and ahead of them for the member's first host: both must name the same entry.

export const hostRead = (hostId: number) => ({ key: [QUERY_HOST, hostId] as const, fetcher: getHost(hostId) })

export const hostFeatureFlagsRead = (hostId: number) => ({
  key: [QUERY_HOST_FEATURE_FLAGS, hostId] as const,
  fetcher: getHostFeatureFlags(hostId),
})
