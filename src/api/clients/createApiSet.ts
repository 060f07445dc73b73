import type { AxiosInstance } from 'axios'

import { registerAuthInterceptor, registerBasicAuthInterceptor } from './authorization'
import { createApiInstance } from './createApiInstance'
import { registerIdempotenceInterceptor } from './registerIdempotenceInterceptor'

export type ApiSet = {
  /** Public calls without a member, and outside services. */
  bareApi: AxiosInstance
  /** The token endpoint only. */
  basicAuthApi: AxiosInstance
  authenticatedApi: AxiosInstance
  /** Same paths as `authenticatedApi`, for lists that may be a moment old. */
  authenticatedReadonlyApi: AxiosInstance
}

export type ApiSetup = {
  serverUrl: string
  serverReadonlyUrl: string
  mobileApiVersion: string
  uniqueWhitelabelId: string
  mobileClientId: string
  mobileClientSecret: string
}

export const createApiSet = (setup: ApiSetup): ApiSet => {
  const { serverUrl, serverReadonlyUrl, mobileApiVersion, uniqueWhitelabelId } = setup

  const bareApi = createApiInstance(serverUrl)
  registerIdempotenceInterceptor(bareApi, uniqueWhitelabelId)

  const basicAuthApi = createApiInstance(serverUrl)
  registerBasicAuthInterceptor(basicAuthApi, setup.mobileClientId, setup.mobileClientSecret)
  registerIdempotenceInterceptor(basicAuthApi, uniqueWhitelabelId)

  const createMemberApi = (rootUrl: string) => {
    const api = createApiInstance(`${rootUrl}/mobile/${mobileApiVersion}`)
    registerAuthInterceptor(api)
    registerIdempotenceInterceptor(api, uniqueWhitelabelId)
    return api
  }

  return {
    bareApi,
    basicAuthApi,
    authenticatedApi: createMemberApi(serverUrl),
    authenticatedReadonlyApi: createMemberApi(serverReadonlyUrl),
  }
}
