import type { Host } from '@/api/records/hosts'

import type { Member } from '../world/people'
import type { World } from '../world/world'
import { type Field, type Fields, type ValuesOf, Mismatch, isRecord } from './fields'
import { found, refuse } from './refusal'

export type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE'

/**
 * Who calls: the app without a sign-in, the app with its Basic credentials, a signed-in member with the
 * bearer token, the app as a stranger at somebody else's service, or a browser that opens a page.
 */
export type Caller = 'anybody' | 'app' | 'member' | 'outside' | 'browser'

/** What the server has read of a request when a route answers it. */
export type ReadCall = {
  world: World
  member: Member | undefined
  pathValues: Record<string, string>
  query: unknown
  body: unknown
}

export type Route = {
  method: Method
  /** From the server's root; pieces with ":" are values. */
  path: string
  caller: Caller
  query: Fields
  body: Field<unknown> | undefined
  isForm: boolean
  answer: (call: ReadCall) => unknown
}

type ValueNames<Path extends string> = Path extends `${infer Head}/${infer Rest}`
  ? ValueNames<Head> | ValueNames<Rest>
  : Path extends `:${infer Name}`
    ? Name
    : never
type PathValues<Path extends string> = {
  [Name in ValueNames<Path>]: Name extends `${string}Id` ? number : string
}

type Sent<Query extends Fields, Body> = { query?: Query; body?: Field<Body>; isForm?: boolean }

/**
 * Routes below one path. `addContext` looks up what all of them need, so that a route of a host gets
 * the host and never its id alone.
 */
const routesBelow = <Context extends object>(
  prefix: string,
  caller: Caller,
  addContext: (call: ReadCall) => Context,
) => {
  const add =
    (method: Method) =>
    <const Path extends string, Query extends Fields = Record<never, never>, Body = undefined>(
      path: Path,
      sent: Sent<Query, Body>,
      answer: (
        call: { world: World } & Context & { ids: PathValues<Path>; query: ValuesOf<Query>; body: Body },
      ) => unknown,
    ): Route => ({
      method,
      path: [prefix, path].filter(piece => piece !== '').join('/'),
      caller,
      query: sent.query ?? {},
      body: sent.body,
      isForm: sent.isForm ?? false,
      answer: call =>
        answer({
          world: call.world,
          ...addContext(call),
          ids: readPathValues(call.pathValues) as PathValues<Path>,
          query: call.query as ValuesOf<Query>,
          body: call.body as Body,
        }),
    })
  return { get: add('GET'), post: add('POST'), put: add('PUT'), patch: add('PATCH'), delete: add('DELETE') }
}

const readPathValues = (values: Record<string, string>) =>
  Object.fromEntries(
    Object.entries(values).map(([name, value]) => [name, name.endsWith('Id') ? Number(value) : value]),
  )

const MOBILE = 'mobile/:version'

const signedIn = (call: ReadCall): { member: Member } => {
  if (!call.member) throw refuse(401, 'Please sign in')
  const { memberId } = call.pathValues
  if (memberId !== undefined && Number(memberId) !== call.member.memberId)
    throw refuse(403, 'This is not your account')
  checkAccounts(call.member, call.query)
  checkAccounts(call.member, call.body)
  return { member: call.member }
}

const NAMES_OF_ACCOUNTS = ['buyForMemberId', 'forMemberId', 'targetMemberId', 'deleteForMemberId']
const NAMES_OF_CHILDREN = ['childMemberIds', 'childrenMemberIds']

/** Member ids are easily taken for user ids; only the member and the children have any business here. */
const checkAccounts = ({ memberId, children }: Member, sent: unknown) => {
  if (!isRecord(sent)) return
  const own = [memberId, ...children.map(({ id }) => id)]
  const named = [...NAMES_OF_ACCOUNTS, ...NAMES_OF_CHILDREN].flatMap(name => sent[name] ?? [])
  const stranger = named.find(id => !own.some(ownId => ownId === id))
  if (stranger !== undefined) throw new Mismatch(`${String(stranger)} is no account of this member`)
}

const atHost = (call: ReadCall): { member: Member; host: Host } => ({
  ...signedIn(call),
  host: found(
    call.world.hosts.find(host => host.id === Number(call.pathValues.hostId)),
    'Host',
  ),
})

/** Below the server's root. */
export const rootApi = routesBelow('', 'anybody', () => ({}))
export const tokenApi = routesBelow('', 'app', () => ({}))
/** Below the member interface, without a sign-in. */
export const publicApi = routesBelow(MOBILE, 'anybody', () => ({}))
/** Below the member interface, for the signed-in member. */
export const accountApi = routesBelow(MOBILE, 'member', signedIn)
export const memberApi = routesBelow(`${MOBILE}/members/:memberId`, 'member', signedIn)
export const hostApi = routesBelow(`${MOBILE}/members/:memberId/hosts/:hostId`, 'member', atHost)
/** Pages that open in the browser. */
export const pageApi = routesBelow('', 'browser', () => ({}))
/** Services of others that the app asks directly. */
export const outsideApi = routesBelow('', 'outside', () => ({}))
