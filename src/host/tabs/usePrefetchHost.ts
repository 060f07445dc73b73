/*
 * Starts the three reads behind a host's page before it is opened: the host, its feature flags and
 * its counts.
 */
import { STALE_TIME_15MIN, STALE_TIME_5MIN } from '@/api/queries/staleTimes'
import { usePrefetchPlavernQuery } from '@/api/queries/usePrefetchPlavernQuery'
import { hostFeatureFlagsRead, hostRead } from '@/host/context/hostReads'

import { hostCountsRead } from './hostCountsRead'

/** Gives a function that fetches ahead what a host's page needs to render. */
export const usePrefetchHost = () => {
  const prefetch = usePrefetchPlavernQuery()

  return (hostId: number) => {
    const host = hostRead(hostId)
    const featureFlags = hostFeatureFlagsRead(hostId)
    const counts = hostCountsRead(hostId)
    // The three don't wait for one another. Keys and fetchers come from shared read definitions,
    // so the counts land under the very key that useHostEntitiesCount reads, with the same five
    // minutes of staleness.
    prefetch(host.key, host.fetcher, { staleTime: STALE_TIME_15MIN })
    prefetch(featureFlags.key, featureFlags.fetcher, { staleTime: STALE_TIME_15MIN })
    prefetch(counts.key, counts.fetcher, { staleTime: STALE_TIME_5MIN })
  }
}
