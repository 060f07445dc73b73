import { tabStorage } from '../tabStorage'

import type { SecureEntry, SecureStore } from './types'

const nameOf = ({ service, account }: SecureEntry) => `${service}/${account}`

/** A browser has no keychain: entries last as long as the tab. */
export const secureStore: SecureStore = {
  read: async entry => tabStorage.getItem(nameOf(entry)) ?? undefined,
  write: async (entry, secret) => tabStorage.setItem(nameOf(entry), secret),
  remove: async entry => tabStorage.removeItem(nameOf(entry)),
}
