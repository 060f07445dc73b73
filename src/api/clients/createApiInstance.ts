import type { AxiosInstance } from 'axios'
import axios, { isAxiosError, isCancel } from 'axios'

import { isClient4xxError, readErrorBody } from '@/api/core/errors'
import { errorReporting } from '@/platform/error-reporting/errorReporting'
import { toReportedAddress } from '@/platform/error-reporting/toReportedAddress'

import { announceFailedCall } from './failedCalls'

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

const READ_TIMEOUT_MS = 30_000
/** Longer: a change may be carried out all the same, and a payment with it. */
const CHANGE_TIMEOUT_MS = 75_000

/** Nobody waits for ever. */
const registerTimeout = (api: AxiosInstance) =>
  api.interceptors.request.use(request => ({
    ...request,
    timeout:
      request.timeout || (request.method?.toLowerCase() === 'get' ? READ_TIMEOUT_MS : CHANGE_TIMEOUT_MS),
  }))

export const createApiInstance = (baseURL: string): AxiosInstance => {
  const api = axios.create({
    baseURL,
    // Else a browser reads its cookies before each request, for a token that this server never gives.
    withXSRFToken: false,
  })
  registerTimeout(api)
  registerResponseInterceptor(api)
  return api
}
