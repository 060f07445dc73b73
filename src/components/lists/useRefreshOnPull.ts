import { partialMatchKey, useIsFetching } from '@tanstack/react-query'

import { type QueryKeyFilter, toQueryKey } from '@/api/queries/queryKey'
import { useInvalidateQueries } from '@/api/queries/useInvalidateQueries'
import { usePullToRefresh } from '@ui/lists/usePullToRefresh'

type PulledQueries = {
  /** The beginnings of the keys whose entries a pull makes stale. */
  stale: QueryKeyFilter[]
  /** The spinner stays until these have arrived. */
  awaited: QueryKeyFilter[]
}

/** The pull-to-refresh of a screen that shows several queries. */
export const useRefreshOnPull = ({ stale, awaited }: PulledQueries) => {
  const invalidate = useInvalidateQueries()
  const fetchingCount = useIsFetching({
    predicate: ({ queryKey }) => awaited.some(key => partialMatchKey(queryKey, toQueryKey(key))),
  })
  const { isPulled, handleRefresh } = usePullToRefresh(fetchingCount > 0, () => void invalidate(...stale))

  return { refreshing: isPulled, onRefresh: handleRefresh }
}
