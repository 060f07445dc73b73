import { useEffect, useState } from 'react'

import { storage } from '@/storage/storage'
import { StorageKey } from '@/storage/storageKeys'

type HostLocations = Record<string, number[]>

const readStored = async () => ({
  blockedHosts: (await storage.read(StorageKey.BLOCKED_USERS)) ?? [],
  selectedLocations: (await storage.read(StorageKey.SELECTED_LOCATIONS_MAP)) ?? {},
})

/**
 * What the member chose about hosts on this device: blocked hosts and locations. All members of a device
 * share them. A change goes into the store first; memory then follows what the store holds.
 */
export const useStoredHostChoices = () => {
  const [blockedHosts, setBlockedHosts] = useState<number[]>([])
  const [selectedLocations, setSelectedLocations] = useState<HostLocations>({})

  useEffect(() => {
    let isOver = false
    // An unreadable entry leaves the choice empty.
    void readStored().then(stored => {
      if (isOver) return
      setBlockedHosts(stored.blockedHosts)
      setSelectedLocations(stored.selectedLocations)
    })
    return () => {
      isOver = true
    }
  }, [])

  const changeLocations = async (change: (stored: HostLocations) => HostLocations) => {
    await storage.update(StorageKey.SELECTED_LOCATIONS_MAP, (stored = {}) => change(stored))
    setSelectedLocations((await storage.read(StorageKey.SELECTED_LOCATIONS_MAP)) ?? {})
  }

  return {
    blockedHosts,
    selectedLocations,
    blockHost: async (hostId: number) => {
      await storage.update(StorageKey.BLOCKED_USERS, (stored = []) => [...new Set([...stored, hostId])])
      setBlockedHosts((await storage.read(StorageKey.BLOCKED_USERS)) ?? [])
    },
    setHostLocations: (hostId: number, locationIds: number[]) =>
      changeLocations(stored => ({ ...stored, [hostId]: locationIds })),
    clearHostLocations: (hostId: number) => changeLocations(({ [hostId]: _cleared, ...others }) => others),
  }
}
