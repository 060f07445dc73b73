/** A live connection to the server. What an event carries is the listener's to know. */
export interface Socket {
  on<Value>(event: string, listener: (value: Value) => void): unknown
  disconnect(): unknown
}
