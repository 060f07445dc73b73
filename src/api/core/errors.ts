import { AxiosError, isAxiosError } from 'axios'

/** The JSON body of a failed answer, as far as the app reads it. */
export type ApiErrorBody = {
  /** A text as a rule; a refused child account has a record here. */
  error?: unknown
  message?: string
  requestId?: string
  errorCode?: string
}

const readBody = (failure: unknown): unknown => (isAxiosError(failure) ? failure.response?.data : undefined)

/** The failure carries an answer whose body is a record, so there is something to tell the member. */
export const isNetworkErrorWithMessage = (failure: unknown): boolean => {
  const body = readBody(failure)
  return typeof body === 'object' && body !== null
}

export const readErrorBody = (failure: unknown): ApiErrorBody | undefined =>
  isNetworkErrorWithMessage(failure) ? (readBody(failure) as ApiErrorBody) : undefined

export const isNetworkError = (failure: unknown): boolean => typeof readErrorBody(failure)?.error === 'string'

/** Of the answer; 0 when none came. */
export const readStatus = (failure: unknown) => (isAxiosError(failure) ? (failure.response?.status ?? 0) : 0)

export const isHttpStatusError = (statusClass: number) => (failure: unknown) =>
  Math.trunc(readStatus(failure) / 100) === statusClass

export const isClient4xxError = isHttpStatusError(4)
export const isServer5xxError = isHttpStatusError(5)

/** From a gateway that heard nothing from the server behind it. */
export const isGatewayError = (failure: unknown) => [502, 503, 504].includes(readStatus(failure))

/** No answer came within the request's time. */
export const isTimeout = (failure: unknown): boolean =>
  isAxiosError(failure) && failure.code === AxiosError.ECONNABORTED
