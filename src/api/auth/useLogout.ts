import { withinTime } from '@/api/core/withinTime'
import { deleteDeviceToken } from '@/api/operations/account'
import { usePlavernMutation } from '@/api/queries/usePlavernMutation'
import { storage } from '@/storage/storage'
import { StorageKey } from '@/storage/storageKeys'

import { logoutLocally } from './logoutLocally'
import { silenceDevice } from './removeMemberData'

/** How long a member who signs out waits for the server. */
const PATIENCE_MS = 5_000

/** The member's own sign-out. It always succeeds on the device. */
export const useLogout = () => {
  const { mutateAsync: unregisterDevice } = usePlavernMutation(deleteDeviceToken, {
    onError: undefined,
    // Without a connection the change would wait for one, and the member with it.
    networkMode: 'always',
  })

  const unregisterStoredDevice = async () => {
    const deviceToken = await storage.read(StorageKey.DEVICE_TOKEN)
    if (!deviceToken) return
    await storage.remove(StorageKey.DEVICE_TOKEN)
    await unregisterDevice(deviceToken)
  }

  return async () => {
    await withinTime(PATIENCE_MS, unregisterStoredDevice).catch(silenceDevice)
    logoutLocally()
  }
}
