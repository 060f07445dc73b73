import { useQueryClient } from '@tanstack/react-query'
import { type PropsWithChildren, useLayoutEffect, useState } from 'react'

import { Auth } from '@/api/auth/Auth'

import { AppEnvironmentContext } from './AppEnvironmentContext'
import type { AppEnvironment } from './environments'
import { openEnvironment } from './openEnvironment'

/** Decides which server the app talks to, and hands out the clients for it. */
export function AppEnvironmentProvider({ children }: PropsWithChildren) {
  const queryClient = useQueryClient()
  const [{ appEnvironment, environmentParams, api }, setEnvironment] = useState(() => openEnvironment())

  const selectAppEnvironment = (environment: AppEnvironment) => {
    queryClient.clear()
    setEnvironment(openEnvironment(environment))
  }

  // In the layout phase, so that no effect below asks for a renewal before there is a client for it.
  useLayoutEffect(() => {
    Auth.getInstance().setApi(api)

    const { mobileClientSecret: _secret, ...shownParams } = environmentParams
    console.info('Changing API...')
    console.info(`Changing environment params: ${JSON.stringify(shownParams)}`)
  }, [api, environmentParams])

  return (
    <AppEnvironmentContext
      value={{ api, environmentSelection: { appEnvironment, selectAppEnvironment }, environmentParams }}
    >
      {children}
    </AppEnvironmentContext>
  )
}
