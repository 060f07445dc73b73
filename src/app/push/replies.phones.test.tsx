/** @jest-environment node */
import { configure, render, screen, waitFor } from '@testing-library/react-native'
import { DeviceEventEmitter, Platform } from 'react-native'

import type { LocalServer } from '../../../dev/server/localServer'
import { DEMO_MEMBER } from '../../../dev/server/world/people'
import { loadApp, startServerOfApp } from '../testing/loadApp'

// The first time, before its cache is filled, Jest reads each screen's libraries slowly.
const PATIENCE_MS = 300_000
// A single query may wait 60 seconds, a fifth of the test's 300, so one stuck step fails with its
// own message before the whole test runs out of time.
configure({ asyncUtilTimeout: PATIENCE_MS / 5 })

// The app's start is tested with all its screens; here the others would only take time.
jest.mock('@/components/screens/preloadScreens', () => ({ preloadScreens: async () => undefined }))

const isAndroid = Platform.OS === 'android'
const { ExpoNotificationsEmitter, ExpoTaskManager } = globalThis.expo.modules

let server: LocalServer

beforeAll(async () => {
  server = await startServerOfApp()
})
afterAll(async () => {
  // Imported only here because the app's modules read the build's values as they load, and
  // `startServerOfApp` has to set those first. Clearing the cache also drops its timers, which
  // could keep Jest waiting.
  const { queryClient } = await import('@/api/queries/queryClient')
  queryClient.clear()
  await server.close()
})

/** The member's login as an earlier run of the app has left it: about to end. */
const leaveLogin = async () => {
  const [{ openEnvironment }, { signInUser }, { setAuthData }] = await Promise.all([
    import('@/api/environments/openEnvironment'),
    import('@/api/auth/authOperations'),
    import('@/api/auth/authStorage'),
  ])
  const { email, password } = DEMO_MEMBER
  // Only the login issued between the two `tokensLive` calls gets the short life of 10; a renewal
  // later gets 3600. Setting it back before the sign-in would leave nothing to renew.
  server.tokensLive(10)
  await setAuthData(await signInUser(openEnvironment().api.basicAuthApi)({ email, password }))
  server.tokensLive(3600)
}

let lastResponse: object | null = null
let finishTask: () => void
Object.assign(ExpoNotificationsEmitter ?? {}, {
  getLastNotificationResponse: () => lastResponse,
  clearLastNotificationResponse: () => {
    lastResponse = null
  },
})
Object.assign(ExpoTaskManager ?? {}, { notifyTaskFinishedAsync: async () => finishTask() })

/**
 * Keeps the response and emits it as well: an app that starts later can ask for it, and one that
 * already listens hears it at once.
 */
const openMessage = (action: { actionIdentifier: string; userText?: string }) => {
  const content = { data: { category: 'INBOX_NEW_MESSAGE', hostId: '1' } }
  const notification = { date: 1, request: { identifier: 'message', trigger: null, content } }
  const response = { ...action, notification }
  lastResponse = response
  DeviceEventEmitter.emit('onDidReceiveNotificationResponse', response)
  return response
}

/** Hands the answer over by all ways that the phone has while the app isn't in front. */
const answerNotification = async (userText: string) => {
  const response = openMessage({ actionIdentifier: 'INBOX_NEW_MESSAGE_REPLY', userText })
  if (!isAndroid) return

  // Android also hands the answer to a background task. The resolver is set before the event goes
  // out, so even a task that ends at once finds it, and the promise settles when the app reports
  // the task as finished.
  await new Promise<void>(resolve => {
    finishTask = resolve
    const executionInfo = { eventId: userText, taskName: 'notifications' }
    DeviceEventEmitter.emit('TaskManager.executeTask', { data: response, error: null, executionInfo })
  })
}

/**
 * Reads the server's own record of requests, so a reply sent twice shows up as two entries.
 */
const sentReplies = () =>
  server.requests
    .filter(({ method, path }) => method === 'POST' && path.endsWith('/member-messages'))
    .map(({ body }) => body)

it(
  'a reply given while the app is closed is sent once',
  async () => {
    await leaveLogin()
    const app = await loadApp()

    await answerNotification('See you')
    // An iPhone starts the whole app for it.
    if (isAndroid) expect(sentReplies()).toEqual([{ message: 'See you' }])

    render(app)
    await screen.findByText('Inbox')
    await waitFor(() => expect(sentReplies()).toHaveLength(1))
    await answerNotification('I bring a mat')
    await answerNotification('And a friend')
    await waitFor(() => expect(sentReplies()).toContainEqual({ message: 'And a friend' }))
    // The full list also catches a second copy that arrived after the wait for one reply had
    // passed, and replies in the wrong order.
    expect(sentReplies()).toEqual([
      { message: 'See you' },
      { message: 'I bring a mat' },
      { message: 'And a friend' },
    ])
    expect(server.violations).toEqual([])
  },
  PATIENCE_MS,
)

/** How the phone is told to show each open screen. */
const getPresentations = () =>
  screen.UNSAFE_root.findAll(
    ({ type, props }) => typeof type === 'string' && 'stackPresentation' in props,
  ).map(({ props }): unknown => props.stackPresentation)

// Builds on the test before: the login is still there, so the app opens on its tabs without a
// sign-in.
it(
  'a message opened above a modal page comes as one too on an iPhone, which would hide it behind that page',
  async () => {
    render(await loadApp())
    await screen.findByText('Inbox')
    const { navigationRef } = await import('@/navigation/navigationRef')
    navigationRef.navigate('host', { hostId: 1, screen: 'host-root' })
    await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('host-root'))
    // Waits for each page before going on, so that the modal one is really open when the message
    // arrives. Otherwise the chat could open above an ordinary page and prove nothing.
    navigationRef.navigate('host-member-key')
    await waitFor(() => expect(getPresentations()).toContain('modal'))

    openMessage({ actionIdentifier: 'expo.modules.notifications.actions.DEFAULT' })
    await screen.findByPlaceholderText('Your message')
    // The screen opened last stands last in the tree, so this is the chat's own presentation.
    expect(getPresentations().at(-1)).toBe(isAndroid ? 'push' : 'modal')
  },
  PATIENCE_MS,
)
