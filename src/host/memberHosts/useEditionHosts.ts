import { useAuth } from '@/api/auth/AuthContext'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { IS_BRANDED_APP, IS_CORPORATE_APP } from '@/config/whitelabel'

import { brandedHostsRead, corporateHostsRead, followedHostsRead } from './memberHostReads'

/** What was asked for ahead and failed stays so until the member tries again. */
const retryOnMount = false

/** The three lists from which the app's hosts are made; those of other editions stay empty. */
export const useEditionHosts = () => {
  const { user } = useAuth()
  const followedRead = followedHostsRead(user.memberId)

  const branded = usePlavernQuery(brandedHostsRead.key, brandedHostsRead.fetcher, {
    enabled: IS_BRANDED_APP,
    staleTime: brandedHostsRead.staleTime,
    retryOnMount,
  })
  const corporate = usePlavernQuery(corporateHostsRead.key, corporateHostsRead.fetcher, {
    enabled: IS_CORPORATE_APP,
    staleTime: corporateHostsRead.staleTime,
    retryOnMount,
  })
  const followed = usePlavernQuery(followedRead.key, followedRead.fetcher, {
    staleTime: followedRead.staleTime,
    retryOnMount,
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
