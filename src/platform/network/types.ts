/** Undefined while the device can't tell. */
export type IsConnected = boolean | undefined

export type Network = {
  /** Asks the device anew. */
  readIsConnected: () => Promise<IsConnected>
  /** Returns how to unsubscribe. */
  subscribe: (onChange: (isConnected: IsConnected) => void) => () => void
}
