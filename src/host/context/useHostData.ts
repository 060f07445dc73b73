import { getHost } from '@/api/operations/hosts'
import { QUERY_HOST } from '@/api/queries/queryKeys'
import { STALE_TIME_5MIN } from '@/api/queries/staleTimes'
import { type PlavernQueryOptions, usePlavernQuery } from '@/api/queries/usePlavernQuery'
import type { Host } from '@/api/records/hosts'

type HostDataArgs = { hostId: number; options?: PlavernQueryOptions<Host> }

/** The host as the server describes it. Inside a host's screens `useHost` gives the one to show. */
export const useHostData = ({ hostId, options }: HostDataArgs) => {
  const hostQuery = usePlavernQuery([QUERY_HOST, hostId], getHost(hostId), {
    ...options,
    staleTime: STALE_TIME_5MIN,
  })
  return { hostData: hostQuery.data, hostQuery }
}
