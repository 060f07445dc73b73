import { STALE_TIME_5MIN } from '@/api/queries/staleTimes'
import { type PlavernQueryOptions, usePlavernQuery } from '@/api/queries/usePlavernQuery'
import type { Host } from '@/api/records/hosts'

import { hostRead } from './hostReads'

type HostDataArgs = { hostId: number; options?: PlavernQueryOptions<Host> }

/** The host as the server describes it. Inside a host's screens `useHost` gives the one to show. */
export const useHostData = ({ hostId, options }: HostDataArgs) => {
  const { key, fetcher } = hostRead(hostId)
  const hostQuery = usePlavernQuery(key, fetcher, { ...options, staleTime: STALE_TIME_5MIN })
  return { hostData: hostQuery.data, hostQuery }
}
