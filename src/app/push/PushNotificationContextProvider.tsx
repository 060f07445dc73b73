/*
 * Keeps the status of the notification permission in state and shares it through a context, along
 * with functions to check and to request it. A check reads the status, stores it and, if it's
 * granted, registers for push notifications. Checks run on mount, when the app becomes active and
 * after a request.
 */
import { type PropsWithChildren, useCallback, useEffect, useState } from 'react'
import { AppState } from 'react-native'

import { errorReporting } from '@/platform/error-reporting/errorReporting'
import { permissions } from '@/platform/permissions/permissions'
import type { PermissionStatus } from '@/platform/permissions/types'
import { pushNotifications } from '@/platform/push-notifications/pushNotifications'

import { addPushBreadcrumb } from './addPushBreadcrumb'
import { PushNotificationContext } from '@/permissions/PushNotificationContext'
import { useDeviceRegistration } from './useDeviceRegistration'

/** Follows the notification permission and, while it's given, keeps this device known to the server. */
export function PushNotificationContextProvider({ children }: PropsWithChildren) {
  const [permissionStatus, setPermissionStatus] = useState<PermissionStatus | null>(null)
  useDeviceRegistration()

  // The empty dependency list keeps this function the same across renders, so the effect below
  // subscribes to AppState once and not on each change of status.
  const checkPermissionStatus = useCallback(
    () =>
      permissions.check('notifications').then(status => {
        setPermissionStatus(status)
        if (status === 'granted') {
          addPushBreadcrumb('Notification permission granted')
          // Runs on each check that finds the permission granted. It isn't awaited, so a failure
          // is reported while callers still get the status.
          pushNotifications.register().catch(errorReporting.captureException)
        }
        return status
      }),
    [],
  )
  const requestPermission = async () => {
    // The result of the request is passed over: the check that follows reads the status afresh,
    // updates the context and registers a device that has just been allowed.
    await permissions.request('notifications')
    return checkPermissionStatus()
  }

  useEffect(() => {
    void checkPermissionStatus()
    // The member may come back from the system's settings.
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'active') void checkPermissionStatus()
    })
    return () => subscription.remove()
  }, [checkPermissionStatus])

  return (
    <PushNotificationContext value={{ permissionStatus, checkPermissionStatus, requestPermission }}>
      {children}
    </PushNotificationContext>
  )
}
