/*
 * Wraps calls that need a signed-in member: the caller hands over client and user at the end, and
 * a paged call also its page.
 */
import type { AxiosInstance } from 'axios'

import type { User } from '@/api/records/user'

export type RequestContext = {
  api: AxiosInstance
  user: User
}

export type PagingRequestContext<PageParam = number> = RequestContext & {
  /** Absent for a list's first page. */
  pageParam?: PageParam
}

export type Fetcher<Result> = (context: RequestContext) => Promise<Result>
export type PagingFetcher<Result, PageParam = number> = (
  context: PagingRequestContext<PageParam>,
) => Promise<Result>

/**
 * Passes on `api` and `user` alone, so whatever else the caller's context holds, such as a
 * `pageParam`, does not reach the body.
 */
export const authenticatedRequest =
  <Result>(body: (context: RequestContext) => Promise<Result>): Fetcher<Result> =>
  ({ api, user }) =>
    body({ api, user })

export const authenticatedPagingRequest =
  <Result, PageParam = number>(
    body: (context: PagingRequestContext<PageParam>) => Promise<Result>,
  ): PagingFetcher<Result, PageParam> =>
  ({ api, user, pageParam }) =>
    body({ api, user, pageParam })
