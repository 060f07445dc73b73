/*
 * Runs the real provider with a test build's configuration, switches to a custom server and checks
 * the clients, the fallbacks, the query cache and the log.
 */
import { QueryClientProvider } from '@tanstack/react-query'
import { act, renderHook } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'

import { createQueryClient } from '@/api/queries/queryClient'

it('lets a test app switch to a server typed in by hand', async () => {
  // The build's id has to be an entry of the testing list. Otherwise the selection below would be
  // ignored and the addresses would stay those of the build.
  Object.assign(process.env, {
    EXPO_PUBLIC_UNIQUE_WHITELABEL_ID: 'plavern-test',
    EXPO_PUBLIC_TESTING_WHITELABEL_IDS: 'plavern-qa,plavern-test',
    EXPO_PUBLIC_SERVER_URL: 'https://api.example',
    EXPO_PUBLIC_API_VERSION: 'v3',
    EXPO_PUBLIC_WEB_URL: 'https://web.example',
  })
  // Only now: the build's values are read when these files load.
  const { AppEnvironmentProvider } = await import('./AppEnvironmentProvider')
  const { useApi, useAppEnvironmentParams, useEnvironmentSelection } = await import('./AppEnvironmentContext')
  const log = jest.spyOn(console, 'info').mockImplementation()
  const queryClient = createQueryClient()

  const { result } = renderHook(
    () => ({ api: useApi(), params: useAppEnvironmentParams(), selection: useEnvironmentSelection() }),
    {
      wrapper: ({ children }: PropsWithChildren) => (
        <QueryClientProvider client={queryClient}>
          <AppEnvironmentProvider>{children}</AppEnvironmentProvider>
        </QueryClientProvider>
      ),
    },
  )
  expect(result.current.api.authenticatedReadonlyApi.defaults.baseURL).toBe('https://api.example/mobile/v3')

  // Stands for an answer from the first server, which must not survive the switch.
  queryClient.setQueryData(['faq'], [])
  const params = { serverUrl: 'https://mine.example', mobileClientSecret: 'hidden' }
  act(() => result.current.selection.selectAppEnvironment({ type: 'custom', params }))

  expect(result.current.api.authenticatedApi.defaults.baseURL).toBe('https://mine.example/mobile/v3')
  // The custom parameters name no read-only address, so these requests go to the main one.
  expect(result.current.api.authenticatedReadonlyApi.defaults.baseURL).toBe('https://mine.example/mobile/v3')
  // No web address was given either, so the build's remains.
  expect(result.current.params.webUrl).toBe('https://web.example')
  expect(queryClient.getQueryData(['faq'])).toBeUndefined()
  // Joins the arguments of all logged calls, so the secret would be found in any of them.
  expect(log.mock.calls.flat().join()).not.toContain('hidden')
})
