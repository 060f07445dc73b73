import { keepPreviousData, useQueryClient } from '@tanstack/react-query'
import { use, useRef } from 'react'

import { useAuth } from '@/api/auth/AuthContext'
import { useApi } from '@/api/environments/AppEnvironmentContext'

import { PageReadsContext } from './PageReadsContext'
import { type PlavernQueryKey, toQueryKey } from './queryKey'
import { useServerErrorToast } from './useServerErrorToast'

export type ReadOptions<Data> = {
  /** Called with the data after each successful fetch; not for cached data. */
  onSuccess?: (data: Data) => void
  /** Takes the place of the error toast. Given as undefined it keeps the read silent. */
  onError?: (failure: Error) => void
  /**
   * Nothing on the screen stands for this read, so that a toast has to say that it failed. Elsewhere the screen says
   * so itself, and a toast only tells of a failed refresh.
   */
  hasNoFace?: boolean
  /** While a new key loads, the previous key's data stays shown. */
  keepPreviousData?: boolean
  useReadonlyConnection?: boolean
}

/** What reads of one entry and of a paged list have in common. */
export const useReadSetup = <Data>(key: PlavernQueryKey, options: ReadOptions<Data>) => {
  const queryClient = useQueryClient()
  const { authenticatedApi, authenticatedReadonlyApi } = useApi()
  const { user } = useAuth()
  const showServerError = useServerErrorToast()

  const takeBack = useRef<() => void>(undefined)

  const queryKey = toQueryKey(key)
  // While it renders: a page may fail before any effect runs.
  use(PageReadsContext)(queryKey)
  const { onSuccess, onError } = options

  const handleFailure = (failure: Error, isWithoutContent: boolean) => {
    if ('onError' in options) onError?.(failure)
    else if (!isWithoutContent || options.hasNoFace) takeBack.current = showServerError(failure)
  }

  return {
    context: { api: options.useReadonlyConnection ? authenticatedReadonlyApi : authenticatedApi, user },
    queryOptions: {
      queryKey,
      ...(options.keepPreviousData && { placeholderData: keepPreviousData }),
      meta: {
        isMemberData: true as const,
        screen: {
          onFetched: (data: unknown) => {
            takeBack.current?.()
            onSuccess?.(data as Data)
          },
          onFailed: handleFailure,
        },
      },
    },
    /** Drops the entry. */
    remove: () => queryClient.removeQueries({ queryKey, exact: true }),
  }
}

/** The cache notes which fields a screen reads, to render it only for those; a copy would read them all. */
export const withRemove = <Result extends object>(result: Result, { remove }: { remove: () => void }) =>
  new Proxy(result, {
    get: (target, field) => (field === 'remove' ? remove : Reflect.get(target, field)),
  }) as Result & { remove: () => void }
