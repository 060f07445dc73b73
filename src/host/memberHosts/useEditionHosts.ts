import { useAuth } from '@/api/auth/AuthContext'
import { getCorporateHosts, getHosts, getMemberFollowingHosts } from '@/api/operations/hosts'
import {
  QUERY_MEMBER_CORPORATE_HOSTS,
  QUERY_MEMBER_HOSTS,
  QUERY_MEMBER_HOSTS_FOLLOWING,
} from '@/api/queries/queryKeys'
import { STALE_TIME_15MIN, STALE_TIME_1HOUR } from '@/api/queries/staleTimes'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { config, IS_BRANDED_APP, IS_CORPORATE_APP } from '@/config/whitelabel'

/** The three lists from which the app's hosts are made; those of other editions stay empty. */
export const useEditionHosts = () => {
  const { user } = useAuth()
  const configuredIds = config.HOST_IDS ?? []
  const corporateId = config.CORPORATE?.id ?? 0

  const branded = usePlavernQuery([QUERY_MEMBER_HOSTS, configuredIds], getHosts({ hostIds: configuredIds }), {
    enabled: IS_BRANDED_APP,
    staleTime: STALE_TIME_1HOUR,
  })
  const corporate = usePlavernQuery(
    [QUERY_MEMBER_CORPORATE_HOSTS, corporateId],
    getCorporateHosts({ corporateId }),
    {
      enabled: IS_CORPORATE_APP,
      staleTime: STALE_TIME_1HOUR,
    },
  )
  const followed = usePlavernQuery([QUERY_MEMBER_HOSTS_FOLLOWING, user.memberId], getMemberFollowingHosts(), {
    staleTime: STALE_TIME_15MIN,
  })

  const failed = [branded, corporate, followed].filter(({ isError, data }) => isError && !data)

  return {
    brandedHosts: branded.data,
    corporateHosts: corporate.data,
    followedHosts: followed.data,
    isHostLoading: branded.isLoading || corporate.isLoading || followed.isLoading,
    isHostFetching: followed.isFetching,
    isHostSuccess: branded.isSuccess || corporate.isSuccess || followed.isSuccess,
    isHostFailed: failed.length > 0,
    retryHosts: () => failed.forEach(({ refetch }) => void refetch()),
  }
}
