import { useMutation, useQueryClient } from '@tanstack/react-query'

import type { PagingFetcher } from '@/api/core/request'

import { addPage, joinLists, type LongList, type LongListRules } from './longList'
import { shouldRetryRead } from './queryClient'
import { type PlavernQueryKey, toQueryKey } from './queryKey'
import { type PlavernQueryOptions, usePlavernQuery } from './usePlavernQuery'
import { useReadSetup } from './useReadSetup'
import { useServerErrorToast } from './useServerErrorToast'

/** So many new pages are read to reach the loaded ones; behind more the list begins anew. */
const MOST_NEW_PAGES = 10

type LongListOptions<Item, Page, PageParam> = LongListRules<Item, Page, PageParam> &
  Omit<PlavernQueryOptions<LongList<Item, Page>>, 'structuralSharing' | 'select'>

/**
 * Reads a paged list that grows at its beginning. However much of it is loaded, reading it again asks only for
 * what is new.
 */
export const useLongListQuery = <Item extends { id: number }, Page, PageParam = number>(
  key: PlavernQueryKey,
  fetchPage: PagingFetcher<Page, PageParam>,
  { getItems, getNextPageParam, isGrowingLive, ...options }: LongListOptions<Item, Page, PageParam>,
) => {
  type List = LongList<Item, Page>
  const queryClient = useQueryClient()
  const queryKey = toQueryKey(key)
  const { context } = useReadSetup(key, options)
  const showServerError = useServerErrorToast()

  const readNewest = async (): Promise<List> => {
    const firstPage = await fetchPage(context)
    let newest: List = { items: getItems(firstPage), lastPage: firstPage }

    for (let pages = 1; pages <= MOST_NEW_PAGES; pages++) {
      // Read each time: it may have changed while the page was on its way.
      const loaded = queryClient.getQueryData<List>(queryKey)
      const joined = loaded && joinLists(newest, loaded, isGrowingLive)
      if (joined) return joined

      const pageParam = getNextPageParam(newest)
      if (!loaded || loaded.items.length <= newest.items.length || pageParam == null) break
      newest = addPage(newest, await fetchPage({ ...context, pageParam }), getItems)
    }
    return newest
  }

  const query = usePlavernQuery<List>(key, readNewest, {
    ...options,
    // Comparing all items with their neighbours would render them all again.
    structuralSharing: false,
  })
  const list = query.isPlaceholderData ? undefined : query.data
  const nextPageParam = list && getNextPageParam(list)

  const nextPage = useMutation({
    mutationFn: ({ pageParam }: { pageParam: PageParam; behind: Page }) =>
      fetchPage({ ...context, pageParam }),
    retry: shouldRetryRead,
    onSuccess: (page, { behind }) =>
      queryClient.setQueryData<List>(queryKey, loaded =>
        // The list may have begun anew meanwhile.
        loaded?.lastPage === behind ? addPage(loaded, page, getItems) : loaded,
      ),
    onError: showServerError,
  })

  return {
    items: query.data?.items,
    isPending: query.isPending,
    isLoadingError: query.isLoadingError,
    isRefetching: query.isRefetching,
    refetch: query.refetch,
    hasNextPage: nextPageParam != null,
    isFetchingNextPage: nextPage.isPending,
    fetchNextPage: () => {
      if (list && nextPageParam != null) nextPage.mutate({ pageParam: nextPageParam, behind: list.lastPage })
    },
  }
}
