import { getGenericPassword, resetGenericPassword, setGenericPassword } from 'react-native-keychain'

import type { SecureEntry, SecureStore } from './types'

// A synchronised entry is found, replaced and removed only with the option it was written with.
const optionsOf = ({ service, isSynced = false }: SecureEntry) => ({ service, cloudSync: isSynced })

export const secureStore: SecureStore = {
  read: async entry => {
    const found = await getGenericPassword(optionsOf(entry))
    return found && found.username === entry.account ? found.password : undefined
  },
  write: async (entry, secret) => {
    const written = await setGenericPassword(entry.account, secret, optionsOf(entry))
    if (!written) throw new Error('The secure store refused the entry')
  },
  remove: async entry => {
    await resetGenericPassword(optionsOf(entry))
  },
}
