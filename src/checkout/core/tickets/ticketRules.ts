/*
 * Decides whether guests may come along, on which kind of ticket, how many at most, and whether a
 * guest pass takes them. getAdditionalTicketsType settles the kind, which getMaxAdditionalTickets
 * needs for its limit, while getGuestPassAvailability looks at the guests themselves. The
 * functions keep no state, and null for the number of spots means no limit.
 */
import { EntityType, PaymentType } from '@/api/enumerations/entities'
import { MembershipTypes } from '@/api/enumerations/wire'
import type { AdditionalTicket } from '@/bookings/guests/additionalTicket'
import type { EntityDerivedData } from '@/checkout/core/kinds/entityDerivedData'
import type { PaymentDerivedData } from '@/checkout/core/payment/paymentDerivedData'
import { OfferStatus } from '@/checkout/core/price/offer'
import type { CheckoutGuestPassInfo } from '@/host/memberships/tiles/guestPassInfo'

export const AdditionalTicketsType = { DROP_IN: 'drop-in', GUEST_PASS: 'guest-pass' } as const
export type AdditionalTicketsType = (typeof AdditionalTicketsType)[keyof typeof AdditionalTicketsType]

export const MembershipGuestPassAvailabilityType = {
  AVAILABLE: 'available',
  UNAVAILABLE: 'unavailable',
  EXISTING_USERS_UNSUPPORTED: 'existing-users-unsupported',
} as const

export type GuestPassAvailability =
  | {
      type:
        | typeof MembershipGuestPassAvailabilityType.AVAILABLE
        | typeof MembershipGuestPassAvailabilityType.UNAVAILABLE
    }
  | {
      type: typeof MembershipGuestPassAvailabilityType.EXISTING_USERS_UNSUPPORTED
      existingUserEmails: string[]
    }

const MOST_GUESTS = 9
/**
 * Applies to appointments on a subscription whose pass details are null; a class without those
 * details gets no guest passes at all.
 */
const MOST_GUESTS_ON_UNKNOWN_PASSES = 5

export type TicketsInput = {
  entityType: EntityType
  derivedData: Pick<EntityDerivedData, 'isWaitlistJoin' | 'numberOfAvailableSpots'> &
    Pick<PaymentDerivedData, 'isMoneyPayment' | 'isSubscription' | 'subscriptionGuestPassInfo'>
  paymentType?: PaymentType
  membershipType?: MembershipTypes
  offerStatus: OfferStatus
  areMultipleTicketsEnabled: boolean
  /** Nothing is to be paid, so no way to pay decides. */
  isFreeForAll: boolean
  hasGuestsFromAppointment: boolean
}

/** How guests come along: on tickets of their own, on the member's subscription, or not at all. */
export const getAdditionalTicketsType = (input: TicketsInput): AdditionalTicketsType | undefined => {
  const { derivedData, paymentType, membershipType } = input
  const spots = derivedData.numberOfAvailableSpots ?? Infinity

  if (input.entityType === EntityType.APPOINTMENT) {
    if (!input.hasGuestsFromAppointment) return undefined
    // Neither spots nor pass details are asked about here, since an appointment's guests were let
    // in by its own capacity.
    return derivedData.isSubscription ? AdditionalTicketsType.GUEST_PASS : AdditionalTicketsType.DROP_IN
  }
  if (input.entityType !== EntityType.SESSION) return undefined
  if (derivedData.isWaitlistJoin || input.offerStatus === OfferStatus.ACTIVE) return undefined

  const isPaidForEach =
    derivedData.isMoneyPayment || paymentType === PaymentType.PAY_LATER || input.isFreeForAll
  // The member takes one place, so drop-in guests need at least two. This comes before the passes:
  // a free class with two places gives drop-in even on a subscription, if several tickets are
  // enabled.
  if (isPaidForEach && spots > 1 && input.areMultipleTicketsEnabled) return AdditionalTicketsType.DROP_IN

  const isOnSubscription =
    paymentType === PaymentType.MEMBERSHIP &&
    membershipType === MembershipTypes.SUBSCRIPTION &&
    derivedData.subscriptionGuestPassInfo !== null
  // One place is enough here, as a guest on a pass may come without the member.
  return isOnSubscription && spots >= 1 ? AdditionalTicketsType.GUEST_PASS : undefined
}

type MostGuestsInput = {
  type?: AdditionalTicketsType
  spots: number | null
  includeMainTicket: boolean
  guestPassInfo: CheckoutGuestPassInfo | null
}

export const getMaxAdditionalTickets = ({
  type,
  spots,
  includeMainTicket,
  guestPassInfo,
}: MostGuestsInput) => {
  // Four spots with the member coming leave three for guests.
  const spotsForGuests = (spots ?? Infinity) - (includeMainTicket ? 1 : 0)
  // A remaining count of 0 stays 0 because of ??; just null or undefined falls back to 5.
  const most =
    type === AdditionalTicketsType.GUEST_PASS
      ? (guestPassInfo?.remainingGuestTickets ?? MOST_GUESTS_ON_UNKNOWN_PASSES)
      : MOST_GUESTS
  // With no spots left and the member coming, the difference is -1, which must not become a limit.
  return Math.max(0, Math.min(spotsForGuests, most))
}

export const getGuestPassAvailability = (
  guestPassInfo: CheckoutGuestPassInfo | null,
  guests: readonly AdditionalTicket[],
): GuestPassAvailability => {
  if (!guestPassInfo) return { type: MembershipGuestPassAvailabilityType.UNAVAILABLE }

  const existingUserEmails = guests
    .filter(({ existingMemberId }) => existingMemberId !== null)
    .map(({ email }) => email)
  // Existing customers matter only where passes are for new ones. A single one among the guests is
  // enough to change the answer for the whole group, and the e-mails tell whom it concerns.
  return guestPassInfo.isNewCustomersOnly && existingUserEmails.length > 0
    ? { type: MembershipGuestPassAvailabilityType.EXISTING_USERS_UNSUPPORTED, existingUserEmails }
    : { type: MembershipGuestPassAvailabilityType.AVAILABLE }
}
