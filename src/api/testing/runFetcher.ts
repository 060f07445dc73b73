import axios from 'axios'

import type { PagingRequestContext } from '@/api/core/request'

const user = { id: 1, memberId: 7, email: '', firstName: '', lastName: '', userRoles: [] }

type Circumstances<PageParam> = {
  /** What the server says. */
  answer?: unknown
  pageParam?: PageParam
}

/** Runs a fetcher for the member 7 without a server, and notes what it asks: method, address and body. */
export const runFetcher = async <Result, PageParam>(
  fetcher: (context: PagingRequestContext<PageParam>) => Promise<Result>,
  { answer, pageParam }: Circumstances<PageParam> = {},
) => {
  const requests: string[] = []
  const api = axios.create({
    adapter: async config => {
      const uri = decodeURIComponent(axios.getUri(config))
      requests.push([config.method?.toUpperCase(), uri, config.data].filter(Boolean).join(' '))
      return { data: answer, status: 200, statusText: 'OK', headers: {}, config }
    },
  })
  const result = await fetcher({ api, user, pageParam })
  return { requests, result }
}
