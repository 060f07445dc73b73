/*
 * Joins three sources: the host's settings, its home-type locations and the stored home locations
 * of the member and children. The last are asked for only once the first two show that the host
 * offers a choice.
 */
import { getMemberHomeLocation } from '@/api/operations/homeLocations'
import { QUERY_HOST_MEMBERS_HOME_LOCATIONS } from '@/api/queries/queryKeys'
import { STALE_TIME_15MIN } from '@/api/queries/staleTimes'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import { useHost } from '@/host/context/useHost'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'

import { useHostLocations } from './useHostLocations'

/** The home locations of the member and the member's children at the current host. */
export const useHostMembersHomeLocations = () => {
  const { host, hostId } = useHost()
  const { memberChildrenIds } = useMemberHosts()
  const { locations } = useHostLocations()
  // Also false while the locations load, as the list is empty until then.
  const isOffered = locations.length > 0 && Boolean(host?.memberHomeLocationSettings?.isEnabled)

  const { data, isLoadingError } = usePlavernQuery(
    [QUERY_HOST_MEMBERS_HOME_LOCATIONS, { hostId, memberChildrenIds }],
    getMemberHomeLocation({ hostId, childMemberIds: memberChildrenIds }),
    { enabled: isOffered, staleTime: STALE_TIME_15MIN },
  )

  // A record whose location is no longer listed is dropped: with locations 4 and 6, a home at 9
  // disappears.
  return {
    /** Missing until they are known. */
    homeLocations: isOffered
      ? data?.filter(({ locationId }) => locations.some(({ id }) => id === locationId))
      : [],
    isFailed: isOffered && isLoadingError,
  }
}
