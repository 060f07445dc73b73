import { onlineManager } from '@tanstack/react-query'
import { useEffect, useEffectEvent, useState } from 'react'
import { AppState } from 'react-native'

import { network } from '@/platform/network/network'
import type { IsConnected } from '@/platform/network/types'

/** Follows the device's connection; the server-state cache holds its calls back while there is none. */
export const useConnection = () => {
  const [isConnected, setIsConnected] = useState(true)

  const note = (connection: IsConnected) => {
    setIsConnected(connection === true)
    // The cache tries its luck when the device can't tell.
    onlineManager.setOnline(connection !== false)
  }
  const checkConnection = () => void network.readIsConnected().then(note)

  const check = useEffectEvent(checkConnection)
  const follow = useEffectEvent(note)
  useEffect(() => {
    check()
    const stopFollowing = network.subscribe(connection => follow(connection))
    // A sleeping app hears of no change.
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'active') check()
    })
    return () => {
      stopFollowing()
      subscription.remove()
      // With nobody left to tell it, the cache must not wait for a connection.
      onlineManager.setOnline(true)
    }
  }, [])

  return { isConnected, checkConnection }
}
