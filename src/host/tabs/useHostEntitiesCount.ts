import { STALE_TIME_5MIN } from '@/api/queries/staleTimes'
import { type PlavernQueryOptions, usePlavernQuery } from '@/api/queries/usePlavernQuery'
import type { HostEntitiesCount } from '@/api/records/hosts'
import { useHostContext } from '@/host/context/HostContext'

import { hostCountsRead } from './hostCountsRead'

export type HostEntitiesCountOptions = PlavernQueryOptions<HostEntitiesCount>

/** How much the host offers of each kind. */
export const useHostEntitiesCount = (options: HostEntitiesCountOptions = {}) => {
  const { hostId } = useHostContext()
  const { key, fetcher } = hostCountsRead(hostId)
  return usePlavernQuery(key, fetcher, {
    staleTime: STALE_TIME_5MIN,
    // A failure builds the tabs anew: were it to ask again with them, it would do so for ever.
    retryOnMount: false,
    ...options,
  })
}
