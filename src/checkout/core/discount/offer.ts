/*
 * Follows a last-minute offer from the attempt's id to a discount on the price. The first function
 * settles the offer's status and, if it stands, its prices; the second turns that state into a
 * discount.
 */
import { MobileV3MembersHostsSpotfillerAttemptDtoStatus as AttemptStatus } from '@/api/enumerations/generated'
import type { SpotfillerAttempt } from '@/api/records/spotfillerAttempts'
import { type OfferState, OfferStatus } from '@/checkout/core/checkoutValue'
import { type CheckoutDiscount, DiscountVariant } from '@/checkout/core/price/priceTypes'

type OfferInput = {
  attemptId?: number
  attempt?: SpotfillerAttempt
  isAttemptFetching: boolean
  sessionId?: number
  isOfferOn: boolean
}

/** Whether the last-minute offer that the member answers still stands. */
export const getSpotfillerOfferState = ({
  attemptId,
  attempt,
  isAttemptFetching,
  sessionId,
  isOfferOn,
}: OfferInput): Omit<OfferState, 'setIsSpotfillerOfferActive'> => {
  if (attemptId === undefined) return { offerStatus: OfferStatus.NONE }

  const identification = { spotfillerAttemptId: attemptId, type: 'spotfiller' as const }
  // Without the session's id the attempt can't be matched yet, so this counts as loading, not as
  // unavailable.
  if (sessionId === undefined || isAttemptFetching)
    return { offerStatus: OfferStatus.LOADING, identification }
  // An attempt that is absent after fetching ends here too, since its status is then undefined.
  if (attempt?.status !== AttemptStatus.NOTIFIED || attempt.sessionId !== sessionId) {
    return { offerStatus: OfferStatus.UNAVAILABLE, identification }
  }
  return {
    offerStatus: isOfferOn ? OfferStatus.ACTIVE : OfferStatus.INACTIVE,
    identification,
    priceData: {
      priceInCurrency: Number(attempt.priceInCurrency),
      priceInEventCredits: Number(attempt.priceInEventCredits),
      discountInCurrency: Number(attempt.discountValueInCurrency),
    },
  }
}

/**
 * A declined offer keeps its prices but is INACTIVE, so it takes nothing off; only ACTIVE does.
 */
export const getDiscountFromOffer = ({
  offerStatus,
  priceData,
}: Pick<OfferState, 'offerStatus' | 'priceData'>): CheckoutDiscount | undefined =>
  offerStatus === OfferStatus.ACTIVE && priceData
    ? { type: 'value', appliedDiscount: priceData.discountInCurrency, variant: DiscountVariant.OFFER }
    : undefined
