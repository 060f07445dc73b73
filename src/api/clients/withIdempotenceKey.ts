import type { AxiosInstance, AxiosRequestConfig } from 'axios'

import type { Fetcher } from '@/api/core/request'

/** Sends what the operation posts under this key in place of a new one. */
export const withIdempotenceKey =
  <Result>(operation: Fetcher<Result>, key: string): Fetcher<Result> =>
  ({ api, user }) => {
    const post = (path: string, body?: unknown, config: AxiosRequestConfig = {}) =>
      api.post(path, body, { ...config, idempotenceKey: key })
    const keyedApi: AxiosInstance = Object.assign(Object.create(api), { post })
    return operation({ api: keyedApi, user })
  }
