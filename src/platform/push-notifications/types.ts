/** What the server sent along for the app. */
export type PushPayload = Record<string, string | undefined>

export type OpenedNotification = {
  payload: PushPayload
  /** The button that the member pressed; a plain tap has none. */
  action?: string
  /** What the member typed there. */
  text?: string
}

/** A button below the notifications of one category, to answer them without opening the app. */
export type ReplyAction = {
  category: string
  action: string
  title: string
  placeholder: string
}

type Unsubscribe = () => void

export type PushNotifications = {
  /** Asks the push service for this device's token, which then reaches `onToken`. */
  register: () => Promise<void>
  /** The push service stops delivering to this device; its token becomes useless to every server. */
  unregister: () => Promise<void>
  /** Takes the notifications that the system still shows out of sight. */
  clearShown: () => Promise<void>
  /** Also hears the tokens by which the push service replaces the first one. */
  onToken: (listener: (token: string) => void) => Unsubscribe
  declareReplyAction: (action: ReplyAction) => Promise<void>
  /** What Android's settings call the app's notifications. */
  nameChannel: (name: string) => Promise<void>
  /** Notifications that arrive while the app is in front are shown as well, with a sound. */
  showInForeground: (onShown: (payload: PushPayload) => void) => Unsubscribe
  /** Hears each notification that the member opens, the one that started the app included. */
  onOpened: (listener: (opened: OpenedNotification) => void) => Unsubscribe
  /**
   * Android also loads the app without its screens: for each notification that comes, and when the member answers one.
   * Such an answer reaches either this task or `onOpened`. It has to be set while the app loads.
   */
  setBackgroundTask: (task: (answered?: OpenedNotification) => Promise<void>) => void
}
