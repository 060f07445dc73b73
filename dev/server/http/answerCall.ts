/*
 * Turns one HTTP request into an Answer and leaves the sending to its caller. A call is matched to
 * a route, recorded and checked, then run past the test script and the stored answers before the
 * route works on the world. A Mismatch is a fault of the app and is added to the script's
 * violations, while a Refusal is an ordinary error answer. The script, world and stored answers
 * are shared between calls, so the order of the steps decides what a failed or repeated call
 * leaves behind.
 */
import { randomUUID } from 'node:crypto'
import type { IncomingHttpHeaders, IncomingMessage } from 'node:http'

import type { Script } from '../script'
import type { World } from '../world/world'
import { Mismatch, record } from './fields'
import { decodePath, pathPieces, readParameters } from './readAddress'
import { Refusal, refuse } from './refusal'
import type { Route } from './routes'

export type Answer = {
  status: number
  body: unknown
  headers?: Record<string, string>
  delay?: number
  /** It never reaches the app. */
  isLost?: boolean
}

/** An answer to a POST, kept for the case that the same request comes again. */
export type GivenAnswer = { request: string; answer: Answer }

export type AnsweringSystem = {
  routes: Route[]
  script: Script
  /**
   * A function, because a reset puts a new world in place of the old one while the system object
   * stays.
   */
  world: () => World
  client: { id: string; secret: string }
  /** Answers to POST requests by their idempotence key. */
  givenAnswers: Map<string, GivenAnswer>
}

/** Answers one call, or gives nothing when the path belongs to no route. */
export const answerCall = async (
  request: IncomingMessage,
  system: AnsweringSystem,
): Promise<Answer | undefined> => {
  const { script } = system
  const method = request.method ?? ''
  const { pathname, searchParams } = new URL(request.url ?? '/', 'http://server')
  // Matching ignores the method, so a known path with a wrong method gets a 405 and a violation,
  // and only an unknown path returns undefined.
  const matches = system.routes.flatMap(route => {
    const pathValues = matchPath(route.path, pathname)
    return pathValues ? [{ route, pathValues }] : []
  })
  if (matches.length === 0) return undefined

  const query = readParameters(searchParams)
  const body = readBody(request.headers, await readText(request))
  script.requests.push({ method, path: pathname, query, headers: request.headers, body })

  const violate = (status: number, message: string): Answer => {
    script.violations.push(`${method} ${pathname}: ${message}`)
    return errorAnswer(refuse(status, message))
  }

  const match = matches.find(({ route }) => route.method === method)
  if (!match) return violate(405, `the method is ${matches.map(({ route }) => route.method).join(' or ')}`)
  const { route, pathValues } = match

  const sent = { query: {}, body: undefined as unknown }
  try {
    checkHeaders(route, request.headers)
    sent.query = record(route.query)(query, { name: 'query', isAllText: true })
    if (route.body) sent.body = route.body(body, { name: 'body', isAllText: route.isForm })
    else if (body !== undefined) throw new Mismatch('body: expected none')
  } catch (error) {
    if (error instanceof Mismatch) return violate(400, error.message)
    throw error
  }

  // The step is taken after the checks, so a malformed call does not use it up. A dropped call
  // ends here, before the route could change the world.
  const step = script.takeStep(method, pathname)
  if (step?.kind === 'drop') return { status: 200, body: undefined, isLost: true }
  const scripted = step?.kind === 'answer' ? step.answer : undefined
  // An answer with only a delay falls through to the real route. With { status: 418 } the route is
  // skipped and the body stays undefined; with a body alone the status is 200.
  if (scripted && (scripted.status !== undefined || scripted.body !== undefined)) {
    return { status: 200, body: undefined, ...scripted }
  }
  const transport = {
    delay: scripted?.delay,
    isLost: step?.kind === 'lose-answer',
    ...(step?.kind === 'replace-answer' && step.answer),
  }

  const key = String(request.headers['x-idempotence-key'] ?? '')
  const given = key ? system.givenAnswers.get(key) : undefined
  const sentRequest = `${method} ${pathname} ${JSON.stringify(body)}`
  if (given && given.request !== sentRequest) {
    return violate(400, 'header x-idempotence-key: it belongs to another request')
  }
  // A repeat ends before route.answer, so nothing is done twice. Delay and loss come from the
  // current step, not from the stored answer.
  if (given) return { ...given.answer, ...transport }

  try {
    checkClient(route, request.headers, system.client)
    const world = system.world()
    if (world.isInMaintenance && isPlatform(route) && route.path !== HEALTH_CHECK) {
      throw refuse(503, 'We are back soon', 'err-maintenance')
    }
    const member = route.caller === 'member' ? world.tokens.memberOf(bearerToken(request.headers)) : undefined
    const value = await route.answer({ world, member, pathValues, ...sent })
    const answer = { status: 200, body: value }
    // Only a success is kept: a refusal throws before this line, so a retry with the same key runs
    // the route again. The answer is stored without transport, so a lost one can be delivered on
    // the repeat.
    if (key) system.givenAnswers.set(key, { request: sentRequest, answer })
    return { ...answer, ...transport }
  } catch (error) {
    if (error instanceof Mismatch) return violate(400, error.message)
    if (error instanceof Refusal) return { ...errorAnswer(error), ...transport }
    throw error
  }
}

const HEALTH_CHECK = 'health-check'

const isPlatform = ({ caller }: Route) => caller !== 'outside' && caller !== 'browser'

const errorAnswer = (refusal: Refusal) => ({
  status: refusal.status,
  body: { ...refusal.body, requestId: randomUUID() },
})

const matchPath = (pattern: string, path: string) => {
  if (pattern.endsWith('/') !== path.endsWith('/')) return undefined
  const wanted = pathPieces(pattern)
  const pieces = pathPieces(path)
  if (wanted.length !== pieces.length) return undefined
  const values: Record<string, string> = {}
  for (const [index, piece] of wanted.entries()) {
    const actual = decodePath(pieces[index] ?? '')
    if (!piece.startsWith(':')) {
      if (piece !== actual) return undefined
      continue
    }
    const name = piece.slice(1)
    // A piece such as :videoId takes 102 but not abc; the path then counts as unmatched rather
    // than as a bad field.
    if (name.endsWith('Id') && !/^\d+$/.test(actual)) return undefined
    values[name] = actual
  }
  // An empty object is still truthy, so a pattern without parameters counts as a match.
  return values
}

const readText = async (request: IncomingMessage) => {
  const chunks: Buffer[] = []
  // Chunks are joined before decoding because a multi-byte character may be split between two of
  // them.
  for await (const chunk of request) chunks.push(Buffer.from(chunk as Uint8Array))
  return Buffer.concat(chunks).toString('utf8')
}

const readBody = (headers: IncomingHttpHeaders, content: string): unknown => {
  if (content === '') return undefined
  const type = headers['content-type'] ?? ''
  if (type.startsWith('application/x-www-form-urlencoded'))
    return readParameters(new URLSearchParams(content))
  if (!type.startsWith('application/json')) return content
  try {
    return JSON.parse(content)
  } catch {
    // Broken JSON is passed on as text, so the call is still recorded and the checks of the route
    // judge it.
    return content
  }
}

const UUID_V4 = /^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/i

const checkHeaders = (route: Route, headers: IncomingHttpHeaders) => {
  if (route.caller === 'browser') return
  const own = ['x-app', 'x-origin', 'x-idempotence-key']
  if (route.caller === 'outside') {
    const leaked = [...own, 'authorization', 'cookie'].find(name => headers[name] !== undefined)
    if (leaked) throw new Mismatch(`header ${leaked}: only for the platform's own server`)
    return
  }
  // This relies on the order of own: the first two names are required, and an empty value counts
  // as missing.
  const missing = own.slice(0, 2).find(name => !headers[name])
  if (missing) throw new Mismatch(`header ${missing}: missing`)
  const key = String(headers['x-idempotence-key'] ?? '')
  if (route.method === 'POST' && !UUID_V4.test(key)) {
    throw new Mismatch('header x-idempotence-key: expected a random UUID on every POST')
  }
  if (route.method !== 'POST' && key) throw new Mismatch('header x-idempotence-key: only on POST')
  const isForm = headers['content-type']?.startsWith('application/x-www-form-urlencoded') ?? false
  if (route.isForm && !isForm) throw new Mismatch('header content-type: expected a form')
}

const checkClient = (route: Route, headers: IncomingHttpHeaders, client: { id: string; secret: string }) => {
  if (route.caller !== 'app') return
  const expected = `Basic ${Buffer.from(`${client.id}:${client.secret}`).toString('base64')}`
  if (headers.authorization !== expected) throw refuse(401, 'invalid_client')
}

const bearerToken = (headers: IncomingHttpHeaders) => {
  // Without a Bearer header the token is empty, and memberOf is left to deal with it.
  const [, token = ''] = /^Bearer (.+)$/.exec(headers.authorization ?? '') ?? []
  return token
}
