import type { HostStripeAccount } from '@/api/records/hosts'

import { HOST } from './hosts'
import { PLACE } from './places'
import type { World } from './world'

/** Places with an account of their own at the payment provider. */
const OF_PLACES: { hostId: number; placeId: number; account: HostStripeAccount }[] = [
  {
    hostId: HOST.IRONLINE,
    placeId: PLACE.IRONLINE_GOWANUS,
    account: { id: 122, accountId: 'acct_ironline_gowanus', countryCode: 'US' },
  },
]

export const paymentAccountsOf = (world: World, hostId: number) => {
  const own = world.hosts.find(({ id }) => id === hostId)?.stripeConnect
  const ofPlaces = OF_PLACES.filter(place => place.hostId === hostId).map(({ account }) => account)
  return own ? [own, ...ofPlaces] : ofPlaces
}

/** Who gets the money depends on the member's home location. */
export const paymentAccountOf = (world: World, hostId: number, homeLocationId: number | undefined) =>
  OF_PLACES.find(place => place.hostId === hostId && place.placeId === homeLocationId)?.account ??
  paymentAccountsOf(world, hostId)[0] ??
  null
