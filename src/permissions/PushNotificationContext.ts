/*
 * Shares the push notification permission, and the calls that read or request it, with the
 * components below a provider.
 */
import { createContext, use } from 'react'

import type { PermissionStatus } from '@/platform/permissions/types'

type PushNotificationContextValue = {
  /** Null until it was read once. */
  permissionStatus: PermissionStatus | null
  checkPermissionStatus: () => Promise<PermissionStatus>
  /** Lets the system ask the member. */
  requestPermission: () => Promise<PermissionStatus>
}

/**
 * Undefined stands for a missing provider, which the hook turns into an error; a status not read
 * yet is null inside a value instead.
 */
export const PushNotificationContext = createContext<PushNotificationContextValue | undefined>(undefined)

export const usePushNotificationContext = () => {
  const value = use(PushNotificationContext)
  if (!value) throw new Error('usePushNotification must be used within a PushNotificationContextProvider')
  return value
}
