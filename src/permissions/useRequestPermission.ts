import { useCallback, useEffect, useEffectEvent, useState } from 'react'
import { AppState } from 'react-native'

import { phoneSystem } from '@/platform/device/device'
import type { PhoneSystem } from '@/platform/device/types'
import { errorReporting } from '@/platform/error-reporting/errorReporting'
import { permissions } from '@/platform/permissions/permissions'
import type { Permission, PermissionStatus } from '@/platform/permissions/types'

export const LOCATION_PERMISSION: Permission = 'location'
export const EXACT_LOCATION_PERMISSION: Permission = 'exact-location'

/** On Android a mere look can't tell a permission never asked for from a refused one: only a request can. */
const ANDROID_NEEDS_RECHECK = 'android-needs-recheck'

type PermissionState = PermissionStatus | typeof ANDROID_NEEDS_RECHECK

/** The states in which the app may ask by itself; Android's dialog wants a settled screen. */
const REQUEST_DELAYS_MS: Record<PhoneSystem, Partial<Record<PermissionState, number>>> = {
  ios: { denied: 0 },
  android: { [ANDROID_NEEDS_RECHECK]: 100 },
}

/** Follows a permission for as long as it's used. The status is undefined until it was read once. */
export const useRequestPermission = (permission: Permission, isRequestedOnLoad = false) => {
  const [permissionStatus, setPermissionStatus] = useState<PermissionState>()

  const check = useCallback(
    () =>
      permissions.check(permission).then(
        status => {
          const isCertain = status === 'granted' || phoneSystem === 'ios'
          setPermissionStatus(current => (isCertain ? status : (current ?? ANDROID_NEEDS_RECHECK)))
        },
        failure => {
          // What can't be read may still be asked for.
          errorReporting.captureException(failure)
          setPermissionStatus(current => current ?? 'denied')
        },
      ),
    [permission],
  )

  useEffect(() => {
    void check()
    // The member may come back from the system's settings.
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'active') void check()
    })
    return () => subscription.remove()
  }, [check])

  const request = async () => {
    try {
      setPermissionStatus(await permissions.request(permission))
    } catch (failure) {
      errorReporting.captureException(failure)
    }
  }

  const requestByItself = useEffectEvent(() => void request())
  const delay = permissionStatus && REQUEST_DELAYS_MS[phoneSystem][permissionStatus]
  useEffect(() => {
    if (!isRequestedOnLoad || delay === undefined) return
    const timer = setTimeout(() => requestByItself(), delay)
    return () => clearTimeout(timer)
  }, [delay, isRequestedOnLoad])

  const retryPermission = async () => {
    if (permissionStatus !== 'blocked') return request()
    await permissions.openSettings()
    if (phoneSystem === 'android') setPermissionStatus(ANDROID_NEEDS_RECHECK)
    // A browser's settings lie beside the page, which never leaves the front.
    else await check()
  }

  return { permissionStatus, retryPermission }
}
