/*
 * Passes the label of the running update on to analytics and error reporting. Without a label, as
 * when the store's own bundle runs, neither is told anything.
 */
import { useEffect } from 'react'

import { analytics } from '@/platform/analytics/analytics'
import { appInfo } from '@/platform/app-info/appInfo'
import { errorReporting } from '@/platform/error-reporting/errorReporting'

import { useCodePushContext } from './CodePushContext'

/** Error reports and analytics name the update that runs. */
export const useCodePushVersionTag = () => {
  const { remoteVersionMetadata: offered, runningLocalVersionMetadata: running } = useCodePushContext()
  const label = running?.label
  // Without an offer the running update counts as the newest. An offer with another hash keeps the
  // label from analytics, while error reports carry it all the same.
  const isNewest = !offered || offered.packageHash === running?.packageHash

  useEffect(() => {
    if (label && isNewest) analytics.register({ 'Codepush Version': label })
  }, [label, isNewest])

  useEffect(() => {
    if (!label) return
    errorReporting.setTag('release.codePushVersion', label)
    errorReporting.setRelease({
      release: `${appInfo.applicationId}@${appInfo.version}+codepush:${label}`,
      dist: '1',
    })
  }, [label])
}
