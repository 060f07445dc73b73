import type { AxiosInstance, InternalAxiosRequestConfig } from 'axios'
import { CanceledError, isAxiosError } from 'axios'

import { Auth } from '@/api/auth/Auth'
import { errorReporting } from '@/platform/error-reporting/errorReporting'

declare module 'axios' {
  interface AxiosRequestConfig {
    /** Set on the one re-send after an HTTP 401. */
    isRetry?: boolean
  }
}

const toBearer = (token: string | undefined) => `Bearer ${token}`

export const addAuthorizationHeader = (request: InternalAxiosRequestConfig, token: string) => {
  request.headers?.set('Authorization', toBearer(token))
}

/** Member requests carry the access token; a refused one is sent once more after a renewal. */
export const registerAuthInterceptor = (api: AxiosInstance) => {
  api.interceptors.response.use(undefined, async failure => {
    if (!isAxiosError(failure) || failure.response?.status !== 401 || !failure.config) throw failure
    if (failure.config.isRetry) {
      errorReporting.captureMessage('Unauthorized request', 'debug')
      throw failure
    }
    // Of several refused requests the first one renews the token for all.
    const auth = Auth.getInstance()
    const isRenewed = failure.config.headers.get('Authorization') !== toBearer(auth.heldTokens?.accessToken)
    if (!isRenewed) await auth.refreshToken()
    return api.request({ ...failure.config, isRetry: true })
  })

  return api.interceptors.request.use(async request => {
    const token = await Auth.getInstance().getAccessToken()
    if (!token) throw new CanceledError('Missing access token.', request)
    addAuthorizationHeader(request, token)
    return request
  })
}

/** The token endpoint wants the app's own credentials. */
export const registerBasicAuthInterceptor = (api: AxiosInstance, username: string, password: string) =>
  api.interceptors.request.use(request => ({ ...request, auth: { username, password } }))
