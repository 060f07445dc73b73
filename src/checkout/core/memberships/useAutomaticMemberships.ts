/*
 * Makes the choice of paying memberships through `selectMemberships`, from effects that follow the
 * membership state. Each render builds the offers for the current kind and, for credits, a string
 * key of everything the pick rests on. The credits are picked anew when that key changes, so what
 * the member selects in between stays.
 */
import { useEffect, useEffectEvent } from 'react'

import { MembershipTypes } from '@/api/enumerations/wire'
import type { CheckoutState } from '@/checkout/core/checkoutValue'
import { useHostFeatureFlags } from '@/host/context/useHostFeatureFlags'
import {
  getMembershipAvailability,
  MembershipAvailabilityType,
} from '@/host/memberships/tiles/membershipAvailability'

import { getCreditsLeft, getOfferedMemberships, pickCredits, pickSubscription } from './offeredMemberships'

/** Chooses the memberships that pay, until the member chooses others. */
export const useAutomaticMemberships = ({
  membershipState,
  membershipData,
  derivedData,
  additionalTicketsState,
}: CheckoutState) => {
  const { enableNonTaxableMoneyCredits } = useHostFeatureFlags()
  const { membershipType, boughtMemberships = [], selectMemberships } = membershipState
  const { isGuestOnlyCheckout, totalPriceInCredits } = derivedData
  const guestCount = additionalTicketsState.appointmentGuests.length

  const isSubscription = membershipType === MembershipTypes.SUBSCRIPTION
  // Without a kind, or with no memberships of it, there are no offers.
  const offered = getOfferedMemberships(
    (membershipType && membershipData.categorizedMemberships[membershipType]) ?? [],
    { type: membershipType, enableNonTaxableMoneyCredits },
  )

  const available = offered
    .map(({ membership }) => membership)
    .filter(
      membership =>
        getMembershipAvailability({ membership, isGuestOnlyCheckout, guestCount }).type ===
        MembershipAvailabilityType.AVAILABLE,
    )
  const subscription = isSubscription ? pickSubscription(boughtMemberships, available) : undefined
  const isOtherSubscription = isSubscription && subscription !== boughtMemberships[0]

  const chooseSubscription = useEffectEvent(() => selectMemberships(subscription && [subscription]))
  useEffect(() => {
    if (isOtherSubscription) chooseSubscription()
  }, [isOtherSubscription, subscription])

  // Another price, or other packs, need another choice: one made for the old ones is dropped.
  const creditsKey =
    isSubscription || offered.length === 0
      ? undefined
      : JSON.stringify([
          membershipType,
          totalPriceInCredits,
          offered.map(({ id, membership }) => [id, getCreditsLeft(membership), membership.incompatibility]),
        ])
  // An effect event sees the latest offers and price without being a dependency itself.
  const chooseCredits = useEffectEvent(() => selectMemberships(pickCredits(offered, totalPriceInCredits)))
  // `offered` is a new array each time it is built, so the effect depends on the string instead;
  // with the array it could run after any render and overwrite the member's choice. An undefined
  // key, for a subscription or no offers, leaves the selection alone.
  useEffect(() => {
    if (creditsKey) chooseCredits()
  }, [creditsKey])
}
