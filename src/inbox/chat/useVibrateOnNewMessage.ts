import { useEffect, useRef } from 'react'
import { Vibration } from 'react-native'

const VIBRATION_MS = 200

/** Lets the device vibrate when the host writes while the chat is open. */
export const useVibrateOnNewMessage = (latestHostMessageId: number | undefined) => {
  const knownId = useRef<number>(undefined)

  useEffect(() => {
    if (latestHostMessageId === undefined) return
    if (knownId.current !== undefined && knownId.current !== latestHostMessageId) {
      Vibration.vibrate(VIBRATION_MS)
    }
    knownId.current = latestHostMessageId
  }, [latestHostMessageId])
}
