import type { QueryClient } from '@tanstack/react-query'

import { errorReporting } from '@/platform/error-reporting/errorReporting'
import { storage } from '@/storage/storage'
import { StorageKey } from '@/storage/storageKeys'

import { removeAuthData } from './authStorage'

export const removeCachedMemberData = (queryClient: QueryClient) =>
  // Entries of the app itself stay while something watches them: their watchers would wait for ever.
  queryClient.removeQueries({
    predicate: query => query.meta?.isMemberData || query.getObserversCount() === 0,
  })

/** Wipes what the device holds of the member. One store that fails doesn't spare the next. */
export const removeStoredMemberData = async () => {
  const removals = await Promise.allSettled([removeAuthData(), storage.remove(StorageKey.DEVICE_TOKEN)])
  removals.forEach(removal => {
    if (removal.status === 'rejected') errorReporting.captureException(removal.reason)
  })
  errorReporting.setUser(null)
  errorReporting.addBreadcrumb({ category: 'auth', level: 'info', message: 'reset state' })
}
