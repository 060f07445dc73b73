import type { AxiosInstance } from 'axios'

import { appInfo } from '@/platform/app-info/appInfo'
import { randomUuid } from '@/platform/crypto/randomUuid'

import { isPlatformRequest } from './isPlatformRequest'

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
