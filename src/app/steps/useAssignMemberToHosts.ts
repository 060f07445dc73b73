import { useEffect, useRef } from 'react'

import { assignMemberToHost } from '@/api/operations/hosts'
import { QUERY_MEMBER_HOSTS_FOLLOWING } from '@/api/queries/queryKeys'
import { useInvalidateQueries } from '@/api/queries/useInvalidateQueries'
import { usePlavernMutation } from '@/api/queries/usePlavernMutation'
import { useServerErrorToast } from '@/api/queries/useServerErrorToast'
import { config } from '@/config/whitelabel'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'

/** In the app of a single host every member follows that host. */
export const useAssignMemberToHosts = () => {
  const { allowedFollowingHosts, isHostFetching, isHostLoading } = useMemberHosts()
  const invalidateQueries = useInvalidateQueries()
  const isAssigned = useRef(false)

  const { mutate: assign } = usePlavernMutation(assignMemberToHost, {
    // The app does it by itself: the member need not hear of a lost connection.
    onError: useServerErrorToast(),
    onSuccess: () => {
      isAssigned.current = true
      return invalidateQueries(QUERY_MEMBER_HOSTS_FOLLOWING)
    },
  })

  const onlyHostId = config.HOSTS?.length === 1 ? config.HOSTS[0]?.id : undefined
  const isFollowing = allowedFollowingHosts.some(host => host.id === onlyHostId)
  const mustFollow = Boolean(onlyHostId) && !isHostLoading && !isHostFetching && !isFollowing

  useEffect(() => {
    // One success is enough, whatever the refetched list says.
    if (mustFollow && onlyHostId && !isAssigned.current) assign({ hostIds: [onlyHostId] })
    // eslint-disable-next-line react-hooks/exhaustive-deps -- `assign` is new in each render
  }, [mustFollow, onlyHostId])
}
