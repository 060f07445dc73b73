import { useQueryClient } from '@tanstack/react-query'

import { useAuth } from '@/api/auth/AuthContext'
import type { Fetcher } from '@/api/core/request'
import { useApi } from '@/api/environments/AppEnvironmentContext'

import { type PlavernQueryKey, toQueryKey } from './queryKey'

/** Gives a function that fetches an entry ahead, unless fresh data is there. Failures stay silent. */
export const usePrefetchPlavernQuery = () => {
  const queryClient = useQueryClient()
  const { authenticatedApi } = useApi()
  const { user } = useAuth()

  return <Result>(key: PlavernQueryKey, fetcher: Fetcher<Result>, options: { staleTime?: number } = {}) =>
    void queryClient.prefetchQuery({
      ...options,
      queryKey: toQueryKey(key),
      queryFn: () => fetcher({ api: authenticatedApi, user }),
    })
}
