import { useEffect, useState } from 'react'

import type { Host } from '@/api/records/hosts'
import { IS_CORPORATE_APP } from '@/config/whitelabel'
import { storage } from '@/storage/storage'
import { StorageKey } from '@/storage/storageKeys'

import { selectRegionHosts } from './regions'

/** The corporate region that the member chose; one device keeps a choice for each member. */
export const useSelectedRegion = (memberId: number, corporateHosts: Host[]) => {
  const [storedRegion, setStoredRegion] = useState<number | null>(null)

  useEffect(() => {
    let isOver = false
    void storage.read(StorageKey.SELECTED_HOSTS_REGION_ID).then(regions => {
      if (!isOver) setStoredRegion(regions?.[memberId] ?? null)
    })
    return () => {
      isOver = true
    }
  }, [memberId])

  // A region whose hosts are gone counts as none, so that the member is asked again.
  const isOffered = storedRegion !== null && selectRegionHosts(corporateHosts, storedRegion).length > 0

  return {
    selectedRegion: IS_CORPORATE_APP && isOffered ? storedRegion : null,
    selectRegion: async (regionId: number) => {
      await storage.update(StorageKey.SELECTED_HOSTS_REGION_ID, stored => ({
        ...stored,
        [memberId]: regionId,
      }))
      setStoredRegion(regionId)
    },
  }
}
