/*
 * Keeps messages and accepted errors in browserReports, and drops users, tags and releases.
 */
import { browserReports } from './browserReports'
import type { ErrorReporting, ErrorReportingSettings } from './types'

/**
 * Until start puts the app's own rule here, every captured error is kept.
 */
let isReported: ErrorReportingSettings['isReported'] = () => true

export const errorReporting: ErrorReporting = {
  start: settings => {
    isReported = settings.isReported
  },
  wrapRoot: root => root,
  addBreadcrumb: breadcrumb => browserReports.addBreadcrumb(breadcrumb),
  captureMessage: (message, level, data) => browserReports.addReport({ message, level, data }),
  captureException: (error, data) => {
    // Only errors pass this rule; captureMessage adds its report without asking.
    if (isReported(error)) browserReports.addReport({ error, level: 'error', data })
  },
  setUser: () => undefined,
  setTag: () => undefined,
  setRelease: () => undefined,
}
