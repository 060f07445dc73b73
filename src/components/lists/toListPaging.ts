import type { InfiniteListPaging } from '@ui/lists/InfiniteList'

type PagedQuery = {
  /** Also while it waits for a connection. */
  isPending: boolean
  isRefetching: boolean
  refetch: () => unknown
  fetchNextPage?: () => unknown
  hasNextPage?: boolean
  isFetchingNextPage?: boolean
}

/** What an `InfiniteList` wants to know of the paged query that it shows, beside its items. */
export const toListPaging = ({
  isPending,
  isRefetching,
  refetch,
  fetchNextPage,
  hasNextPage,
  isFetchingNextPage,
}: PagedQuery): Omit<InfiniteListPaging<unknown>, 'data'> => ({
  isLoading: isPending,
  refreshing: isRefetching,
  onRefresh: refetch,
  fetchNextPage,
  hasNextPage,
  isFetchingNextPage,
})
