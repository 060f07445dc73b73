/*
 * Compares the store's version with the installed one and prompts the member to update when three
 * things hold: the store is ahead, it gave a link, and an update was promoted since the sheet was
 * last hidden. Two cached queries feed an effect, which hands its decision to useSheetCheck. The
 * caller's canShowSheet holds it back while an earlier check is undecided or has its sheet open.
 */
import { useQuery } from '@tanstack/react-query'
import { useEffect, useEffectEvent } from 'react'

import { useApi } from '@/api/environments/AppEnvironmentContext'
import { getLatestUpdatePromptTimestamp } from '@/api/operations/account'
import { getLatestStoreVersion } from '@/api/operations/outsideServices'
import { QUERY_LATEST_STORE_VERSION, QUERY_UPDATE_TIMESTAMP } from '@/api/queries/queryKeys'
import { STALE_TIME_1HOUR } from '@/api/queries/staleTimes'
import { Sheets } from '@/navigation/sheets'
import { showPrompt } from '@/navigation/showSheet'
import { appInfo } from '@/platform/app-info/appInfo'
import { storage } from '@/storage/storage'
import { StorageKey } from '@/storage/storageKeys'

import { isNewerVersion } from './isNewerVersion'
import { type SheetCheck, useSheetCheck } from './useSheetCheck'

/** Whether the platform has promoted an update since the member last hid the sheet about one. */
const isUpdatePromoted = async (promotedAt: Date | undefined) => {
  // With nothing stored the date falls back to 0, the start of 1970, so a member who has not
  // hidden the sheet counts as due for any later promotion. A promotion at exactly the stored
  // moment does not count.
  const hiddenAt = await storage.read(StorageKey.UPDATE_TIMESTAMP)
  return promotedAt !== undefined && promotedAt > new Date(hiddenAt ?? 0)
}

/** Tells the member of a newer version in the store. */
export const useOldVersionChecker = ({ canShowSheet }: { canShowSheet: boolean }): SheetCheck => {
  const { bareApi } = useApi()
  const { isLoading, isShowingSheet, decide } = useSheetCheck()
  const timestamp = useQuery({
    queryKey: [QUERY_UPDATE_TIMESTAMP],
    queryFn: getLatestUpdatePromptTimestamp({ api: bareApi }),
    staleTime: STALE_TIME_1HOUR,
  })
  const store = useQuery({
    queryKey: [QUERY_LATEST_STORE_VERSION],
    queryFn: () => getLatestStoreVersion(bareApi)(appInfo.applicationId),
    staleTime: STALE_TIME_1HOUR,
    retry: false,
  })

  const check = useEffectEvent(async () => {
    // While the store query has no data both values are undefined, which makes the answer "nothing
    // to show".
    const { version, storeUrl } = store.data ?? {}
    const isOutdated = version !== undefined && isNewerVersion(version, appInfo.version)
    // Storage is read last, and not at all unless the version is outdated and there is a link to
    // offer.
    const isShown = isOutdated && storeUrl !== undefined && (await isUpdatePromoted(timestamp.data))
    await decide(
      isShown ? () => showPrompt(Sheets.OLD_VERSION_WARNING, { payload: { storeUrl } }) : undefined,
    )
  })
  // The timestamp may have failed, which then counts as no promotion; the store's answer must have
  // arrived.
  const isReady = canShowSheet && !timestamp.isLoading && store.isSuccess
  // The data is among the dependencies so that a refetch with a new answer is decided again. The
  // effect event reads the current values without being a dependency itself.
  useEffect(() => {
    if (isReady) void check()
  }, [isReady, timestamp.data, store.data])

  return { isLoading, isShowingSheet }
}
