import { analytics } from '@/platform/analytics/analytics'
import { errorReporting } from '@/platform/error-reporting/errorReporting'

import { Auth } from './Auth'

/** Signs out without the server, also a member whose record can't be loaded. */
export const logoutLocally = () => {
  Auth.getInstance().resetAuth()
  analytics.reset()
  errorReporting.addBreadcrumb({ category: 'auth', level: 'info', message: 'Logged out' })
}
