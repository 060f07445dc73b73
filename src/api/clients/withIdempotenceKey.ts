import type { AxiosInstance, AxiosRequestConfig } from 'axios'

/** The client, but what it posts goes out under this key in place of a new one. */
export const withIdempotenceKey = (
  api: AxiosInstance,
  key: string,
  onPost?: (path: string, body: unknown) => void,
): AxiosInstance => {
  const post = (path: string, body?: unknown, config: AxiosRequestConfig = {}) => {
    onPost?.(path, body)
    return api.post(path, body, { ...config, idempotenceKey: key })
  }
  return Object.assign(Object.create(api), { post })
}
