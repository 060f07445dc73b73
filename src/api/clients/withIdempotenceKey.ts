import type { AxiosInstance, AxiosRequestConfig } from 'axios'

/** A payment may be carried out all the same: it is given up later than anything else. */
const PAYMENT_TIMEOUT_MS = 75_000

type Options = {
  isPayment?: boolean
  onPost?: (call: { path: string; body: unknown }) => void
}

/** The client, but what it posts goes out under this key in place of a new one. */
export const withIdempotenceKey = (
  api: AxiosInstance,
  key: string,
  { isPayment, onPost }: Options = {},
): AxiosInstance => {
  const post = (path: string, body?: unknown, config: AxiosRequestConfig = {}) => {
    onPost?.({ path, body })
    return api.post(path, body, {
      ...(isPayment && { timeout: PAYMENT_TIMEOUT_MS }),
      ...config,
      idempotenceKey: key,
    })
  }
  return Object.assign(Object.create(api), { post })
}
