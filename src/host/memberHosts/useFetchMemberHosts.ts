/*
 * Fills the query cache with the same reads that the rendering hooks use, then works out the host
 * ids with the same helpers as the provider, so followed hosts come first here too. No region is
 * applied.
 */
import { useQueryClient } from '@tanstack/react-query'

import { useAuth } from '@/api/auth/AuthContext'
import type { Fetcher } from '@/api/core/request'
import { useApi } from '@/api/environments/AppEnvironmentContext'
import { type PlavernQueryKey, toQueryKey } from '@/api/queries/queryKey'
import { IS_BRANDED_APP, IS_CORPORATE_APP, IS_GENERIC_APP } from '@/config/whitelabel'

import { joinHosts, selectFollowedHosts } from './editionHosts'
import {
  brandedHostsRead,
  corporateHostsRead,
  followedHostsRead,
  memberChildrenRead,
} from './memberHostReads'

type Read<Result> = { key: PlavernQueryKey; fetcher: Fetcher<Result>; staleTime: number }

/** Gives a function that fetches the member's hosts and children ahead, and answers with the hosts' ids. */
export const useFetchMemberHosts = () => {
  const queryClient = useQueryClient()
  const { authenticatedApi: api } = useApi()
  const { user } = useAuth()

  // fetchQuery answers from the cache while the entry is younger than staleTime, and rejects when
  // the request fails.
  const fetchAhead = <Result>({ key, fetcher, staleTime }: Read<Result>) =>
    queryClient.fetchQuery({ queryKey: toQueryKey(key), queryFn: () => fetcher({ api, user }), staleTime })

  return async () => {
    // The children are awaited only to have them in the cache, so their result isn't taken. If one
    // request fails, the whole call rejects.
    const [followed, branded, corporate] = await Promise.all([
      fetchAhead(followedHostsRead(user.memberId)),
      IS_BRANDED_APP ? fetchAhead(brandedHostsRead) : [],
      IS_CORPORATE_APP ? fetchAhead(corporateHostsRead) : [],
      fetchAhead(memberChildrenRead),
    ])
    // In a generic app both lists are empty and the ids are those of the followed hosts.
    const offered = [...branded, ...corporate]
    return joinHosts(selectFollowedHosts(followed, offered, IS_GENERIC_APP), offered).map(({ id }) => id)
  }
}
