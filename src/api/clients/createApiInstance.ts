import type { AxiosInstance, AxiosResponse } from 'axios'
import axios, { AxiosError, isAxiosError, isCancel } from 'axios'

import { isClient4xxError, readErrorBody } from '@/api/core/errors'
import { errorReporting } from '@/platform/error-reporting/errorReporting'
import { toReportedAddress } from '@/platform/error-reporting/toReportedAddress'

import { announceFailedCall } from './failedCalls'
import { isPlatformRequest } from './isPlatformRequest'

declare module 'axios' {
  export interface AxiosRequestConfig {
    /** The server itself may answer with a page, of which nothing is read. */
    canAnswerWithPage?: boolean
  }
}

const warn = (message: string, data?: Record<string, unknown>) =>
  errorReporting.addBreadcrumb({ category: 'api', level: 'warning', message, data })

const noteFailure = (failure: unknown) => {
  if (typeof failure === 'string') return warn(failure)
  if (isCancel(failure)) return warn(failure.message ?? '')
  if (!isAxiosError(failure) || !isClient4xxError(failure)) return

  const { method = '', url = '' } = failure.config ?? {}
  const body = readErrorBody(failure)
  warn(`API error: ${method.toUpperCase()} ${toReportedAddress(url)}`, {
    status: failure.response?.status,
    requestId: body?.requestId,
    message: body?.error,
  })
}

/** Announces each failed request, and leaves a breadcrumb for a refused or cancelled one. */
export const registerResponseInterceptor = (api: AxiosInstance) =>
  api.interceptors.response.use(undefined, failure => {
    noteFailure(failure)
    announceFailedCall(failure)
    throw failure
  })

const isPage = (data: unknown) => typeof data === 'string' && data.trimStart().startsWith('<')

/** "We are back soon", say, with a status of 200: it comes from a gateway, and nothing was done. */
const refusePage = (response: AxiosResponse) => {
  const { config, request, data } = response
  if (config.canAnswerWithPage || !isPlatformRequest(config) || !isPage(data)) return response
  throw new AxiosError('A page in place of data', AxiosError.ERR_BAD_RESPONSE, config, request, {
    ...response,
    status: 502,
  })
}

/** Nobody waits for ever. */
const TIMEOUT_MS = 30_000

export const createApiInstance = (baseURL: string): AxiosInstance => {
  const api = axios.create({
    baseURL,
    timeout: TIMEOUT_MS,
    // Else a browser reads its cookies before each request, for a token that this server never gives.
    withXSRFToken: false,
  })
  api.interceptors.response.use(refusePage)
  registerResponseInterceptor(api)
  return api
}
