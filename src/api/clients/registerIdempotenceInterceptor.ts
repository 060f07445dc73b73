import type { AxiosInstance, InternalAxiosRequestConfig } from 'axios'

import { appInfo } from '@/platform/app-info/appInfo'
import { randomUuid } from '@/platform/crypto/randomUuid'

const ABSOLUTE_ADDRESS = /^([a-z][a-z\d+.-]*:)?\/\//i

/**
 * Whether the request goes to the platform's server. Outside services are called at absolute
 * addresses and get none of our headers, credentials or cookies.
 */
const isPlatformRequest = ({ url = '', baseURL = '' }: InternalAxiosRequestConfig) =>
  !ABSOLUTE_ADDRESS.test(url) || (baseURL !== '' && url.startsWith(`${baseURL.replace(/\/$/, '')}/`))

declare module 'axios' {
  export interface AxiosRequestConfig {
    /** Of a POST that may be the same one again, because the answer to the first got lost. */
    idempotenceKey?: string
  }
}

/** Tells the platform's server which app asks, and lets it recognise a POST that arrives twice. */
export const registerIdempotenceInterceptor = (api: AxiosInstance, whitelabelId: string) =>
  api.interceptors.request.use(async request => {
    if (!isPlatformRequest(request)) return request

    request.withCredentials = true
    request.headers.set('x-app', `${whitelabelId}-${appInfo.version}-${await appInfo.readBuild()}`)
    request.headers.set('x-origin', whitelabelId)
    if (request.method?.toLowerCase() === 'post') {
      request.headers.set('x-idempotence-key', request.idempotenceKey ?? randomUuid())
    }
    return request
  })
