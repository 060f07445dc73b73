import { notifyManager, QueryCache, QueryClient } from '@tanstack/react-query'
import { isCancel } from 'axios'

import { isClient4xxError, isServer5xxError, isTimeout } from '@/api/core/errors'

/** What a screen wants to hear of the fetches of an entry that it reads. */
type ScreenListener = {
  onFetched: (data: unknown) => void
  /** `isWithoutContent`: no earlier answer is there to show either. */
  onFailed: (failure: Error, isWithoutContent: boolean) => void
}

declare module '@tanstack/react-query' {
  interface Register {
    queryMeta: {
      screen?: ScreenListener
      /** The entry goes when the member signs out. */
      isMemberData?: true
    }
  }
}

const MOST_RETRIES = 3

/**
 * An answer from the server won't change by asking again; a lost connection may. After a time-out the member
 * has waited long enough, and a cancelled read is of no use to anybody.
 */
export const shouldRetryRead = (retriesMade: number, failure: unknown) =>
  ![isClient4xxError, isServer5xxError, isTimeout, isCancel].some(isFinal => isFinal(failure)) &&
  retriesMade < MOST_RETRIES

export const createQueryClient = () =>
  new QueryClient({
    defaultOptions: { queries: { retry: shouldRetryRead } },
    // The cache calls these for fetches only, after the last retry: never for a manual write or a cancellation.
    queryCache: new QueryCache({
      onSuccess: (_data, query) =>
        query.observers.forEach(observer => {
          const { data } = observer.getCurrentResult()
          // Scheduled, because a throwing listener would turn the good answer into a failure.
          notifyManager.schedule(() => observer.options.meta?.screen?.onFetched(data))
        }),
      onError: (failure, query) =>
        query.observers.forEach(observer =>
          notifyManager.schedule(() =>
            observer.options.meta?.screen?.onFailed(failure, query.state.data === undefined),
          ),
        ),
    }),
  })

/** The one cache of server data. */
export const queryClient = createQueryClient()
