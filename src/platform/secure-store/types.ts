export type SecureEntry = {
  service: string
  account: string
  /** The phone may carry it to the member's other devices. */
  isSynced?: boolean
}

/** Fails when the store can't be reached; a missing entry is no failure. */
export type SecureStore = {
  read: (entry: SecureEntry) => Promise<string | undefined>
  write: (entry: SecureEntry, secret: string) => Promise<void>
  remove: (entry: SecureEntry) => Promise<void>
}
