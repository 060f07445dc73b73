import { lockAsync, OrientationLock, unlockAsync } from 'expo-screen-orientation'
import { useEffect } from 'react'

/** Lets the screen turn with the phone; the rest of the app stands upright. */
export const useFreeOrientation = (isFree: boolean) => {
  useEffect(() => {
    if (!isFree) return
    void unlockAsync()
    return () => void lockAsync(OrientationLock.PORTRAIT_UP)
  }, [isFree])
}
