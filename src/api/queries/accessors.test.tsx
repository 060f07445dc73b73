/** @jest-environment node */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { ToastContext } from '@ui/toast/toastContext'
import type { PropsWithChildren } from 'react'

import { AuthContext, type AuthContextValue } from '@/api/auth/AuthContext'
import { authenticatedRequest } from '@/api/core/request'
import { connectTo, ServerConnection } from '@/api/testing/ServerConnection'

import { startServer } from '../../../dev/server/createServer'
import type { LocalServer } from '../../../dev/server/localServer'
import { createQueryClient } from './queryClient'
import { QUERY_HEALTH_CHECK, QUERY_HOST } from './queryKeys'
import { usePlavernMutation } from './usePlavernMutation'
import { usePlavernQuery } from './usePlavernQuery'

/**
 * The same words as the last fallback in `getFailureText`; a change there has to be made here too.
 */
const FALLBACK_TEXT = 'Something went wrong. Please try again later.'

const signedIn: AuthContextValue = {
  user: { id: 1, memberId: 7, email: '', firstName: '', lastName: '', userRoles: [] },
  isInitialized: true,
  isAuthenticated: true,
  isAuthFlowComplete: true,
  isShowHostDiscovery: false,
  accessTokenExpiresAt: undefined,
  isUserLoading: false,
  isUserLoadFailed: false,
  retryUser: () => undefined,
  setIsAuthFlowComplete: () => undefined,
  setIsShowHostDiscovery: () => undefined,
}

/**
 * The server and its clients serve the whole file, while `queryClient` is replaced before each
 * test. `SignedInApp` reads these variables when it renders, so it picks up the client of the
 * running test.
 */
let server: LocalServer
let api: ReturnType<typeof connectTo>
let queryClient = createQueryClient()
const showError = jest.fn()

function SignedInApp({ children }: PropsWithChildren) {
  // The health check takes no member: it stands for any operation.
  const { bareApi } = api
  // Both authenticated clients are replaced by the bare one, so that `getHealth`, which goes
  // through `authenticatedRequest`, is sent with it.
  return (
    <ToastContext
      value={{ showError, showToast: jest.fn(), hideError: jest.fn(), hideEarlierError: jest.fn() }}
    >
      <ServerConnection
        api={{ ...api, authenticatedApi: bareApi, authenticatedReadonlyApi: bareApi }}
        queryClient={queryClient}
      >
        <AuthContext value={signedIn}>{children}</AuthContext>
      </ServerConnection>
    </ToastContext>
  )
}

/**
 * Takes any arguments and ignores them, so it can be read under keys with a page and can also
 * serve as the operation of a mutation.
 */
const getHealth = (..._key: unknown[]) =>
  authenticatedRequest(async ({ api }) => (await api.get<{ maintenance: boolean }>('health-check')).data)

const inSignedInApp = { wrapper: SignedInApp }

beforeAll(async () => {
  server = await startServer()
  api = connectTo(server.url)
})
afterAll(() => server.close())

beforeEach(() => {
  server.reset()
  showError.mockClear()
  // A new client keeps an answer cached by one test out of the next. `setDefaultOptions` replaces
  // the defaults as a whole, so the spread is what preserves `retry: shouldRetryRead`.
  queryClient = createQueryClient()
  // The same rule, without the seconds between attempts.
  queryClient.setDefaultOptions({ queries: { ...queryClient.getDefaultOptions().queries, retryDelay: 1 } })
})
afterEach(() => queryClient.clear())

// The rows follow `getFailureText`: the first of `error` and `message` that is a string and not
// blank wins. So `''` gives way to `'Busy'`, while `{ age: 12 }` is no string and leads to the
// fallback.
it.each([
  ['the error text', { status: 404, body: { error: 'No such host', message: 'x' } }, ['No such host']],
  ['the message in place of an empty error', { status: 500, body: { error: '', message: 'Busy' } }, ['Busy']],
  [
    'a text of its own for a record in its place',
    { status: 400, body: { error: { age: 12 } } },
    [FALLBACK_TEXT],
  ],
  ['a text of its own for an empty record', { status: 500, body: {} }, [FALLBACK_TEXT]],
  ['nothing of an error page', { status: 500, body: '<html>Bad gateway</html>' }, []],
])('after a refused read the member sees %s, once', async (_, answer, texts) => {
  // Has to come before the render, because mounting starts the fetch.
  server.answerNext('GET health-check', answer)
  const { result } = renderHook(
    () => usePlavernQuery(QUERY_HEALTH_CHECK, getHealth(), { hasNoFace: true }),
    inSignedInApp,
  )

  // Asks for `status`, which isn't in `FAILURE_FIELDS`; `isError` is, and would mark a screen that
  // tells of the failure itself.
  await waitFor(() => expect(result.current.status).toBe('error'))
  // The listeners are scheduled, so the text may come after the status. `flat()` gathers the
  // arguments of all calls, and a second toast would make the list too long.
  await waitFor(() => expect(showError.mock.calls.flat()).toEqual(texts))
  expect(server.requests).toHaveLength(1)
})

it('repeats nothing that the screen says itself, and takes a failed refresh back once it succeeds', async () => {
  const takeBack = jest.fn()
  // `createFailureReport` keeps what showing the toast returned and calls it on `withdraw`, so the
  // mock has to return a function.
  showError.mockReturnValue(takeBack)
  const refuseOnce = () => server.answerNext('GET health-check', { status: 500, body: { error: 'Busy' } })
  // Reading `isError` while rendering makes this a screen that asks about its failures.
  const useHealth = () => {
    const { isError, refetch } = usePlavernQuery(QUERY_HEALTH_CHECK, getHealth())
    return { isError, refetch }
  }

  // Nothing is cached yet and the screen asks, so `tell` shows no toast.
  refuseOnce()
  const { result } = renderHook(useHealth, inSignedInApp)
  await waitFor(() => expect(result.current.isError).toBe(true))
  expect(showError).not.toHaveBeenCalled()

  // The good answer in between matters: with content on the screen, the next failure is no longer
  // without content and gets its toast.
  await act(() => result.current.refetch())
  refuseOnce()
  await act(() => result.current.refetch())
  await waitFor(() => expect(showError).toHaveBeenCalledWith('Busy'))
  expect(takeBack).not.toHaveBeenCalled()

  await act(() => result.current.refetch())
  await waitFor(() => expect(takeBack).toHaveBeenCalled())
})

it('asks four times in all while no answer comes, and tells only the last failure', async () => {
  // `shouldRetryRead` allows a retry after 0, 1 and 2 retries made, so three lost connections are
  // followed by a fourth attempt, which is answered.
  server.dropNext('GET health-check', 3)
  const onError = jest.fn()
  const { result } = renderHook(
    () => usePlavernQuery(QUERY_HEALTH_CHECK, getHealth(), { onError }),
    inSignedInApp,
  )

  await waitFor(() => expect(result.current.isSuccess).toBe(true))
  expect(onError).not.toHaveBeenCalled()

  // Now the fourth attempt fails too, and 3 is not below `MOST_RETRIES`. Both rounds make 4 + 4 =
  // 8 requests, and the data of the first stays.
  server.dropNext('GET health-check', 4)
  await act(() => result.current.refetch())
  await waitFor(() => expect(onError).toHaveBeenCalledTimes(1))
  expect(server.requests).toHaveLength(8)
  expect(result.current.data).toEqual({ maintenance: false })
})

it('does not ask again by itself when an answer took too long', async () => {
  // The answer comes after 300 ms but the request gives up after 50, and `shouldRetryRead` takes a
  // time-out as final.
  server.answerNext('GET health-check', { delay: 300 })
  const getHealthInTime = authenticatedRequest(({ api }) => api.get('health-check', { timeout: 50 }))
  const { result } = renderHook(() => usePlavernQuery(QUERY_HEALTH_CHECK, getHealthInTime), inSignedInApp)

  await waitFor(() => expect(result.current.isError).toBe(true))
  expect(showError).not.toHaveBeenCalled()
  expect(server.requests).toHaveLength(1)
})

it('calls onSuccess on every screen for each fetch, but not for cached or written data', async () => {
  const first = jest.fn()
  const second = jest.fn()
  const read = (onSuccess: jest.Mock) => () =>
    usePlavernQuery(QUERY_HEALTH_CHECK, getHealth(), { onSuccess, staleTime: Infinity })

  const { result } = renderHook(read(first), inSignedInApp)
  await waitFor(() => expect(first).toHaveBeenCalledWith({ maintenance: false }))

  // With an endless `staleTime` the second screen mounts on the cached answer and fetches nothing.
  renderHook(read(second), inSignedInApp)
  queryClient.setQueryData([QUERY_HEALTH_CHECK], { maintenance: true })
  await waitFor(() => expect(result.current.data).toEqual({ maintenance: true }))
  expect(second).not.toHaveBeenCalled()

  // One refetch reaches both screens, since they observe the same entry: the first has then heard
  // two fetches, the second one.
  await act(() => result.current.refetch())
  await waitFor(() => expect(second).toHaveBeenCalledTimes(1))
  expect(first).toHaveBeenCalledTimes(2)
})

it('keeps the previous data while a new key loads, and drops an entry on request', async () => {
  const { result, rerender } = renderHook(
    ({ page }: { page: number }) =>
      usePlavernQuery([QUERY_HOST, page], getHealth(page), { keepPreviousData: true }),
    { ...inSignedInApp, initialProps: { page: 1 } },
  )
  expect(result.current.isLoading).toBe(true)
  await waitFor(() => expect(result.current.isLoading).toBe(false))

  rerender({ page: 2 })
  // Checked right after the new key is set, before its answer: the data is still that of page 1.
  expect(result.current).toMatchObject({ data: { maintenance: false }, isLoading: false, isFetching: true })
  await waitFor(() => expect(result.current.isFetching).toBe(false))

  result.current.remove()
  expect(queryClient.getQueryData([QUERY_HOST, 1])).toBeDefined()
  // Looks at the state and not the data, to show that the entry itself is gone. Page 1, which
  // isn't the current key, stays.
  expect(queryClient.getQueryState([QUERY_HOST, 2])).toBeUndefined()
})

/**
 * These are functions because the table below is built before `beforeAll` has started the server.
 */
const refuse = () => server.answerNext('GET health-check', { status: 400, body: { error: 'Too late' } })
const breakConnection = () => server.dropNext('GET health-check')

// `{ onError: undefined }` and `{}` differ on purpose: naming the option, even without a value,
// silences the toast.
it.each([
  ['a refused change shows the server’s text', refuse, {}, ['Too late']],
  ['an unanswered change shows a text of its own', breakConnection, {}, [FALLBACK_TEXT]],
  ['a change shows nothing when the screen says it keeps silent', refuse, { onError: undefined }, []],
])('%s', async (_, fail, options, texts) => {
  fail()
  const { result } = renderHook(() => usePlavernMutation(getHealth, options), inSignedInApp)

  act(() => result.current.mutate())
  await waitFor(() => expect(result.current.isError).toBe(true))
  expect(showError.mock.calls.flat()).toEqual(texts)
})
