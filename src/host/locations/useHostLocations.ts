/*
 * Wraps the location query for the current host in two variants that differ only in their
 * homeLocationsOnly flag. The flag stands in the query key as well as in the request, so the two
 * lists are cached apart.
 */
import { getHostLocations } from '@/api/operations/hosts'
import { QUERY_HOST_LOCATIONS } from '@/api/queries/queryKeys'
import { STALE_TIME_5MIN } from '@/api/queries/staleTimes'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import type { HostLocation } from '@/api/records/hosts'
import { useHostContext } from '@/host/context/HostContext'

/**
 * One shared array keeps its identity from render to render while there is no data; an inline []
 * would be new each time.
 */
const NO_LOCATIONS: HostLocation[] = []

/** The current host's premises that can be a member's home location. */
export const useHostLocations = () => {
  const { hostId } = useHostContext()
  const {
    data: locations = NO_LOCATIONS,
    isSuccess,
    isError,
    refetch,
  } = usePlavernQuery(
    [QUERY_HOST_LOCATIONS, { hostId, homeLocationsOnly: true }],
    getHostLocations({ hostId, homeLocationsOnly: true }),
    { staleTime: STALE_TIME_5MIN },
  )
  // An empty list alone doesn't tell loading from a host without premises; isSuccess does.
  return { locations, isSuccess, isError, refetch }
}

/** Every location of the current host. */
export const useAllHostLocations = (options?: { enabled?: boolean; hasNoFace?: boolean }) => {
  const { hostId } = useHostContext()
  return usePlavernQuery(
    [QUERY_HOST_LOCATIONS, { hostId, homeLocationsOnly: false }],
    getHostLocations({ hostId, homeLocationsOnly: false }),
    options,
  )
}
