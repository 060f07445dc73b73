/** @jest-environment node */
import axios from 'axios'
import { randomUUID } from 'node:crypto'

import { DEFAULT_CLIENT, startServer } from './createServer'
import type { LocalServer } from './localServer'
import { SERVICE } from './world/appointments/boards'
import { HOST } from './world/hosts'
import { ACCOUNT, DEMO_MEMBER } from './world/people'

const DEVICE = { 'x-app': 'plavern-1.0.0-1', 'x-origin': 'plavern' }

let server: LocalServer
let bearer: string

/**
 * Without this, axios would reject on a 4xx or 5xx. Now a rejected promise means the connection
 * broke, which the tests of lost calls rely on.
 */
const http = axios.create({ validateStatus: () => true })
/**
 * Headers given by a test come last and win, so a row can blank x-origin or send a bad token.
 */
const call = (method: string, path: string, headers: Record<string, string> = {}, data?: unknown) =>
  http.request({
    method,
    url: server.url + path,
    headers: { ...DEVICE, authorization: bearer, ...headers },
    data,
  })
const key = () => ({ 'x-idempotence-key': randomUUID() })
/**
 * This bypasses call because it sends the client's Basic credentials, not a bearer token.
 * URLSearchParams makes axios send the body as a form.
 */
const signIn = (password: string) =>
  http.post(
    `${server.url}/auth/token`,
    new URLSearchParams({ grant_type: 'password', username: DEMO_MEMBER.email, password }),
    {
      headers: { ...DEVICE, ...key() },
      auth: { username: DEFAULT_CLIENT.id, password: DEFAULT_CLIENT.secret },
    },
  )

const USER = '/mobile/v3/user'
const MEMBER = `/mobile/v3/members/${ACCOUNT.ROBIN}`
const ASSIGN = `${MEMBER}/hosts/assign`

beforeAll(async () => {
  server = await startServer()
  const { data } = await signIn(DEMO_MEMBER.password)
  bearer = `Bearer ${data.accessToken}`
})
afterAll(() => server.close())
beforeEach(() => server.reset())

// Rows hold functions because Jest builds the table before beforeAll has set server and bearer.
// The last column is a piece of the one violation the call must leave behind.
it.each([
  ['a method that the path does not know', () => call('DELETE', ASSIGN), 405, 'the method is POST'],
  ['a path that nobody answers', () => call('GET', '/mobile/v3/nowhere'), 404, 'no such path'],
  ['a call without the headers of the app', () => call('GET', USER, { 'x-origin': '' }), 400, 'x-origin'],
  ['a POST without its key', () => call('POST', ASSIGN, {}, { hostIds: [1] }), 400, 'x-idempotence-key'],
  ['a number sent as text', () => call('POST', ASSIGN, key(), { hostIds: ['1'] }), 400, 'body.hostIds[0]'],
  ['a field too many', () => call('POST', ASSIGN, key(), { hostIds: [1], id: 1 }), 400, 'body.id'],
  [
    'a price that is not its own',
    () => call('POST', `${MEMBER}/videos/102/pay`, key(), { customerFields: {}, priceInCurrency: 3 }),
    400,
    'the price is 4, got 3',
  ],
  ['an unknown parameter', () => call('GET', `${USER}?page=1`), 400, 'query.page'],
])('reports %s', async (_, send, status, violation) => {
  expect((await send()).status).toBe(status)
  expect(server.violations).toEqual([expect.stringContaining(violation)])
})

it.each([
  ['without a valid token', () => call('GET', USER, { authorization: 'Bearer nonsense' }), 401],
  ['for another member', () => call('GET', `/mobile/v3/members/${ACCOUNT.NOA}/children`), 403],
  ['with a wrong password', () => signIn('guess'), 400],
  [
    'during maintenance',
    () => {
      // The flag sits on the current world, which the next reset replaces, so it does not leak
      // into other tests.
      server.world.isInMaintenance = true
      return call('GET', USER)
    },
    503,
  ],
])('refuses a call %s, which is no fault of the app', async (_, send, status) => {
  expect((await send()).status).toBe(status)
  expect(server.violations).toEqual([])
})

// The first id of a row must yield some packs and the second an empty payload. Each id completes
// the open parameter at the end of its path.
it.each([
  ['class', `hosts/${HOST.HARBOUR_YOGA}/memberships?page=0&sessionId=`, [19001, 19003]],
  [
    'appointment',
    `hosts/${HOST.IRONLINE}/memberships/appointment-featured?page=0&appointmentServiceId=`,
    [SERVICE.COACHING, SERVICE.MOVEMENT_CHECK],
  ],
])('offers no packs for the %s that takes none', async (_, path, ids) => {
  const answers = await Promise.all(ids.map(id => call('GET', `${MEMBER}/${path}${id}`)))
  expect(answers.map(({ data }) => data.payload.length > 0)).toEqual([true, false])
})

it('follows the script of a test, each step once', async () => {
  // The first GET user uses up the 500, so the second reaches the real route. The drop waits for
  // its own path and is untouched by both.
  server.answerNext('GET user', { status: 500, body: { error: 'Out of order' } })
  server.dropNext('GET members/*/children')

  expect((await call('GET', USER)).data).toEqual({ error: 'Out of order' })
  expect((await call('GET', USER)).status).toBe(200)
  await expect(call('GET', `/mobile/v3/members/${ACCOUNT.ROBIN}/children`)).rejects.toThrow()
  // The dropped call counts too, since a request is recorded before its scripted step is taken.
  expect(server.requests.map(({ path }) => path)).toHaveLength(3)
})

it('takes the script from another process, too', async () => {
  await http.post(`${server.url}/__test/answerNext`, { call: 'GET user', answer: { status: 418 } })

  expect((await call('GET', USER)).status).toBe(418)
})

const CHILDREN = `${MEMBER}/children`
const UMA = { firstName: 'Uma', lastName: 'Hale', autoGenerateEmail: true, customerFields: [] }

// The member starts with two children. A lost request never reaches the route, so two remain; a
// lost answer comes after the child was added, so there are three. The const assertion keeps the
// method names literal, so server[lose] type-checks.
it.each([
  ['its request got lost', 'dropNext', 2],
  ['its answer got lost', 'loseAnswer', 3],
] as const)('does a repeated request once, also when %s', async (_, lose, childrenAfterwards) => {
  const sameKey = key()
  server[lose]('POST children')
  await expect(call('POST', CHILDREN, sameKey, UMA)).rejects.toThrow()
  expect((await call('GET', CHILDREN)).data).toHaveLength(childrenAfterwards)

  // After a lost request this call adds the child; after a lost answer it gets the stored answer
  // back. The next repeat is a replay in both rows, so the count stays at three.
  await call('POST', CHILDREN, sameKey, UMA)
  expect((await call('POST', CHILDREN, sameKey, UMA)).status).toBe(200)
  expect((await call('GET', CHILDREN)).data).toHaveLength(3)
  expect(server.violations).toEqual([])

  await call('POST', CHILDREN, sameKey, { ...UMA, firstName: 'Ida' })
  expect(server.violations).toEqual([expect.stringContaining('belongs to another request')])
})

it('serves the pictures and films that its records name, a part of them where a player asks for it', async () => {
  const { data: user } = await call('GET', USER)
  const picture = await http.get(user.pictureUrl)
  expect(picture.headers['content-type']).toBe('image/svg+xml')

  // Both ends of a byte range are included: 199 - 100 + 1 = 100 bytes.
  const film = await http.get(`${server.url}/media/film.mp4`, { headers: { range: 'bytes=100-199' } })
  expect([film.status, film.headers['content-length']]).toEqual([206, '100'])
})
