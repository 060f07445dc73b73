/*
 * Decides why a purchase is refused, from its arguments alone: the current time is passed in, and
 * nothing is stored. One function translates the server's check, another walks through the local
 * facts in a fixed order and ends with the session's own state. Undefined means that no reason was
 * found, so the order of the tests decides which reason the member sees.
 */
import { EntityType, RestrictionType } from '@/api/enumerations/entities'
import type { RestrictionCheck } from '@/api/records/payments'
import type { CheckoutEntity, CheckoutSession } from '@/checkout/core/cart/cartTypes'
import type { CheckoutDerivedData } from '@/checkout/core/checkoutValue'
import { OfferStatus } from '@/checkout/core/price/offer'
import { describeEntity } from '@/checkout/core/kinds/kinds'

const MINUTE_MS = 60_000

type SaleTimes = Pick<CheckoutSession, 'salesCutoff' | 'startsAt' | 'endsAt'>

/** Sales end so many minutes before the start, or else with the session itself. */
export const isSessionClosed = ({ salesCutoff, startsAt, endsAt }: SaleTimes, now: Date) => {
  // The loose comparison catches both null and undefined, while 0 remains a real cutoff. With a
  // start at 18:00 and a cutoff of 90, the last moment is 16:30.
  const lastMoment = salesCutoff == null ? Date.parse(endsAt) : Date.parse(startsAt) - salesCutoff * MINUTE_MS
  return lastMoment < now.getTime()
}

/** The server's own no. A birthday that is missing can still be asked for. */
export const resolveRemoteRestriction = (
  entityType: EntityType | undefined,
  check: RestrictionCheck | undefined,
): RestrictionType | undefined => {
  // One child with access is enough to lift the refusal, whatever its reason.
  if (!check?.hasRestrictedAccess || check.anyChildHasAccess) return undefined
  // Has to stay ahead of the birthday test: at an appointment a missing birthday is a refusal too.
  if (entityType === EntityType.APPOINTMENT) return RestrictionType.TAG_RESTRICTION
  if (check.reasonType === 'age-restriction-birthday-missing') return undefined
  // A refusal with any other reason, or with none, is reported as a tag restriction.
  return check.reasonType === 'age-restriction-incompatible-age'
    ? RestrictionType.AGE_RESTRICTION
    : RestrictionType.TAG_RESTRICTION
}

export type LocalRestrictionInput = {
  entity?: CheckoutEntity
  offerStatus: OfferStatus
  derivedData: Pick<
    CheckoutDerivedData,
    | 'isGuestOnlyCheckout'
    | 'isWaitlistJoin'
    | 'isMembershipFreeTrial'
    | 'isMembershipPaymentRequired'
    | 'isFreeBooking'
  >
  hasGuestPasses: boolean
  hasPaymentAccount: boolean
  membershipTypesLength: number
  availablePaymentTypesLength: number
  now: Date
}

const getSessionRestriction = (session: CheckoutSession, now: Date) => {
  if (session.deletedAt) return RestrictionType.SESSION_DELETED
  if (session.isCancelled) return RestrictionType.SESSION_CANCELLED
  if (isSessionClosed(session, now)) return RestrictionType.SESSION_CLOSED
  // Places on the waitlist keep a full session open, as long as the waitlist is allowed and not
  // full itself.
  const canWait = session.allowWaitlist && !session.waitlistFull
  return session.sessionFull && !canWait ? RestrictionType.SESSION_FULL : undefined
}

/** Why the member can't buy this, as far as the app knows by itself. The first reason counts. */
export const resolveLocalRestriction = ({
  entity,
  offerStatus,
  derivedData,
  hasGuestPasses,
  hasPaymentAccount,
  membershipTypesLength,
  availablePaymentTypesLength,
  now,
}: LocalRestrictionInput): RestrictionType | undefined => {
  const { isGuestOnlyCheckout, isMembershipFreeTrial } = derivedData
  // Without a description both flags are undefined, so only a free trial can then ask for a card.
  const { isTuitionExclusive, isOnlyCardTaken } = describeEntity(entity) ?? {}
  const isCardNeeded = isOnlyCardTaken || isMembershipFreeTrial || isTuitionExclusive

  // An active offer is refused only when the checkout is for guests alone; an unavailable one is
  // refused for anybody.
  if (
    offerStatus === OfferStatus.UNAVAILABLE ||
    (offerStatus === OfferStatus.ACTIVE && isGuestOnlyCheckout)
  ) {
    return RestrictionType.OFFER_UNAVAILABLE
  }
  if (isGuestOnlyCheckout && !hasGuestPasses) return RestrictionType.GUEST_PASSES_REQUIRED_RESTRICTION
  if (isTuitionExclusive && isGuestOnlyCheckout) return RestrictionType.SESSION_TUITION_EXCLUSIVE_GUEST_ONLY
  if (isTuitionExclusive && derivedData.isWaitlistJoin) {
    return RestrictionType.SESSION_TUITION_EXCLUSIVE_WAITLIST
  }
  // Stands after the guest and waitlist tests, so a tuition class names those reasons before a
  // missing payment account.
  if (isCardNeeded && !hasPaymentAccount) return RestrictionType.CARD_REQUIRED_BUT_NOT_AVAILABLE
  if (membershipTypesLength === 0 && derivedData.isMembershipPaymentRequired) {
    return RestrictionType.REQUIRED_MEMBERSHIP_RESTRICTION
  }
  if (!derivedData.isFreeBooking && availablePaymentTypesLength === 0) {
    return RestrictionType.NO_AVAILABLE_PAYMENT_METHOD
  }
  // A session's own state comes last: a cancelled session without a way to pay reports
  // NO_AVAILABLE_PAYMENT_METHOD, not SESSION_CANCELLED.
  return entity?.type === EntityType.SESSION ? getSessionRestriction(entity.data, now) : undefined
}
