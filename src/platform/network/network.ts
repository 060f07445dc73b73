/*
 * Reads and follows the phone's connection through expo-network, passing on isConnected alone from
 * the library's fuller state.
 */
import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network'

import type { Network } from './types'

export const network: Network = {
  readIsConnected: async () => (await getNetworkStateAsync()).isConnected,
  subscribe: onChange => {
    const subscription = addNetworkStateListener(({ isConnected }) => onChange(isConnected))
    return () => subscription.remove()
  },
}
