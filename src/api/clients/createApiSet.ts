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

/** Each client is made when it's first used: the first screen needs none. */
export const createApiSet = (setup: ApiSetup): ApiSet => {
  const { serverUrl, serverReadonlyUrl, mobileApiVersion, uniqueWhitelabelId } = setup
  const made: Partial<ApiSet> = {}

  const makeApi = (baseURL: string, addCredentials?: (api: AxiosInstance) => void) => {
    const api = createApiInstance(baseURL)
    addCredentials?.(api)
    registerIdempotenceInterceptor(api, uniqueWhitelabelId)
    return api
  }
  const makeMemberApi = (rootUrl: string) =>
    makeApi(`${rootUrl}/mobile/${mobileApiVersion}`, registerAuthInterceptor)

  return {
    get bareApi() {
      return (made.bareApi ??= makeApi(serverUrl))
    },
    get basicAuthApi() {
      return (made.basicAuthApi ??= makeApi(serverUrl, api =>
        registerBasicAuthInterceptor(api, setup.mobileClientId, setup.mobileClientSecret),
      ))
    },
    get authenticatedApi() {
      return (made.authenticatedApi ??= makeMemberApi(serverUrl))
    },
    get authenticatedReadonlyApi() {
      return (made.authenticatedReadonlyApi ??= makeMemberApi(serverReadonlyUrl))
    },
  }
}
