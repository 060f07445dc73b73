/*
 * Plays push notifications in a browser from the simulation's `push` settings and a window event.
 * Registering hands the simulated token to the listeners that `onToken` has collected, so those
 * must subscribe first. `onOpened` takes later openings from the event and the launching one from
 * the settings.
 */
import { simulated } from '../simulation'
import type { OpenedNotification, PushNotifications } from './types'

/** A test opens a notification by this event on the window, whose `detail` is the opened notification. */
const OPENED_EVENT = 'plavern-notification-opened'

const tokenListeners = new Set<(token: string) => void>()
let isLaunchHandled = false

export const pushNotifications: PushNotifications = {
  register: async () => {
    const { token, isRegistrationFailing } = simulated('push')
    if (isRegistrationFailing) throw new Error('The simulated push service is out of reach')
    tokenListeners.forEach(listener => listener(token))
  },
  unregister: async () => undefined,
  clearShown: async () => undefined,
  onToken: listener => {
    tokenListeners.add(listener)
    return () => tokenListeners.delete(listener)
  },
  declareReplyAction: async () => undefined,
  nameChannel: async () => undefined,
  // Nothing arrives in a browser.
  showInForeground: () => () => undefined,
  onOpened: listener => {
    const handleEvent = (event: Event) => listener((event as CustomEvent<OpenedNotification>).detail)
    globalThis.addEventListener?.(OPENED_EVENT, handleEvent)

    const { launchedBy } = simulated('push')
    if (launchedBy && !isLaunchHandled) listener(launchedBy)
    // Set even when nothing launched the app, and shared by all subscriptions, so `launchedBy` can
    // reach only the first `onOpened` call.
    isLaunchHandled = true
    return () => globalThis.removeEventListener?.(OPENED_EVENT, handleEvent)
  },
  setBackgroundTask: () => undefined,
}
