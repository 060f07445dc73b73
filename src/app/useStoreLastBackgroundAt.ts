import { useEffect } from 'react'
import { AppState } from 'react-native'

import { storage } from '@/storage/storage'
import { StorageKey } from '@/storage/storageKeys'

const ignoreFailure = () => undefined

/** Notes when the app last went to the background; a fresh start forgets it. */
export const useStoreLastBackgroundAt = () => {
  useEffect(() => {
    storage.remove(StorageKey.LAST_BACKGROUND_AT).catch(ignoreFailure)

    const subscription = AppState.addEventListener('change', state => {
      if (state !== 'background') return
      storage.write(StorageKey.LAST_BACKGROUND_AT, new Date().toISOString()).catch(ignoreFailure)
    })
    return () => subscription.remove()
  }, [])
}
