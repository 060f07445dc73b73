/*
 * Wraps Expo's notifications: device tokens, the channel, the reply action and the opening of
 * notifications. An opened one can come from the event listener, from the response stored at
 * launch or from Android's background task. These paths share `lastHandled`, by which a repeated
 * response is dropped, and `isListening`, which makes the task stand back while `onOpened` is
 * subscribed. Payloads are flattened to text before they reach a listener.
 */
import {
  addNotificationResponseReceivedListener,
  addPushTokenListener,
  AndroidImportance,
  clearLastNotificationResponse,
  DEFAULT_ACTION_IDENTIFIER,
  dismissAllNotificationsAsync,
  dismissNotificationAsync,
  getDevicePushTokenAsync,
  getLastNotificationResponse,
  type Notification,
  type NotificationResponse,
  type NotificationTaskPayload,
  registerTaskAsync,
  setNotificationCategoryAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
  unregisterForNotificationsAsync,
} from 'expo-notifications'
import { defineTask } from 'expo-task-manager'
import { Platform } from 'react-native'

import type { OpenedNotification, PushNotifications, PushPayload } from './types'

const readPayload = ({ request: { trigger, content } }: Notification): PushPayload => {
  // On an iPhone the library takes `data` from a field that only its own push service fills.
  const isRawPush = trigger !== null && 'payload' in trigger && trigger.payload !== undefined
  // Numbers become text and other kinds of value are dropped: `{ id: 7, tags: [] }` gives `{ id:
  // '7' }`. Missing data gives an empty payload.
  const fields = Object.entries((isRawPush ? trigger.payload : content.data) ?? {})
  return Object.fromEntries(
    fields.flatMap(([name, value]) =>
      typeof value === 'string' || typeof value === 'number' ? [[name, String(value)]] : [],
    ),
  )
}

/** The library's own, for all that names no other; the app's configuration has the system use it too. */
const CHANNEL = 'expo_notifications_fallback_notification_channel'

const BACKGROUND_TASK = 'notifications'

/** One response comes by several ways: as the last one opened, as an event and to the background task. */
let lastHandled: string | undefined
let isListening = false

const isNew = ({ notification, actionIdentifier, userText }: NotificationResponse) => {
  // The action and the typed text belong to the key, so two different answers to one notification
  // both count as new.
  const opening = [notification.request.identifier, notification.date, actionIdentifier, userText].join()
  const isSame = opening === lastHandled
  // Asking also records: a second call with the same response returns false, so each path may ask
  // only once per response.
  lastHandled = opening
  return !isSame
}

const toOpenedNotification = ({
  notification,
  actionIdentifier,
  userText,
}: NotificationResponse): OpenedNotification => ({
  payload: readPayload(notification),
  action: actionIdentifier === DEFAULT_ACTION_IDENTIFIER ? undefined : actionIdentifier,
  text: userText,
})

/** Until then Android shows an answer as on its way. */
const removeAnswered = async ({ notification, userText }: NotificationResponse) => {
  if (userText !== undefined) await dismissNotificationAsync(notification.request.identifier)
}

export const pushNotifications: PushNotifications = {
  register: async () => {
    // The result is dropped because the token is delivered through the listeners of `onToken`.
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
    // An iPhone starts the whole app for an answer.
    if (Platform.OS === 'android') await registerTaskAsync(BACKGROUND_TASK)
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
      // Cleared even for a repeat, so that a later `onOpened` doesn't find this response again as
      // the launching one.
      clearLastNotificationResponse()
      if (!isNew(response)) return
      listener(toOpenedNotification(response))
      void removeAnswered(response)
    }

    const subscription = addNotificationResponseReceivedListener(handle)
    // The stored response is handled after subscribing; should the event deliver it too, `isNew`
    // drops the second.
    const launching = getLastNotificationResponse()
    if (launching) handle(launching)
    isListening = true
    return () => {
      isListening = false
      subscription.remove()
    }
  },
  setBackgroundTask: task => {
    if (Platform.OS !== 'android') return
    defineTask<NotificationTaskPayload>(BACKGROUND_TASK, async ({ data }) => {
      // While `onOpened` is subscribed the task does nothing, neither for answers nor for
      // arrivals.
      if (isListening) return
      // Without an `actionIdentifier` the data tells of an arrival, not of a response, so the task
      // runs with no argument.
      if (!('actionIdentifier' in data)) return task()
      clearLastNotificationResponse()
      if (!isNew(data)) return
      // Awaited before the removal: if the task fails, the notification stays.
      await task(toOpenedNotification(data))
      await removeAnswered(data)
    })
  },
}
