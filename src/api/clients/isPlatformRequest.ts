import type { InternalAxiosRequestConfig } from 'axios'

const ABSOLUTE_ADDRESS = /^([a-z][a-z\d+.-]*:)?\/\//i

/**
 * Whether the request goes to the platform's server. Outside services are called at absolute
 * addresses and get none of our headers, credentials or cookies.
 */
export const isPlatformRequest = ({ url = '', baseURL = '' }: InternalAxiosRequestConfig) =>
  !ABSOLUTE_ADDRESS.test(url) || (baseURL !== '' && url.startsWith(`${baseURL.replace(/\/$/, '')}/`))
