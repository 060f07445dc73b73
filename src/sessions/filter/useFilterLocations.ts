/*
 * Queries every location of the current host, with one set of parameters in both the cache key and
 * the request.
 */
import { getHostLocations } from '@/api/operations/hosts'
import { QUERY_HOST_LOCATIONS } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { useHostContext } from '@/host/context/HostContext'

/**
 * Spread into both places below, so key and request can't drift apart.
 */
const ALL = { homeLocationsOnly: false }

/** Every location of the current host. */
export const useFilterLocations = ({ enabled = true } = {}) => {
  const { hostId } = useHostContext()
  return usePlavernQuery([QUERY_HOST_LOCATIONS, { hostId, ...ALL }], getHostLocations({ hostId, ...ALL }), {
    enabled,
  })
}
