/*
 * Sends analytics to Mixpanel once started. start keeps the promise of a ready client, and the
 * other calls hang their action on it, so those made during initialisation wait and then run in
 * order.
 */
import { Mixpanel } from 'mixpanel-react-native'

import type { Analytics } from './types'

let started: Promise<Mixpanel> | undefined

/**
 * Before start the optional chain ends at once: the call is dropped, not kept for later. A failed
 * start or an action that throws ends in a warning and doesn't reach the caller.
 */
const whenStarted = (action: (mixpanel: Mixpanel) => void) =>
  void started?.then(action).catch(error => console.warn('Analytics failed', error))

export const analytics: Analytics = {
  start: token => {
    const mixpanel = new Mixpanel(token, false)
    started = mixpanel.init().then(() => mixpanel)
  },
  register: properties => whenStarted(mixpanel => mixpanel.registerSuperProperties(properties)),
  registerOnce: properties => whenStarted(mixpanel => mixpanel.registerSuperPropertiesOnce(properties)),
  trackMixpanelEvent: (event, properties) => whenStarted(mixpanel => mixpanel.track(event, properties)),
  identifyMixpanelUser: (memberId, hostIds) =>
    whenStarted(mixpanel => {
      // Identifying goes first, so that the property is set on this member's profile.
      void mixpanel.identify(String(memberId))
      mixpanel.getPeople().set('Host Ids', hostIds)
    }),
  incrementMixpanelUserProperty: (name, amount) =>
    whenStarted(mixpanel => mixpanel.getPeople().increment(name, amount)),
  reset: () => whenStarted(mixpanel => mixpanel.reset()),
}
