/*
 * Joins the caller's fetcher and options with the shared read setup, runs them through `useQuery`,
 * and returns its result with `remove` added.
 */
import { type UseQueryOptions, useQuery } from '@tanstack/react-query'

import type { Fetcher } from '@/api/core/request'

import type { PlavernQueryKey } from './queryKey'
import { type ReadOptions, useReadSetup, withRemove } from './useReadSetup'

export type PlavernQueryOptions<Result, Data = Result> = ReadOptions<Data> &
  Omit<UseQueryOptions<Result, Error, Data>, 'queryKey' | 'queryFn' | 'meta'>

/** Reads one entry of the server-state cache for the signed-in member. */
export const usePlavernQuery = <Result, Data = Result>(
  key: PlavernQueryKey,
  fetcher: Fetcher<Result>,
  options: PlavernQueryOptions<Result, Data> = {},
) => {
  const { context, queryOptions, ...reading } = useReadSetup(key, options)
  // `useReadSetup` has already dealt with these five; only the rest are options the library knows.
  const { onSuccess, onError, keepPreviousData, hasNoFace, useReadonlyConnection, ...cacheOptions } = options

  // The setup's options come after the caller's, so `keepPreviousData: true` wins over a
  // `placeholderData` given beside it.
  const result = useQuery<Result, Error, Data>({
    ...cacheOptions,
    ...queryOptions,
    queryFn: () => fetcher(context),
  })
  return withRemove(result, reading)
}
