import { storage } from './storage'
import { StorageKey } from './storageKeys'

it('loses no change when two are made at once', async () => {
  const addBooking = () => storage.update(StorageKey.BOOKINGS_MADE_COUNT, (count = 0) => count + 1)
  await Promise.all([addBooking(), addBooking()])
  expect(await storage.read(StorageKey.BOOKINGS_MADE_COUNT)).toBe(2)
})
