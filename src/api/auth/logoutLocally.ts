import { analytics } from '@/platform/analytics/analytics'
import { errorReporting } from '@/platform/error-reporting/errorReporting'
import { pushNotifications } from '@/platform/push-notifications/pushNotifications'

import { Auth } from './Auth'

export const endSession = () => {
  Auth.getInstance().resetAuth()
  analytics.reset()
  errorReporting.addBreadcrumb({ category: 'auth', level: 'info', message: 'Logged out' })
}

/** Stops the member's notifications on this device when the server couldn't be told to. */
export const silenceDevice = () => void pushNotifications.unregister().catch(errorReporting.captureException)

/** Signs out without the server, for a member whose record can't be loaded. */
export const logoutLocally = () => {
  silenceDevice()
  endSession()
}
