import { isAxiosError } from 'axios'

import { appBuildVariant } from '@/api/environments/buildVariant'
import { buildConfig } from '@/config/buildConfig'
import { analytics } from '@/platform/analytics/analytics'
import { appInfo } from '@/platform/app-info/appInfo'
import { errorReporting } from '@/platform/error-reporting/errorReporting'

export const startReporting = () => {
  errorReporting.start({
    dsn: buildConfig.SENTRY_DNS,
    environment: appBuildVariant,
    // A failed server call is no fault of the app; it leaves a breadcrumb.
    isReported: error => !isAxiosError(error),
  })

  if (!buildConfig.MIXPANEL_TOKEN) return
  analytics.start(buildConfig.MIXPANEL_TOKEN)
  analytics.registerOnce({ 'Bundle Id': appInfo.applicationId })
}
