import type { AnalyticsProperties } from './types'

type AnalyticsCall = { call: string; name?: string; properties?: AnalyticsProperties }

/** In a browser nothing is sent: the calls stay here, where tests read them. */
export const browserAnalytics = { calls: [] as AnalyticsCall[] }
