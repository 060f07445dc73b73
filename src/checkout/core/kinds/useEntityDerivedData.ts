/*
 * Gathers what the host knows about the member, such as accounts, waivers and home locations, and
 * passes it with the bought thing to getEntityDerivedData. Beside that result it reports whether
 * the home locations are known or have failed, so that a caller can tell an unfinished read from
 * an empty one. The reads run side by side, and the result is worked out anew on each render from
 * whatever has arrived.
 */
import { getHostMemberWaiversStatus } from '@/api/operations/hosts'
import { QUERY_HOST_MEMBERS_WAIVERS } from '@/api/queries/queryKeys'
import { STALE_TIME_INFINITE } from '@/api/queries/staleTimes'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import type { AutoBookEntity, CheckoutEntity } from '@/checkout/core/cart/cartTypes'
import type { CheckoutChoices } from '@/checkout/core/cart/checkoutChoices'
import type { CheckoutStart } from '@/checkout/core/checkoutParams'
import { useHost } from '@/host/context/useHost'
import { useHostLocations } from '@/host/locations/useHostLocations'
import { useHostMembersHomeLocations } from '@/host/locations/useHostMembersHomeLocations'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'

import { getEntityDerivedData } from './entityDerivedData'

type DerivedDataArgs = {
  params: CheckoutStart
  choices: CheckoutChoices
  entity?: CheckoutEntity
  /** What is booked along, while that is switched on. */
  bookedEntity?: AutoBookEntity
}

/** What follows from the thing that is bought, with what the host knows about the member. */
export const useEntityDerivedData = ({
  params: { hybridOnlineSessionId, giftCardValue },
  choices: { accountId },
  entity,
  bookedEntity,
}: DerivedDataArgs) => {
  const { host, hostId } = useHost()
  const { allMemberAccounts, memberChildrenIds } = useMemberHosts()
  const { locations: homeLocations, isSuccess, isError } = useHostLocations()
  const members = useHostMembersHomeLocations()
  // Until the waivers are in, and also if their read fails, the list is empty. The children's ids
  // are part of the key, so a change in them asks again.
  const { data: waiversStatus = [] } = usePlavernQuery(
    [QUERY_HOST_MEMBERS_WAIVERS, { hostId, memberChildrenIds }],
    getHostMemberWaiversStatus(hostId, memberChildrenIds),
    { staleTime: STALE_TIME_INFINITE, hasNoFace: true },
  )

  // Where the host doesn't use home locations, or isn't loaded yet, nothing has to be waited for.
  const isHomeLocationWanted = Boolean(host?.memberHomeLocationSettings?.isEnabled)
  // Locations already in hand count as known even if the latest read didn't succeed.
  const areLocationsKnown = isSuccess || homeLocations.length > 0

  const entityDerivedData = getEntityDerivedData({
    entity,
    accountId,
    allMemberAccounts,
    host,
    waiversStatus,
    memberHomeLocations: members.homeLocations,
    homeLocations,
    autoBookEntityType: bookedEntity?.type,
    hybridOnlineSessionId,
    giftCardValue,
  })
  // With home locations wanted, isKnown needs both the host's locations and the members' own. A
  // failed read of the host's locations counts as failed only with none in hand: an error with
  // three locations still listed isn't a failure. With home locations not wanted, isKnown is true
  // and isFailed false whatever the reads did.
  return {
    entityDerivedData,
    homeLocationsRead: {
      isKnown: !isHomeLocationWanted || (areLocationsKnown && members.homeLocations !== undefined),
      isFailed: isHomeLocationWanted && ((isError && !areLocationsKnown) || members.isFailed),
    },
  }
}
