import type { MixpanelEvent } from './mixpanelEvents'

export type AnalyticsProperties = Record<string, unknown>

/** Until it's started, which a build without a token never does, every call does nothing. */
export type Analytics = {
  start: (token: string) => void
  /** Properties that go with every event. */
  register: (properties: AnalyticsProperties) => void
  /** The same, but a value that is already registered stays. */
  registerOnce: (properties: AnalyticsProperties) => void
  trackMixpanelEvent: (event: MixpanelEvent, properties?: AnalyticsProperties) => void
  identifyMixpanelUser: (memberId: number, hostIds: number[]) => void
  incrementMixpanelUserProperty: (name: string, amount: number) => void
  /** Forgets the identified member. */
  reset: () => void
}
