/*
 * Runs the storage against the key-value store, and writes raw text past it where an entry must be
 * damaged.
 */
import { keyValueStore } from '@/platform/key-value-store/keyValueStore'

import { storage } from './storage'
import { StorageKey } from './storageKeys'

it('loses no change when two are made at once', async () => {
  // The default of 0 answers for the absent entry. In turn, the first step stores 1 and the second
  // makes 2 of it; side by side both would store 1.
  const addBooking = () => storage.update(StorageKey.BOOKINGS_MADE_COUNT, (count = 0) => count + 1)
  await Promise.all([addBooking(), addBooking()])
  expect(await storage.read(StorageKey.BOOKINGS_MADE_COUNT)).toBe(2)
})

it.each([
  ['no JSON', '[1'],
  ['a record in place of a list', '{"7":true}'],
])('takes %s for an absent entry', async (_, text) => {
  await keyValueStore.setItem(StorageKey.BLOCKED_USERS, text)
  expect(await storage.read(StorageKey.BLOCKED_USERS)).toBeUndefined()
})
