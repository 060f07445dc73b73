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
/** So many pages are read on when they bring nothing that isn't loaded. */
const MOST_KNOWN_PAGES = 10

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
      if (!loaded || loaded.isOutdated) break
      const joined = joinLists(newest, loaded, isGrowingLive)
      if (joined) return joined

      const pageParam = getNextPageParam(newest)
      if (loaded.items.length <= newest.items.length || pageParam == null) break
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
  const hasNextPage = list !== undefined && getNextPageParam(list) != null

  const readOn = async () => {
    // A page may hold nothing new, or come when the list has begun anew.
    for (let pages = 1; pages <= MOST_KNOWN_PAGES; pages++) {
      const before = queryClient.getQueryData<List>(queryKey)
      const pageParam = before && getNextPageParam(before)
      if (pageParam == null) return
      const page = await fetchPage({ ...context, pageParam })

      const loaded = queryClient.getQueryData<List>(queryKey)
      if (loaded?.lastPage !== before?.lastPage) continue
      const longer = loaded && addPage(loaded, page, getItems)
      queryClient.setQueryData<List>(queryKey, longer)
      if (longer?.items.length !== loaded?.items.length) return
    }
  }
  const nextPage = useMutation({ mutationFn: readOn, retry: shouldRetryRead, onError: showServerError })

  /** For a member who asks for the latest state: what is loaded may have changed anywhere. */
  const beginAnew = async () => {
    const mark = (isOutdated: boolean) =>
      queryClient.setQueryData<List>(queryKey, loaded => loaded && { ...loaded, isOutdated })
    mark(true)
    // The next reading isn't the one that the member asked for: it leaves them where they are by then.
    if ((await query.refetch()).isError) mark(false)
  }

  return {
    items: query.data?.items,
    isPending: query.isPending,
    isLoadingError: query.isLoadingError,
    isRefetching: query.isRefetching,
    refetch: query.refetch,
    beginAnew,
    hasNextPage,
    isFetchingNextPage: nextPage.isPending,
    fetchNextPage: () => {
      if (hasNextPage) nextPage.mutate()
    },
  }
}
