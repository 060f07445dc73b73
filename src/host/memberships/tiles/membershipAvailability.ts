import type { CompatibleBoughtMembership } from '@/api/records/payments'

import { getCheckoutMembershipGuestPassInfo } from './guestPassInfo'

export const MembershipAvailabilityType = {
  AVAILABLE: 'available',
  /** The server refuses it for this purchase. */
  INCOMPATIBLE_BASE: 'incompatible-base',
  /** The booking is for guests only, and the membership can bring none; or it can't bring all who come along. */
  INCOMPATIBLE_GUEST_ONLY_BOOKING: 'incompatible-guest-only-booking',
} as const
export type MembershipAvailabilityType =
  (typeof MembershipAvailabilityType)[keyof typeof MembershipAvailabilityType]

export type MembershipUnavailability =
  | { type: typeof MembershipAvailabilityType.INCOMPATIBLE_BASE; incompatibility: string }
  | { type: typeof MembershipAvailabilityType.INCOMPATIBLE_GUEST_ONLY_BOOKING }

export type MembershipAvailability =
  { type: typeof MembershipAvailabilityType.AVAILABLE } | MembershipUnavailability

type Membership = Pick<CompatibleBoughtMembership, 'incompatibility' | 'allowOverbooking' | 'guestUsageData'>

type AvailabilityInput = {
  membership: Membership
  isGuestOnlyCheckout: boolean
  /** Who come along whatever pays. */
  guestCount?: number
}

/** Whether a bought membership can pay in a checkout, and why not. */
export const getMembershipAvailability = ({
  membership,
  isGuestOnlyCheckout,
  guestCount = 0,
}: AvailabilityInput): MembershipAvailability => {
  const { incompatibility, allowOverbooking } = membership
  if (incompatibility && !allowOverbooking) {
    return { type: MembershipAvailabilityType.INCOMPATIBLE_BASE, incompatibility }
  }
  const passesLeft = getCheckoutMembershipGuestPassInfo(membership)?.remainingGuestTickets
  if (isGuestOnlyCheckout ? !passesLeft : passesLeft !== undefined && passesLeft < guestCount) {
    return { type: MembershipAvailabilityType.INCOMPATIBLE_GUEST_ONLY_BOOKING }
  }
  return { type: MembershipAvailabilityType.AVAILABLE }
}
