import type { WaiverType } from '@/api/enumerations/wire'

import type { Member } from './people'
import type { World } from './world'

type BuyerDetails = {
  buyForMemberId?: number
  homeLocationId?: number
  waiverTypes?: WaiverType[]
  isWaiverAccepted?: boolean
}

/** What a purchase says about its buyer stays known: the signed documents and the home location. */
export const rememberBuyer = (world: World, member: Member, hostId: number, details: BuyerDetails) => {
  const accountId = details.buyForMemberId ?? member.memberId
  if (details.homeLocationId !== undefined) {
    world.homeLocations.set(`${accountId}/${hostId}`, details.homeLocationId)
  }
  if (!details.isWaiverAccepted) return
  for (const type of details.waiverTypes ?? [])
    world.acceptedWaivers.add(`${member.memberId}/${hostId}/${type}`)
}
