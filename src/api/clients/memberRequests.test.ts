/** @jest-environment node */
import { type AxiosAdapter, isCancel } from 'axios'

import { Auth, type AuthEvent } from '@/api/auth/Auth'
import { resetPassword, sendResetPasswordRequest, signInUser } from '@/api/auth/authOperations'
import { isGatewayError } from '@/api/core/errors'
import { unlockHostKisiLock } from '@/api/operations/locks'
import type { User } from '@/api/records/user'
import { connectTo } from '@/api/testing/ServerConnection'
import { browserReports } from '@/platform/error-reporting/browserReports'

import { startServer } from '../../../dev/server/createServer'
import type { LocalServer } from '../../../dev/server/localServer'
import { EMAIL_CODE } from '../../../dev/server/world/emailCodes'
import { HOST } from '../../../dev/server/world/hosts'
import { DEMO_MEMBER } from '../../../dev/server/world/people'
import type { ApiSet } from './createApiSet'
import { createKeyedCall } from './keyedCall'

const FREE_LOCK = 1
const PAID_LOCK = 2

let server: LocalServer
let api: ApiSet
/**
 * The listener in `beforeEach` pushes to whatever array this variable holds, so `signIn` can start
 * a new one without subscribing again.
 */
let events: AuthEvent[]

/**
 * Asks for the instance at each use and keeps none, because `beforeEach` rejects it between tests.
 */
const auth = () => Auth.getInstance()
/**
 * Compares only the end of "METHOD path": `/user` finds any method under any prefix, while `POST
 * /auth/token` needs the whole path.
 */
const sent = (call: string) =>
  server.requests.filter(({ method, path }) => `${method} ${path}`.endsWith(call))
/**
 * The body tells a renewal from other requests for tokens.
 */
const renewals = () =>
  sent('POST /auth/token').filter(({ body }) => JSON.stringify(body).includes('refresh_token'))
const getUser = () => api.authenticatedApi.get('user')

/** The server's stays as it is. */
const setClockAhead = (hours: number) => {
  // The real function is taken before the spy replaces it, else the mock would call itself without
  // end.
  const { now } = Date
  return jest.spyOn(Date, 'now').mockImplementation(() => now() + hours * 3_600_000)
}

/**
 * `tokensLive` is in seconds and applies to the tokens of this sign-in; those of later renewals
 * live an hour again. Events start from empty, so tests see only what happens after the sign-in.
 */
const signIn = async ({ tokensLive = 3600 } = {}) => {
  server.tokensLive(tokensLive)
  const { email, password } = DEMO_MEMBER
  const answer = await signInUser(api.basicAuthApi)({ email, password })
  auth().setAuth(answer)
  server.tokensLive(3600)
  events = []
  return answer.user
}

beforeAll(async () => {
  server = await startServer()
  api = connectTo(server.url)
})
afterAll(() => server.close())

beforeEach(() => {
  server.reset()
  browserReports.clear()
  events = []
  Auth.rejectInstance()
  auth().setApi(api)
  auth().addListener(event => events.push(event))
})

afterEach(() => {
  // Comes before the check, so that a clock set ahead is put back even when the check fails.
  jest.restoreAllMocks()
  expect(server.violations).toEqual([])
})

it('renews an expired token once, however many requests wait for it', async () => {
  // 29 seconds is less than the margin of 30 in `isTokenValid`, so the token counts as run out
  // from the start.
  await signIn({ tokensLive: 29 })
  const { accessToken } = auth().heldTokens ?? {}

  // The third request uses another client, so the renewal has to be shared between clients too.
  await Promise.all([getUser(), getUser(), api.authenticatedReadonlyApi.get('user')])

  expect(renewals()).toHaveLength(1)
  const tokensSent = sent('/user').map(({ headers }) => headers.authorization)
  // A set of one shows that all the requests carried the same token, the one now held.
  expect(new Set(tokensSent)).toEqual(new Set([`Bearer ${auth().heldTokens?.accessToken}`]))
  expect(tokensSent).not.toContain(`Bearer ${accessToken}`)
})

it('renews a refused token once, however late the refusals come', async () => {
  await signIn()
  server.answerNext('GET user', { status: 401 })
  // When this refusal arrives, the first has already brought a new token. The interceptor sees
  // that the request carried another one than is held now, and sends it again without a renewal.
  server.answerNext('GET user', { status: 401, delay: 300 })

  await Promise.all([getUser(), getUser()])

  expect(renewals()).toHaveLength(1)
})

it('uses a token with more than 30 seconds left as it is', async () => {
  // Two seconds above the margin, which leaves time for the request itself.
  await signIn({ tokensLive: 32 })
  await getUser()
  expect(renewals()).toHaveLength(0)
})

it('renews a new token no second time while the clock is ahead, and again once it is set back', async () => {
  await signIn()
  // By a clock two hours ahead, a token that lives one hour has run out the moment it arrives.
  // Judged by its end alone, it would be renewed before each request.
  const clock = setClockAhead(2)
  await getUser()
  await getUser()
  expect(renewals()).toHaveLength(1)

  clock.mockRestore()
  await auth().refreshToken()
  expect(renewals()).toHaveLength(2)
})

// Only a status of 400 together with `invalid_grant` signs the member out. The second and third
// rows change one of the two, and the last has no tokens to read.
it.each([
  ['the server refuses the grant', { status: 400, body: { error: 'invalid_grant' } }, false],
  ['the server fails', { status: 500, body: { error: 'invalid_grant' } }, true],
  ['the server refuses for another reason', { status: 400, body: { error: 'invalid_client' } }, true],
  ['a page comes in place of tokens', { status: 200, body: '<p>We are back soon</p>' }, true],
])('when %s during a renewal', async (_, answer, staysSignedIn) => {
  await signIn()
  server.answerNext('POST auth/token', answer)

  await auth().refreshToken()

  expect(Boolean(auth().heldTokens)).toBe(staysSignedIn)
  expect(events).toEqual(staysSignedIn ? [] : [{ type: 'AUTH_UPDATED', payload: {} }])
})

it('survives answers that get lost during the renewal', async () => {
  await signIn()
  // Four lost answers use up the first attempt and its three repeats, so the first
  // `refreshToken()` ends without tokens and the member stays signed in.
  server.loseAnswer('POST auth/token', 4)
  // Phones and browsers have one code for every lost connection.
  const useAppCode = api.basicAuthApi.interceptors.response.use(undefined, failure => {
    // Changes the code on the same error, so that it's still an axios error when the retry looks
    // at it.
    throw Object.assign(failure, { code: 'ERR_NETWORK' })
  })
  await auth().refreshToken()
  expect(events).toEqual([])
  setClockAhead(2)
  await auth().refreshToken()
  // The clients are made once for all tests, so the interceptor would go on changing failures in
  // the later ones.
  api.basicAuthApi.interceptors.response.eject(useAppCode)

  expect(events).toHaveLength(1)
  // The server gives new tokens for a refresh token only once.
  const keys = renewals().map(({ headers }) => headers['x-idempotence-key'])
  // Four sends of the first call and one of the second: the key outlives a call that got no
  // answer.
  expect(keys).toEqual(Array(5).fill(keys[0]))

  // What it gave hours ago has run out.
  await getUser()
  expect(renewals()).toHaveLength(6)
})

it('drops a renewal that is answered after the member signed out', async () => {
  await signIn()
  server.answerNext('POST auth/token', { delay: 300 })

  const renewal = auth().refreshToken()
  auth().resetAuth()
  await renewal
  // Longer than the 300 ms delay, so the late answer has come by the time of the checks.
  await new Promise(resolve => setTimeout(resolve, 500))

  expect(auth().heldTokens).toBeUndefined()
  // The one event is the sign-out; a second would mean that the late tokens were taken.
  expect(events).toHaveLength(1)
})

it('gives up a renewal that gets no answer within 30 seconds', async () => {
  await signIn()
  server.answerNext('POST auth/token', { delay: 2000 })
  // Ticks, immediates and microtasks stay real, because promises and the network need them to go
  // on.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] })

  const request = auth().refreshToken()
  // Nothing is awaited before this, so it reaches only timers that `refreshToken()` sets right
  // away. A limit set after a first `await` would run in real time.
  jest.advanceTimersByTime(30_000)
  jest.useRealTimers()
  await request

  expect(events).toEqual([])
  expect(auth().heldTokens).toBeDefined()
})

const visitPurchaseDetails = { priceInEventCredits: 1, boughtMembershipId: 706, openAreaVisitTypeId: 1 }
const unlock = (user: User, lockId: number) =>
  unlockHostKisiLock({
    hostId: HOST.IRONLINE,
    lockId,
    location: { latitude: 0, longitude: 0 },
    visitPurchaseDetails: lockId === PAID_LOCK ? visitPurchaseDetails : undefined,
    isRetry: false,
  })({ api: api.authenticatedApi, user })

it.each([
  ['free', FREE_LOCK],
  ['paid', PAID_LOCK],
])('gives up a %s door after ten seconds, and never opens it later', async (_, lockId) => {
  // The token needs a renewal first, so the ten seconds run out before there is an unlock request
  // to cancel.
  const user = await signIn({ tokensLive: 29 })
  server.answerNext('POST auth/token', { delay: 300 })
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] })

  const press = unlock(user, lockId)
  jest.advanceTimersByTime(10_000)
  jest.useRealTimers()
  await expect(press).rejects.toThrow()
  expect(renewals()).toHaveLength(0)

  // Waits until a renewal is through: an unlock still hanging on it would have gone out before the
  // check below.
  await getUser()
  expect(renewals()).toHaveLength(1)
  expect(sent('/unlock')).toEqual([])
})

it('gives up a paid door ten seconds after the press, also when it has to ask twice', async () => {
  const user = await signIn()
  // Polls with `setImmediate`, which stays real, so that the server in this same process gets its
  // turn between two looks.
  const isSent = async (times: number) => {
    while (sent('/unlock').length < times) await new Promise(resolve => setImmediate(resolve))
  }
  server.loseAnswer('POST locks/*/unlock')
  await expect(unlock(user, PAID_LOCK)).rejects.toThrow()
  // Each answer takes 9 of the 10 seconds. The press sends twice, and 9000 + 1000 ms end it while
  // the second answer is still under way; a limit for each request would have let it go on.
  server.answerNext('POST locks/*/unlock', { delay: 9000, times: 2 })
  jest.useFakeTimers({ advanceTimers: true, doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] })

  const press = unlock(user, PAID_LOCK)
  await isSent(2)
  jest.advanceTimersByTime(9000)
  await isSent(3)
  jest.advanceTimersByTime(1000)
  jest.useRealTimers()

  await expect(press).rejects.toThrow()
})

// The interceptor sends again through `api.request`, so the request interceptors run a second time
// on the same body.
it('sends a refused POST once more, with the new token and a new idempotence key', async () => {
  const { memberId } = await signIn()
  server.answerNext('POST hosts/assign', { status: 401 })

  await api.authenticatedApi.post(`members/${memberId}/hosts/assign`, { hostIds: [1] })

  const [first, second, ...more] = sent('hosts/assign')
  expect(more).toEqual([])
  expect(second?.body).toEqual(first?.body)
  expect(second?.headers.authorization).toBe(`Bearer ${auth().heldTokens?.accessToken}`)
  expect(second?.headers.authorization).not.toBe(first?.headers.authorization)
  expect(second?.headers['x-idempotence-key']).not.toBe(first?.headers['x-idempotence-key'])
})

it('hands on a second refusal instead of asking for ever', async () => {
  await signIn()
  // More refusals than needed: each `getUser()` uses two, as `isRetry` stops the interceptor after
  // one re-send.
  server.answerNext('GET user', { status: 401, times: 5 })
  await expect(getUser()).rejects.toMatchObject({ response: { status: 401 } })
  expect(sent('/user')).toHaveLength(2)

  // This request carries the token that is held, so the interceptor calls `refreshToken()` again.
  // The count stays at 1, as a token just renewed isn't renewed once more.
  await expect(getUser()).rejects.toMatchObject({ response: { status: 401 } })
  expect(renewals()).toHaveLength(1)
})

it('gives up what gets no answer after 30 seconds, a payment after 75', async () => {
  const patience: unknown[] = []
  const { bareApi } = api
  // Takes the place of the network. It runs after the request interceptors, so it sees the timeout
  // that really applies.
  const adapter: AxiosAdapter = async config => {
    patience.push([config.method, config.timeout])
    return { data: undefined, status: 200, statusText: 'OK', headers: {}, config }
  }
  await bareApi.get('health-check', { adapter })
  await bareApi.post('sign-up', {}, { adapter })
  await createKeyedCall(keyedApi => keyedApi.post('pay', {}, { adapter }), { isPayment: true })(bareApi)

  expect(patience).toEqual([
    ['get', 30_000],
    ['post', 30_000],
    ['post', 75_000],
  ])
})

it('takes a page in place of data for the gateway that sent it', async () => {
  await signIn()
  server.answerNext('GET user', { status: 200, body: '<!doctype html><p>We are back soon</p>' })
  // `refusePage` turns the status of 200 into a 502. Had the call succeeded, its response would
  // land here and fail the check.
  expect(isGatewayError(await getUser().catch((error: unknown) => error))).toBe(true)
})

it('takes a page for a yes where a password is reset', async () => {
  const { email, password } = DEMO_MEMBER
  const page = { status: 200, body: '<!doctype html><p>Done</p>' }
  server.replaceAnswer('POST api/resetpassword', page)
  server.replaceAnswer('POST portal/UserUpdatePassword', page)

  // A page that `refusePage` turned down would reject here, before any status is compared.
  const answers = [
    await sendResetPasswordRequest(api.bareApi)({ email }),
    await resetPassword(api.bareApi)({ newPassword: password, userEmail: email, code: EMAIL_CODE }),
  ]
  expect(answers.map(({ status }) => status)).toEqual([200, 200])
})

it('keeps member requests on the device while nobody is signed in', async () => {
  const failure = await getUser().catch((error: unknown) => error)
  expect(isCancel(failure)).toBe(true)
  expect(server.requests).toEqual([])
  // A throw in a request interceptor still passes through the response interceptors, which is how
  // the cancelled call leaves its breadcrumb.
  expect(browserReports.breadcrumbs).toMatchObject([{ category: 'api', message: 'Missing access token.' }])
})

it('tells its own server which app asks, and outside services nothing', async () => {
  await api.bareApi.get('health-check')
  expect(server.requests[0]?.headers).toMatchObject({ 'x-app': 'plavern--0', 'x-origin': 'plavern' })
  expect(server.requests[0]?.headers).not.toHaveProperty('x-idempotence-key')

  // An absolute address outside the client's base URL, so `isPlatformRequest` is false for it.
  await api.bareApi.get(`${server.outsideUrl}/lookup`, { params: { bundleId: 'app' } })
  const platformHeaders = Object.keys(server.requests[1]?.headers ?? {}).filter(name => name.startsWith('x-'))
  expect(platformHeaders).toEqual([])
})

// Each row holds what must not be noted, the call, its query and the address expected in the
// breadcrumb. The push token of 64 characters is cut to "…".
it.each([
  [
    'its query',
    'GET auth/password-strength-requirements/reset-password',
    '?email=jane@example.com&code=123',
    'GET mobile/v3/auth/password-strength-requirements/reset-password',
  ],
  [
    'a push token',
    `DELETE members/101/devices/${'a1'.repeat(32)}`,
    '',
    'DELETE mobile/v3/members/101/devices/…',
  ],
])('notes a refused request without %s', async (_, call, query, noted) => {
  server.answerNext(call, { status: 404, body: { error: 'Gone', requestId: 'r1' } })
  const [method, path] = call.split(' ')
  await api.bareApi.request({ method, url: `mobile/v3/${path}${query}` }).catch(() => undefined)
  expect(browserReports.breadcrumbs).toEqual([
    {
      category: 'api',
      level: 'warning',
      message: `API error: ${noted}`,
      data: { status: 404, requestId: 'r1', message: 'Gone' },
    },
  ])
})
