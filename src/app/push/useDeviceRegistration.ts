import { useEffect, useEffectEvent, useRef } from 'react'

import { deleteDeviceToken, postDeviceToken } from '@/api/operations/account'
import { usePlavernMutation } from '@/api/queries/usePlavernMutation'
import { useServerErrorToast } from '@/api/queries/useServerErrorToast'
import { buildConfig } from '@/config/buildConfig'
import { config } from '@/config/whitelabel'
import { appInfo } from '@/platform/app-info/appInfo'
import { phoneSystem } from '@/platform/device/device'
import { pushNotifications } from '@/platform/push-notifications/pushNotifications'
import { storage } from '@/storage/storage'
import { StorageKey } from '@/storage/storageKeys'

import { addPushBreadcrumb } from './addPushBreadcrumb'

const describeDevice = (deviceToken: string) => ({
  deviceToken,
  devicePlatform: phoneSystem,
  appHostIds: config.HOST_IDS,
  corporateId: config.CORPORATE?.id ?? null,
  iosBundleId: appInfo.applicationId,
  firebaseProjectName: buildConfig.FIREBASE_PROJECT_NAME,
})

/** Tells the server under which token the push service reaches this member's device. */
export const useDeviceRegistration = () => {
  const { mutateAsync: forgetToken } = usePlavernMutation(deleteDeviceToken, { onError: undefined })
  const { mutate: registerDevice } = usePlavernMutation(postDeviceToken, {
    // The app does it by itself: the member need not hear of a lost connection.
    onError: useServerErrorToast(),
  })

  // A phone may name a new token twice in a row.
  const tokenOnItsWay = useRef<string>(undefined)

  const register = useEffectEvent(async (token: string) => {
    const knownToken = await storage.read(StorageKey.DEVICE_TOKEN)
    if (token === knownToken || token === tokenOnItsWay.current) return
    if (!token) return addPushBreadcrumb('New device token not retrieved', { level: 'error' })

    tokenOnItsWay.current = token
    if (knownToken) {
      // The old token reaches nobody any more: it must not keep the new one away.
      await forgetToken(knownToken).catch(() =>
        addPushBreadcrumb('Old device token not deleted', { level: 'warning' }),
      )
    }
    registerDevice(describeDevice(token), {
      onSuccess: () => {
        addPushBreadcrumb('New device token registered')
        void storage.write(StorageKey.DEVICE_TOKEN, token)
      },
      onSettled: () => {
        tokenOnItsWay.current = undefined
      },
    })
  })
  useEffect(() => pushNotifications.onToken(token => void register(token)), [])
}
