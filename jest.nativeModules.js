// Stands for what a phone's native side answers when a test starts the app with its phone halves.
const nativeModules = require('react-native/Libraries/BatchedBridge/NativeModules').default

/** Every call that isn't given here is answered with nothing. */
const answering = (given = {}) =>
  new Proxy(given, {
    get: (known, name) => (name in known || typeof name !== 'string' ? known[name] : async () => null),
  })

const secrets = new Map()

Object.assign(nativeModules, {
  // Its service is never reached.
  CodePush: answering({ getConfiguration: () => new Promise(() => undefined) }),
  ReactNativeBlobUtil: answering({ getConstants: () => ({}) }),
  RNCDatePicker: answering(),
  RNCMaterialDatePicker: answering(),
  RNCMaterialTimePicker: answering(),
  RNCTimePicker: answering(),
  RNKeychainManager: {
    setGenericPasswordForOptions: async ({ service }, username, password) => {
      secrets.set(service, { service, username, password })
      return { service }
    },
    getGenericPasswordForOptions: async ({ service }) => secrets.get(service) ?? false,
    resetGenericPasswordForOptions: async ({ service }) => secrets.delete(service),
  },
  RNMapsAirModule: answering(),
  StripeSdk: answering({ getConstants: () => ({ API_VERSIONS: {} }) }),
})

const mockRefusal = async () => ({ granted: false, canAskAgain: false })

Object.assign(globalThis.expo.modules, {
  CalendarNext: {
    ExpoCalendar: class {},
    ExpoCalendarAttendee: class {},
    ExpoCalendarEvent: class {},
    ExpoCalendarReminder: class {},
  },
  ExpoIntentLauncher: {},
  ExpoNetwork: { getNetworkStateAsync: async () => ({ isConnected: true }) },
  ExpoNotificationChannelGroupManager: {},
  ExpoNotificationChannelManager: { setNotificationChannelAsync: async () => null },
  ExpoNotificationPermissionsModule: { getPermissionsAsync: mockRefusal },
  ExpoNotificationsEmitter: { getLastNotificationResponse: () => null, removeListeners: () => undefined },
  ExpoNotificationsHandlerModule: { removeListeners: () => undefined },
  ExpoPushTokenManager: {},
  ExpoTaskManager: { EVENT_NAME: 'TaskManager.executeTask', removeListeners: () => undefined },
  ExpoVideo: { VideoPlayer: class {}, VideoThumbnail: class {} },
})

// The stand-ins that these libraries bring for tests answer nothing at all.
jest.mock('expo-crypto', () => ({ randomUUID: jest.requireActual('node:crypto').randomUUID }))
jest.mock('expo-location', () => ({
  ...jest.requireActual('expo-location'),
  getForegroundPermissionsAsync: mockRefusal,
}))
jest.mock('expo/src/environment/ExpoGo', () => ({ isRunningInExpoGo: () => false }))

require('react-native').AppState.currentState = 'active'

// Of libraries that reach into React Native.
const { warn } = console
console.warn = (text, ...more) => String(text).startsWith('Deep imports') || warn(text, ...more)
