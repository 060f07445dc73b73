import type { Fetcher } from '@/api/core/request'
import { getHostEntitiesCounts } from '@/api/operations/hosts'
import { QUERY_HOST_COUNTS } from '@/api/queries/queryKeys'
import type { HostEntitiesCount } from '@/api/records/hosts'

import { getFirstCountedDay } from './getFirstCountedDay'

const countEntities =
  (hostId: number): Fetcher<HostEntitiesCount> =>
  context =>
    getHostEntitiesCounts(hostId, getFirstCountedDay())(context)

/** Read by the host's page, and ahead of it for the member's first host. */
export const hostCountsRead = (hostId: number) => ({
  key: [QUERY_HOST_COUNTS, hostId] as const,
  fetcher: countEntities(hostId),
})
