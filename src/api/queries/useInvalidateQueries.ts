import { useQueryClient } from '@tanstack/react-query'

import { type QueryKeyFilter, toQueryKey } from './queryKey'

/**
 * Gives a function that makes all entries stale whose key begins with one of the given keys, and fetches
 * again those that a screen shows.
 */
export const useInvalidateQueries = () => {
  const queryClient = useQueryClient()

  return async (...keys: QueryKeyFilter[]) => {
    await Promise.all(keys.map(key => queryClient.invalidateQueries({ queryKey: toQueryKey(key) })))
  }
}
