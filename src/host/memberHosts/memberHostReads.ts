/*
 * Pairs each query key with its fetcher and stale time, so that the hooks that render the lists
 * find what useFetchMemberHosts has put in the cache.
 */
import { getMemberChildren } from '@/api/operations/children'
import { getCorporateHosts, getHosts, getMemberFollowingHosts } from '@/api/operations/hosts'
import {
  QUERY_MEMBER_CHILDREN,
  QUERY_MEMBER_CORPORATE_HOSTS,
  QUERY_MEMBER_HOSTS,
  QUERY_MEMBER_HOSTS_FOLLOWING,
} from '@/api/queries/queryKeys'
import { STALE_TIME_15MIN, STALE_TIME_1HOUR } from '@/api/queries/staleTimes'
import { config } from '@/config/whitelabel'

// Read by the signed-in app, and ahead of it while it's still being rendered: both must name the same entries.

const hostIds = config.HOST_IDS ?? []
/**
 * The corporate read is built when the module loads, in other editions too, so it needs some id;
 * useEditionHosts enables it only in a corporate app.
 */
const corporateId = config.CORPORATE?.id ?? 0

export const brandedHostsRead = {
  key: [QUERY_MEMBER_HOSTS, hostIds] as const,
  fetcher: getHosts({ hostIds }),
  staleTime: STALE_TIME_1HOUR,
}

export const corporateHostsRead = {
  key: [QUERY_MEMBER_CORPORATE_HOSTS, corporateId] as const,
  fetcher: getCorporateHosts({ corporateId }),
  staleTime: STALE_TIME_1HOUR,
}

/**
 * A function, since the key holds the member's id: each member gets an entry of their own.
 */
export const followedHostsRead = (memberId: number) => ({
  key: [QUERY_MEMBER_HOSTS_FOLLOWING, memberId] as const,
  fetcher: getMemberFollowingHosts(),
  staleTime: STALE_TIME_15MIN,
})

export const memberChildrenRead = {
  key: QUERY_MEMBER_CHILDREN,
  fetcher: getMemberChildren(),
  staleTime: STALE_TIME_15MIN,
} as const
