/*
 * Resolves an environment's parameters and builds the matching set of clients from them, together
 * with the build's API version and ids.
 */
import { createApiSet } from '@/api/clients/createApiSet'
import { buildConfig } from '@/config/buildConfig'

import { isTest } from './buildVariant'
import { type AppEnvironment, EnvironmentType, getEnvironmentParamsForEnvironment } from './environments'

/** The clients for a server. Each start of the app begins with the build's own. */
export const openEnvironment = (appEnvironment: AppEnvironment = { type: EnvironmentType.DEFAULT }) => {
  // Outside a test app the choice is replaced, so the clients and parameters there are those of
  // the default environment.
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
