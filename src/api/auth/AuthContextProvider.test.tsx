/** @jest-environment node */
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { Text } from 'react-native'

import { paymentsInDoubt } from '@/api/clients/paymentsInDoubt'
import { createQueryClient } from '@/api/queries/queryClient'
import { connectTo, ServerConnection } from '@/api/testing/ServerConnection'
import { pushNotifications } from '@/platform/push-notifications/pushNotifications'
import { secureStore } from '@/platform/secure-store/secureStore'
import { storage } from '@/storage/storage'
import { StorageKey } from '@/storage/storageKeys'

import { startServer } from '../../../dev/server/createServer'
import type { LocalServer } from '../../../dev/server/localServer'
import { DEMO_MEMBER } from '../../../dev/server/world/people'
import { Auth } from './Auth'
import { useAuthWithNullableUser } from './AuthContext'
import { AuthContextProvider } from './AuthContextProvider'
import { signInUser } from './authOperations'
import type { AuthPayload } from './authPayload'
import { logoutLocally } from './logoutLocally'
import { holdMember } from './memberHold'
import { useLogout } from './useLogout'

/**
 * Has to name the same service and account as the entry in `authStorage`, or the tests would look
 * at a different secret.
 */
const AUTH_ENTRY = { service: 'plavern-auth-data', account: 'authData' }

let server: LocalServer
let api: ReturnType<typeof connectTo>
/**
 * Replaced before each test, so `App` must read the variable when it renders.
 */
let queryClient = createQueryClient()

function App({ children }: PropsWithChildren) {
  return (
    <ServerConnection api={api} queryClient={queryClient}>
      <AuthContextProvider>{children}</AuthContextProvider>
    </ServerConnection>
  )
}

function LogoutButton() {
  return <Text onPress={useLogout()}>Log out</Text>
}

function Screen() {
  const { user } = useAuthWithNullableUser()
  return user ? <LogoutButton /> : <Text>Welcome</Text>
}

/**
 * Signs in through the client alone, so `Auth` doesn't hear of it. The user is taken off because
 * stored tokens are compared with this object as a whole.
 */
const getTokens = async () => {
  const { email, password } = DEMO_MEMBER
  const { user: _user, ...tokens } = await signInUser(api.basicAuthApi)({ email, password })
  return tokens
}

/**
 * An absent entry is parsed as `null`, so `toBeNull` in the tests means that nothing is stored.
 */
const readStoredTokens = async () => JSON.parse((await secureStore.read(AUTH_ENTRY)) ?? 'null')

/**
 * The provider renders nothing until the tokens have been read, so `result.current` is null at
 * first; hence the optional access.
 */
const openApp = async () => {
  const { result } = renderHook(useAuthWithNullableUser, { wrapper: App })
  await waitFor(() => expect(result.current?.isInitialized).toBe(true))
  return result
}

beforeAll(async () => {
  server = await startServer()
  api = connectTo(server.url)
})
afterAll(() => server.close())

// `Auth` is a singleton that outlives a test. Dropping it also clears the listeners of the former
// instance, and the new one needs its client before any renewal, because `refreshToken` throws
// without it.
beforeEach(async () => {
  server.reset()
  queryClient = createQueryClient()
  Auth.rejectInstance()
  Auth.getInstance().setApi(api)
  await secureStore.remove(AUTH_ENTRY)
  await storage.remove(StorageKey.AUTH_DATA)
})
afterEach(() => queryClient.clear())

it('keeps a member signed in whose tokens an earlier version left in the key-value store', async () => {
  const tokens = await getTokens()
  await storage.write(StorageKey.AUTH_DATA, tokens)

  const auth = await openApp()

  // Both flags come from the start: the tokens found are set, then the flow is marked complete.
  expect(auth.current).toMatchObject({ isAuthenticated: true, isAuthFlowComplete: true })
  await waitFor(() => expect(auth.current.user?.email).toBe(DEMO_MEMBER.email))
  expect(await readStoredTokens()).toEqual(tokens)
  // The move is finished only when the old copy is gone.
  expect(await storage.read(StorageKey.AUTH_DATA)).toBeUndefined()
})

it('keeps a member signed in who opens the app while it renews their login in the background', async () => {
  // Ten seconds lie within the 30-second margin that `Auth` keeps, so these tokens count as
  // expired at once. The renewed ones get an hour and need no further renewal.
  server.tokensLive(10)
  const tokens = await getTokens()
  server.tokensLive(3600)
  // The delay keeps the renewal open while the app starts.
  server.answerNext('POST auth/token', { delay: 300 })
  // Nobody listens yet, so these tokens are held in memory but not stored.
  Auth.getInstance().setAuth(tokens)
  void Auth.getInstance().getAccessToken()
  // A sign-in sends `grant_type: 'password'` and doesn't contain this text, so only renewals are
  // counted.
  const renewals = () => server.requests.filter(({ body }) => JSON.stringify(body)?.includes('refresh_token'))
  await waitFor(() => expect(renewals()).toHaveLength(1))

  // The start finds the old tokens in memory and sets them again. Being equal to the held ones,
  // they don't abandon the running renewal.
  const auth = await openApp()

  await waitFor(() => expect(auth.current.user?.email).toBe(DEMO_MEMBER.email))
  await waitFor(async () => expect(await readStoredTokens()).toEqual(Auth.getInstance().heldTokens))
  // Another one would be refused: the first has spent the login.
  expect(renewals()).toHaveLength(1)
})

it.each([
  ['{}', undefined],
  ['no JSON', undefined],
  ['{}', {}],
])(
  'starts signed out when the stored tokens read %s, those of an earlier version %s',
  async (secret, legacy) => {
    await secureStore.write(AUTH_ENTRY, secret)
    // `{}` is truthy and gets written, so the third case covers an old entry that exists but holds
    // no tokens.
    if (legacy) await storage.write(StorageKey.AUTH_DATA, legacy as AuthPayload)
    const auth = await openApp()
    expect(auth.current).toMatchObject({
      isAuthenticated: false,
      isAuthFlowComplete: undefined,
      user: undefined,
    })
    // Finding no usable tokens ends in `resetAuth`, whose event also clears the unreadable secret.
    expect(await secureStore.read(AUTH_ENTRY)).toBeUndefined()
  },
)

it('stops the notifications of a member whose session ended by itself', async () => {
  const unregister = jest.spyOn(pushNotifications, 'unregister')
  const clearShown = jest.spyOn(pushNotifications, 'clearShown')
  // A push token without login tokens is what such a session leaves behind.
  await storage.write(StorageKey.DEVICE_TOKEN, 'push-token')

  await openApp()

  await waitFor(() => expect(unregister).toHaveBeenCalledTimes(1))
  expect(clearShown).toHaveBeenCalled()
})

it('leaves nothing of the member behind when a sign-out follows a renewal at once', async () => {
  await secureStore.write(AUTH_ENTRY, JSON.stringify(await getTokens()))
  const auth = await openApp()
  await waitFor(() => expect(auth.current.user).toBeDefined())
  await storage.write(StorageKey.DEVICE_TOKEN, 'push-token')

  const renewedTokens = await getTokens()
  // Both events fire before any store access can finish. `followAuth` chains the write and the
  // removal; run side by side, the write could end last and leave the tokens on the device.
  act(() => {
    Auth.getInstance().setAuth(renewedTokens)
    Auth.getInstance().resetAuth()
  })

  await waitFor(() => expect(auth.current.isAuthenticated).toBe(false))
  expect(auth.current).toMatchObject({ user: undefined, isAuthFlowComplete: undefined })
  expect(await readStoredTokens()).toBeNull()
  expect(await storage.read(StorageKey.DEVICE_TOKEN)).toBeUndefined()
  // The key is spelled out here and must equal `[QUERY_USER]`, otherwise this would hold for any
  // cache.
  expect(queryClient.getQueryData(['user'])).toBeUndefined()
})

it('keeps nothing that a payment sent again after the login had ended', async () => {
  // Starts the listener that reacts to the sign-out below.
  await openApp()
  const place = { memberId: 101, hostId: 1, kind: 'purchase' } as const
  // Taken before the sign-out, the hold puts off the clearing of cached data until `letGo` runs.
  const letGo = holdMember()
  act(() => Auth.getInstance().resetAuth())
  // The store is wiped at once.
  await new Promise(resolve => setImmediate(resolve))
  const call = { key: 'k1', path: 'pay', body: { address: 'Main Street 1' } }
  // Kept after the stored data was wiped but before the hold ends, so only the delayed clearing
  // can remove the request.
  paymentsInDoubt.keep({ ...place, name: 'Yoga', sentAt: Date.now(), call })

  act(letGo)
  await waitFor(() => expect(paymentsInDoubt.find(place)?.call).toBeUndefined())
  // The entry itself survives without its request. This also rules out that the check above passed
  // because the entry was missing.
  expect(paymentsInDoubt.find(place)?.name).toBe('Yoga')
})

it.each([
  ['accepts', {}],
  ['refuses', { status: 500, body: { error: 'Busy' } }],
])('signs out when the server %s the removal of the push token', async (_, answer) => {
  await secureStore.write(AUTH_ENTRY, JSON.stringify(await getTokens()))
  await storage.write(StorageKey.DEVICE_TOKEN, 'push-token')
  server.answerNext('DELETE devices/push-token', answer)

  render(<Screen />, { wrapper: App })
  fireEvent.press(await screen.findByText('Log out'))

  expect(await screen.findByText('Welcome')).toBeVisible()
  // Exactly one: a refused removal isn't sent again.
  expect(server.requests.filter(({ method }) => method === 'DELETE')).toHaveLength(1)
  expect(await readStoredTokens()).toBeNull()
})

it('offers a way on when the member’s record can’t be loaded', async () => {
  await secureStore.write(AUTH_ENTRY, JSON.stringify(await getTokens()))
  // Applies to one request, so the retry below gets the real record.
  server.answerNext('GET user', { status: 500 })

  const auth = await openApp()
  await waitFor(() => expect(auth.current.isUserLoadFailed).toBe(true))
  expect(auth.current).toMatchObject({ isUserLoading: false, user: undefined })

  act(() => auth.current.retryUser())
  await waitFor(() => expect(auth.current.user).toBeDefined())
  // A loaded user alone makes this false, as the flag requires that there is none.
  expect(auth.current.isUserLoadFailed).toBe(false)

  act(logoutLocally)
  await waitFor(() => expect(auth.current.isAuthenticated).toBe(false))
})
