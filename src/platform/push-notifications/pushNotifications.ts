import {
  addNotificationResponseReceivedListener,
  addPushTokenListener,
  AndroidImportance,
  clearLastNotificationResponse,
  DEFAULT_ACTION_IDENTIFIER,
  dismissAllNotificationsAsync,
  getDevicePushTokenAsync,
  getLastNotificationResponse,
  type Notification,
  type NotificationResponse,
  setNotificationCategoryAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
  unregisterForNotificationsAsync,
} from 'expo-notifications'
import { Platform } from 'react-native'

import type { PushNotifications, PushPayload } from './types'

const readPayload = ({ request: { trigger, content } }: Notification): PushPayload => {
  // On an iPhone the library takes `data` from a field that only its own push service fills.
  const isRawPush = trigger !== null && 'payload' in trigger && trigger.payload !== undefined
  const fields = Object.entries((isRawPush ? trigger.payload : content.data) ?? {})
  return Object.fromEntries(
    fields.flatMap(([name, value]) =>
      typeof value === 'string' || typeof value === 'number' ? [[name, String(value)]] : [],
    ),
  )
}

/** The library's own, for all that names no other; the app's configuration has the system use it too. */
const CHANNEL = 'expo_notifications_fallback_notification_channel'

/** The notification that starts the app comes twice: as the last one opened and as an event. */
let lastHandled: string | undefined

const isNew = ({ notification, actionIdentifier }: NotificationResponse) => {
  const opening = [notification.request.identifier, notification.date, actionIdentifier].join()
  const isSame = opening === lastHandled
  lastHandled = opening
  return !isSame
}

export const pushNotifications: PushNotifications = {
  register: async () => {
    await getDevicePushTokenAsync()
  },
  unregister: () => unregisterForNotificationsAsync(),
  clearShown: () => dismissAllNotificationsAsync(),
  onToken: listener => {
    const subscription = addPushTokenListener(({ data }) => listener(data))
    return () => subscription.remove()
  },
  declareReplyAction: async ({ category, action, title, placeholder }) => {
    await setNotificationCategoryAsync(category, [
      {
        identifier: action,
        buttonTitle: title,
        textInput: { submitButtonTitle: title, placeholder },
        options: { opensAppToForeground: false, isAuthenticationRequired: true },
      },
    ])
  },
  nameChannel: async name => {
    if (Platform.OS !== 'android') return
    await setNotificationChannelAsync(CHANNEL, { name, importance: AndroidImportance.HIGH })
  },
  showInForeground: onShown => {
    setNotificationHandler({
      handleNotification: async notification => {
        onShown(readPayload(notification))
        return { shouldShowBanner: true, shouldShowList: true, shouldPlaySound: true, shouldSetBadge: false }
      },
    })
    return () => setNotificationHandler(null)
  },
  onOpened: listener => {
    const handle = (response: NotificationResponse) => {
      clearLastNotificationResponse()
      if (!isNew(response)) return
      const { notification, actionIdentifier, userText } = response
      listener({
        payload: readPayload(notification),
        action: actionIdentifier === DEFAULT_ACTION_IDENTIFIER ? undefined : actionIdentifier,
        text: userText,
      })
    }

    const subscription = addNotificationResponseReceivedListener(handle)
    const launching = getLastNotificationResponse()
    if (launching) handle(launching)
    return () => subscription.remove()
  },
}
