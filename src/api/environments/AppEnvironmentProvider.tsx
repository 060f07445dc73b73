import { useQueryClient } from '@tanstack/react-query'
import { type PropsWithChildren, useLayoutEffect, useState } from 'react'

import { Auth } from '@/api/auth/Auth'
import { createApiSet } from '@/api/clients/createApiSet'
import { buildConfig } from '@/config/buildConfig'

import { AppEnvironmentContext } from './AppEnvironmentContext'
import { isTest } from './buildVariant'
import { type AppEnvironment, EnvironmentType, getEnvironmentParamsForEnvironment } from './environments'

const openEnvironment = (appEnvironment: AppEnvironment) => {
  const environmentParams = getEnvironmentParamsForEnvironment(
    isTest ? appEnvironment : { type: EnvironmentType.DEFAULT },
  )
  const api = createApiSet({
    ...environmentParams,
    mobileApiVersion: buildConfig.API_VERSION,
    uniqueWhitelabelId: buildConfig.UNIQUE_WHITELABEL_ID,
    mobileClientId: buildConfig.MOBILE_CLIENT_ID,
  })
  return { appEnvironment, environmentParams, api }
}

/** Decides which server the app talks to, and hands out the clients for it. */
export function AppEnvironmentProvider({ children }: PropsWithChildren) {
  const queryClient = useQueryClient()
  const [{ appEnvironment, environmentParams, api }, setEnvironment] = useState(() =>
    openEnvironment({ type: EnvironmentType.DEFAULT }),
  )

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
