import type { AxiosInstance } from 'axios'
import axios, { isAxiosError, isCancel } from 'axios'

import { isClient4xxError, readErrorBody } from '@/api/core/errors'
import { errorReporting } from '@/platform/error-reporting/errorReporting'

const warn = (message: string, data?: Record<string, unknown>) =>
  errorReporting.addBreadcrumb({ category: 'api', level: 'warning', message, data })

const noteFailure = (failure: unknown) => {
  if (typeof failure === 'string') return warn(failure)
  if (isCancel(failure)) return warn(failure.message ?? '')
  if (!isAxiosError(failure) || !isClient4xxError(failure)) return

  const { method = '', url = '' } = failure.config ?? {}
  const body = readErrorBody(failure)
  // A query can hold personal values: it stays out.
  warn(`API error: ${method.toUpperCase()} ${url.replace(/\?.*$/, '')}`, {
    status: failure.response?.status,
    requestId: body?.requestId,
    message: body?.error,
  })
}

/** Leaves a breadcrumb for each refused or cancelled request. */
export const registerResponseInterceptor = (api: AxiosInstance) =>
  api.interceptors.response.use(undefined, failure => {
    noteFailure(failure)
    throw failure
  })

export const createApiInstance = (baseURL: string): AxiosInstance => {
  const api = axios.create({ baseURL })
  registerResponseInterceptor(api)
  return api
}
