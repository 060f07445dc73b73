/*
 * Holds the two reads behind the host's shop, the categories and the products, both for the host
 * in the context. Categories come as one query and products page by page.
 */
import { getHostProducts, getHostProductsCategories } from '@/api/operations/products'
import { getNextPaginationParam } from '@/api/queries/nextPageRules'
import { QUERY_HOST_PRODUCT_CATEGORIES, QUERY_HOST_PRODUCTS } from '@/api/queries/queryKeys'
import { usePlavernInfiniteQuery } from '@/api/queries/usePlavernInfiniteQuery'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { useHostContext } from '@/host/context/HostContext'

export const useProductCategories = () => {
  const { hostId } = useHostContext()
  return usePlavernQuery([QUERY_HOST_PRODUCT_CATEGORIES, hostId], getHostProductsCategories({ hostId }), {
    hasNoFace: true,
  })
}

/** What the current host sells over the counter, everywhere and of every category unless told. */
export const useProducts = (filter: { categoryId?: number; locationId?: number }) => {
  const { hostId } = useHostContext()
  // The filter is part of the key as well as of the request, so each pair of category and location
  // keeps its own pages and switching tabs doesn't mix them.
  return usePlavernInfiniteQuery(
    [QUERY_HOST_PRODUCTS, hostId, filter],
    getHostProducts({ hostId, ...filter }),
    { getNextPageParam: getNextPaginationParam },
  )
}
