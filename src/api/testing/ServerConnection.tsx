/*
 * Builds API clients that point at one server URL, for reads as well as other requests, and wraps
 * components so they find those clients and a query cache through context. A test calls connectTo
 * first and hands the result to ServerConnection with a QueryClient of its own choosing; neither
 * is created here, so whoever renders it decides how long cached answers live.
 */
import { type QueryClient, QueryClientProvider } from '@tanstack/react-query'
import type { PropsWithChildren } from 'react'

import { createApiSet } from '@/api/clients/createApiSet'
import { AppEnvironmentContext } from '@/api/environments/AppEnvironmentContext'
import { addFallbackEnvironmentParams } from '@/api/environments/environments'

import { DEFAULT_CLIENT } from '../../../dev/server/createServer'

/** Clients for a local server, as the tests of one file share them. */
export const connectTo = (serverUrl: string) =>
  createApiSet({
    serverUrl,
    serverReadonlyUrl: serverUrl,
    mobileApiVersion: 'v3',
    uniqueWhitelabelId: 'plavern',
    mobileClientId: DEFAULT_CLIENT.id,
    mobileClientSecret: DEFAULT_CLIENT.secret,
  })

type ServerConnectionProps = PropsWithChildren<{
  api: ReturnType<typeof connectTo>
  queryClient: QueryClient
}>

/** What the root gives to everything below it: the server cache and the clients. */
export function ServerConnection({ api, queryClient, children }: ServerConnectionProps) {
  return (
    <QueryClientProvider client={queryClient}>
      <AppEnvironmentContext
        value={{
          api,
          environmentSelection: {
            appEnvironment: { type: 'default' },
            // Does nothing, so the selection stays at the default type whatever a component below
            // asks for.
            selectAppEnvironment: () => undefined,
          },
          environmentParams: addFallbackEnvironmentParams({ serverUrl: '', mobileClientSecret: '' }),
        }}
      >
        {children}
      </AppEnvironmentContext>
    </QueryClientProvider>
  )
}
