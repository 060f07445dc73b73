import type { AxiosInstance, AxiosRequestConfig } from 'axios'

/** The client, but what it posts goes out under this key in place of a new one. `onPost` hears of each. */
export const withIdempotenceKey = (api: AxiosInstance, key: string): AxiosInstance => {
  const post = (path: string, body?: unknown, config: AxiosRequestConfig = {}) =>
    api.post(path, body, { ...config, idempotenceKey: key })
  return Object.assign(Object.create(api), { post })
}
