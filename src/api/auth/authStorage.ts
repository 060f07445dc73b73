/*
 * Keeps the token set as one JSON secret in the secure store and moves tokens over from the older
 * key-value entry when they are read.
 */
import { secureStore } from '@/platform/secure-store/secureStore'
import { storage } from '@/storage/storage'
import { StorageKey } from '@/storage/storageKeys'

import { type AuthPayload, isAuthPayload } from './authPayload'

/** The only place where tokens live on the device. */
const AUTH_ENTRY = { service: 'plavern-auth-data', account: 'authData', isSynced: true }

const parseAuthPayload = (secret: string): AuthPayload | undefined => {
  try {
    const value: unknown = JSON.parse(secret)
    return isAuthPayload(value) ? value : undefined
  } catch {
    // Broken JSON is treated like a secret with missing fields.
    return undefined
  }
}

export const setAuthData = async (payload: AuthPayload) => {
  console.info('[AuthData]: Storing auth data in Keychain')
  await secureStore.write(AUTH_ENTRY, JSON.stringify(payload))
}

/**
 * Null means that neither place holds usable tokens. A store that fails to read rejects instead,
 * which `followAuth` handles without wiping anything.
 */
export const getAuthData = async (): Promise<AuthPayload | null> => {
  const secret = await secureStore.read(AUTH_ENTRY)
  if (secret) {
    const payload = parseAuthPayload(secret)
    if (payload) {
      console.info('[AuthData]: Auth data retrieved from Keychain')
      await storage.remove(StorageKey.AUTH_DATA)
      return payload
    }
    // No return here: an unusable secret still leaves the legacy entry to try.
    console.info('[AuthData]: Auth data in Keychain in invalid format')
  }

  // Earlier app versions kept the tokens here.
  const legacyPayload = await storage.read(StorageKey.AUTH_DATA)
  if (!isAuthPayload(legacyPayload)) return null

  console.info('[AuthData]: Auth data retrieved from legacy, migrating to Keychain')
  // Written before the old copy is removed, so a failed write leaves the tokens where they were.
  await setAuthData(legacyPayload)
  await storage.remove(StorageKey.AUTH_DATA)
  return legacyPayload
}

/**
 * Both places have to go: a remaining legacy entry would be migrated at the next read and sign the
 * member in again.
 */
export const removeAuthData = async () => {
  console.info('[AuthData]: Removing auth data from Keychain & legacy')
  await secureStore.remove(AUTH_ENTRY)
  await storage.remove(StorageKey.AUTH_DATA)
}
