/*
 * Records analytics calls in browserAnalytics in place of sending them. Calls made before start
 * are dropped, and the token goes unused.
 */
import { browserAnalytics } from './browserAnalytics'
import type { Analytics, AnalyticsProperties } from './types'

const KEPT_CALLS = 100

let isStarted = false

/**
 * Keeps the latest 100 calls: the 101st pushes out the first. Each call builds a new array, so one
 * read earlier doesn't change.
 */
const note = (call: string, name?: string, properties?: AnalyticsProperties) => {
  if (isStarted)
    browserAnalytics.calls = [...browserAnalytics.calls, { call, name, properties }].slice(-KEPT_CALLS)
}

export const analytics: Analytics = {
  start: () => {
    isStarted = true
  },
  register: properties => note('register', undefined, properties),
  registerOnce: properties => note('registerOnce', undefined, properties),
  trackMixpanelEvent: (event, properties) => note('track', event, properties),
  identifyMixpanelUser: (memberId, hostIds) => note('identify', String(memberId), { hostIds }),
  incrementMixpanelUserProperty: (name, amount) => note('increment', name, { amount }),
  reset: () => note('reset'),
}
