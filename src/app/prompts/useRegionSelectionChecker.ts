import { useEffect, useEffectEvent } from 'react'

import { useAuth } from '@/api/auth/AuthContext'
import { type SheetCheck, useSheetCheck } from '@/app/versionChecks/useSheetCheck'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'
import { Sheets } from '@/navigation/sheets'
import { showPrompt } from '@/navigation/showSheet'
import { storage } from '@/storage/storage'
import { StorageKey } from '@/storage/storageKeys'

/** In a corporate app whose hosts lie in regions, lets the member choose one, once for each start. */
export const useRegionSelectionChecker = ({ canShowSheet }: { canShowSheet: boolean }): SheetCheck => {
  const { memberId } = useAuth().user
  const { regions, isHostLoading, isHostSuccess } = useMemberHosts()
  const { isLoading, isShowingSheet, decide } = useSheetCheck()

  const check = useEffectEvent(async () => {
    const chosenRegion = (await storage.read(StorageKey.SELECTED_HOSTS_REGION_ID))?.[memberId]
    // A region whose hosts are gone counts as none.
    const isAsked = regions !== null && !regions.some(({ id }) => id === chosenRegion)
    await decide(isAsked ? () => showPrompt(Sheets.REGION_SELECTION) : undefined)
  })
  const isReady = canShowSheet && isLoading && isHostSuccess && !isHostLoading
  useEffect(() => {
    if (isReady) void check()
  }, [isReady])

  return { isLoading, isShowingSheet }
}
