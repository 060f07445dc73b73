import type { Fetcher } from '@/api/core/request'
import { getHostEntitiesCounts } from '@/api/operations/hosts'
import { QUERY_HOST_COUNTS } from '@/api/queries/queryKeys'
import { STALE_TIME_5MIN } from '@/api/queries/staleTimes'
import { type PlavernQueryOptions, usePlavernQuery } from '@/api/queries/usePlavernQuery'
import type { HostEntitiesCount } from '@/api/records/hosts'
import { useHostContext } from '@/host/context/HostContext'

import { getFirstCountedDay } from './getFirstCountedDay'

export type HostEntitiesCountOptions = PlavernQueryOptions<HostEntitiesCount>

const countEntities =
  (hostId: number): Fetcher<HostEntitiesCount> =>
  context =>
    getHostEntitiesCounts(hostId, getFirstCountedDay())(context)

/** How much the host offers of each kind. */
export const useHostEntitiesCount = (options: HostEntitiesCountOptions = {}) => {
  const { hostId } = useHostContext()
  return usePlavernQuery([QUERY_HOST_COUNTS, hostId], countEntities(hostId), {
    staleTime: STALE_TIME_5MIN,
    // A failure builds the tabs anew: were it to ask again with them, it would do so for ever.
    retryOnMount: false,
    ...options,
  })
}
