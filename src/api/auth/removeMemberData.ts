import type { QueryClient } from '@tanstack/react-query'

import { paymentsInDoubt } from '@/api/clients/paymentsInDoubt'
import { errorReporting } from '@/platform/error-reporting/errorReporting'
import { pushNotifications } from '@/platform/push-notifications/pushNotifications'
import { storage } from '@/storage/storage'
import { StorageKey } from '@/storage/storageKeys'

import { removeAuthData } from './authStorage'

/** Once the member's pages are gone: until then a payment can be sent again, and is kept. */
export const removeCachedMemberData = (queryClient: QueryClient) => {
  void paymentsInDoubt.removeCalls()
  // Entries of the app itself stay while something watches them: their watchers would wait for ever.
  queryClient.removeQueries({
    predicate: query => query.meta?.isMemberData || query.getObserversCount() === 0,
  })
}

/** Stops the member's notifications on this device when the server couldn't be told to. */
export const silenceDevice = () => void pushNotifications.unregister().catch(errorReporting.captureException)

const forgetDevice = async () => {
  // Still there, it's of a session that ended by itself.
  if (await storage.read(StorageKey.DEVICE_TOKEN)) silenceDevice()
  await storage.remove(StorageKey.DEVICE_TOKEN)
}

/** Wipes what the device holds of the member. One store that fails doesn't spare the next. */
export const removeStoredMemberData = async () => {
  const removals = await Promise.allSettled([
    removeAuthData(),
    forgetDevice(),
    // Whoever signs in next would answer them.
    pushNotifications.clearShown(),
  ])
  removals.forEach(removal => {
    if (removal.status === 'rejected') errorReporting.captureException(removal.reason)
  })
  errorReporting.setUser(null)
  errorReporting.addBreadcrumb({ category: 'auth', level: 'info', message: 'reset state' })
}
