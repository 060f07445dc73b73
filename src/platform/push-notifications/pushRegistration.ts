import { unregisterForNotificationsAsync } from 'expo-notifications'

/** The push service stops delivering to this device; its token becomes useless to every server. */
export const dropPushRegistration = (): Promise<void> => unregisterForNotificationsAsync()
