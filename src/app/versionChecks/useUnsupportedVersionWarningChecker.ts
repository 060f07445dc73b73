/*
 * Asks the server for the lowest version it supports and warns when the installed one is below it.
 * The answer goes from the query through an effect into decide of useSheetCheck, whose two flags
 * are returned for the check that comes next.
 */
import { useQuery } from '@tanstack/react-query'
import { useEffect, useEffectEvent } from 'react'

import { useApi } from '@/api/environments/AppEnvironmentContext'
import { getMinimalNativeVersion } from '@/api/operations/account'
import { QUERY_MINIMAL_NATIVE_VERSION } from '@/api/queries/queryKeys'
import { STALE_TIME_1HOUR } from '@/api/queries/staleTimes'
import { Sheets } from '@/navigation/sheets'
import { showPrompt } from '@/navigation/showSheet'
import { appInfo } from '@/platform/app-info/appInfo'

import { isNewerVersion } from './isNewerVersion'
import { type SheetCheck, useSheetCheck } from './useSheetCheck'

/** Warns a member whose app is older than what the server supports. */
export const useUnsupportedVersionWarningChecker = (): SheetCheck => {
  const { bareApi } = useApi()
  const { isLoading, isShowingSheet, decide } = useSheetCheck()
  const { data: minVersion } = useQuery({
    queryKey: [QUERY_MINIMAL_NATIVE_VERSION],
    queryFn: getMinimalNativeVersion({ api: bareApi }),
    staleTime: STALE_TIME_1HOUR,
  })

  const check = useEffectEvent((version: string) => {
    // The minimum is the first argument: a minimum of 1.10.0 with 1.9.9 installed warns, while
    // 1.9.9 with 1.9.9 does not. A string that is no full version gives false.
    const isUnsupported = isNewerVersion(version, appInfo.version)
    // Calling decide without a sheet still matters, as it ends isLoading and so releases the next
    // check.
    void decide(
      isUnsupported
        ? () => showPrompt(Sheets.UNSUPPORTED_VERSION_WARNING, { payload: { minVersion: version } })
        : undefined,
    )
  })
  useEffect(() => {
    // An empty answer is one too: no version is too old.
    if (minVersion !== undefined) check(minVersion)
  }, [minVersion])

  return { isLoading, isShowingSheet }
}
