import * as Sentry from '@sentry/react-native'

import { toReportedAddress } from './toReportedAddress'
import type { ErrorReporting, ReportedRelease } from './types'

/** Of the phone's half, whose types don't know it: iPhones would note every call again, past `beforeBreadcrumb`. */
const NATIVE_OPTIONS = { enableNetworkBreadcrumbs: false }

let currentRelease: ReportedRelease | undefined

export const errorReporting: ErrorReporting = {
  start: ({ dsn, environment, isReported }) =>
    Sentry.init({
      dsn,
      environment,
      enabled: true,
      ...NATIVE_OPTIONS,
      beforeSend: (event, hint) =>
        isReported(hint.originalException) ? { ...event, ...currentRelease } : null,
      // The service notes every HTTP call by itself, with its full address.
      beforeBreadcrumb: breadcrumb =>
        breadcrumb.data?.url
          ? {
              ...breadcrumb,
              data: { ...breadcrumb.data, url: toReportedAddress(String(breadcrumb.data.url)) },
            }
          : breadcrumb,
    }),
  wrapRoot: root => Sentry.wrap(root),
  addBreadcrumb: breadcrumb => Sentry.addBreadcrumb(breadcrumb),
  captureMessage: (message, level, extra) => void Sentry.captureMessage(message, { level, extra }),
  captureException: (error, extra) => void Sentry.captureException(error, { extra }),
  setUser: user => Sentry.setUser(user),
  setTag: (name, value) => Sentry.setTag(name, value),
  setRelease: release => {
    currentRelease = release
  },
}
