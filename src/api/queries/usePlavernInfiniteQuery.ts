import {
  type InfiniteData,
  type QueryKey,
  type UseInfiniteQueryOptions,
  useInfiniteQuery,
} from '@tanstack/react-query'

import type { PagingFetcher } from '@/api/core/request'

import type { PlavernQueryKey } from './queryKey'
import { type ReadOptions, useReadSetup, withRemove } from './useReadSetup'

/** Gives the next page's parameter, or nothing when the list is complete. */
export type NextPageRule<Page, PageParam> = (lastPage: Page, pages: Page[]) => PageParam | null | undefined

export type PlavernInfiniteQueryOptions<Page, PageParam> = ReadOptions<InfiniteData<Page>> & {
  /** Without a rule only the first page is loaded. */
  getNextPageParam?: NextPageRule<Page, PageParam>
} & Omit<
    UseInfiniteQueryOptions<Page, Error, InfiniteData<Page>, QueryKey, PageParam | undefined>,
    'queryKey' | 'queryFn' | 'meta' | 'initialPageParam' | 'getNextPageParam'
  >

/** Reads a paged list for the signed-in member. */
export const usePlavernInfiniteQuery = <Page, PageParam = number>(
  key: PlavernQueryKey,
  fetcher: PagingFetcher<Page, PageParam>,
  options: PlavernInfiniteQueryOptions<Page, PageParam> = {},
) => {
  const { context, queryOptions, ...reading } = useReadSetup(key, options)
  const {
    onSuccess,
    onError,
    keepPreviousData,
    hasNoFace,
    useReadonlyConnection,
    getNextPageParam,
    ...cacheOptions
  } = options

  const result = useInfiniteQuery<Page, Error, InfiniteData<Page>, QueryKey, PageParam | undefined>({
    ...cacheOptions,
    ...queryOptions,
    // The library can't tell the type of a page parameter that is still open here.
    queryFn: ({ pageParam }) => fetcher({ ...context, pageParam: pageParam as PageParam | undefined }),
    initialPageParam: undefined,
    getNextPageParam: (lastPage, pages) => getNextPageParam?.(lastPage, pages),
  })
  return withRemove(result, reading)
}
