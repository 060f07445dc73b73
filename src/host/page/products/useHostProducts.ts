/*
 * Pages through the current host's products, narrowed by category and location. Both are part of
 * the key, so each combination is cached on its own.
 */
import { getHostProducts } from '@/api/operations/products'
import { getNextPaginationParam } from '@/api/queries/nextPageRules'
import { QUERY_HOST_PRODUCTS } from '@/api/queries/queryKeys'
import { usePlavernInfiniteQuery } from '@/api/queries/usePlavernInfiniteQuery'
import { useHostContext } from '@/host/context/HostContext'
import { useHostChoices } from '@/host/memberHosts/HostChoicesContext'

/** What the current host sells, at the member's location if they have chosen a single one. */
export const useHostProducts = (categoryId?: number) => {
  const { hostId } = useHostContext()
  const { getHostSelectedLocations } = useHostChoices()
  const locationIds = getHostSelectedLocations(hostId)
  // Only a single chosen location narrows the request: [7] gives 7, while [7, 9], an empty list or
  // no list gives undefined.
  const locationId = locationIds?.length === 1 ? locationIds[0] : undefined

  return usePlavernInfiniteQuery(
    [QUERY_HOST_PRODUCTS, hostId, { categoryId, locationId }],
    getHostProducts({ hostId, categoryId, locationId }),
    { getNextPageParam: getNextPaginationParam },
  )
}
