/*
 * Works out, for one kind of membership, which of the member's memberships pay and whether their
 * credits cover the price, and supplies the two callbacks that change that choice. Nothing is
 * stored here: the choice is read from `choices` and written through `change`, so the state is
 * computed anew from its input. A choice of credits is saved together with the basis it was made
 * on, and it counts only while that basis stays the same.
 */
import { MembershipTypes } from '@/api/enumerations/wire'
import type { CompatibleBoughtMembership } from '@/api/records/payments'
import {
  type ChangeChoices,
  type CheckoutChoices,
  chooseMembershipType,
} from '@/checkout/core/cart/checkoutChoices'
import { areCreditsEnough } from '@/checkout/core/payment/areCreditsEnough'

import { getCreditsLeft, type OfferedMembership, pickCredits, sumCredits } from './offeredMemberships'

export type MembershipPaymentState = {
  membershipType?: MembershipTypes
  /** Of this type. */
  offeredMemberships: OfferedMembership[]
  /** Those that pay. */
  boughtMemberships: CompatibleBoughtMembership[]
  /** A subscription always is. */
  areCreditsEnough: boolean
  selectMembershipType: (type?: MembershipTypes) => void
  selectMemberships: (memberships: CompatibleBoughtMembership[]) => void
}

type MembershipPaymentInput = {
  membershipType?: MembershipTypes
  offeredMemberships: OfferedMembership[]
  subscription?: CompatibleBoughtMembership
  /** In the unit of the credits. */
  price: number
  currency?: string | null
  choices: Pick<CheckoutChoices, 'boughtMemberships' | 'creditsBasis'>
  change: ChangeChoices
}

/** Which memberships pay: the chosen credits, else as many as the price takes. */
export const getMembershipPaymentState = ({
  membershipType,
  offeredMemberships,
  subscription,
  price,
  currency,
  choices,
  change,
}: MembershipPaymentInput): MembershipPaymentState => {
  // Another price, or other packs, need another choice: one made for the old ones doesn't count.
  const creditsBasis = JSON.stringify([
    price,
    offeredMemberships.map(({ id, membership }) => [
      id,
      getCreditsLeft(membership),
      membership.incompatibility,
    ]),
  ])
  // The subscription arrives already picked by the caller, so `choices` is not consulted for it.
  const getBoughtMemberships = () => {
    if (!membershipType) return []
    if (membershipType === MembershipTypes.SUBSCRIPTION) return subscription ? [subscription] : []
    // An empty saved choice is still a choice: a member who took back every pack doesn't get the
    // automatic pick again until the basis changes.
    return choices.boughtMemberships && choices.creditsBasis === creditsBasis
      ? choices.boughtMemberships
      : pickCredits(offeredMemberships, price, currency)
  }
  const boughtMemberships = getBoughtMemberships()
  return {
    membershipType,
    offeredMemberships,
    boughtMemberships,
    areCreditsEnough:
      membershipType === MembershipTypes.SUBSCRIPTION ||
      areCreditsEnough(sumCredits(boughtMemberships), price, { type: membershipType, currency }),
    selectMembershipType: type => change(chooseMembershipType(type)),
    // The basis has to be saved along with the packs, as the comparison above would otherwise
    // judge them by an older one.
    selectMemberships: memberships => change({ boughtMemberships: memberships, creditsBasis }),
  }
}
