/*
 * Turns an attempt to fill a last-minute spot into a status with prices, and an active one into a
 * discount on the order. The status is settled by checks in a fixed order: no attempt, input still
 * on its way, an attempt that no longer stands, and last the member's own switch.
 */
import { MobileV3MembersHostsSpotfillerAttemptDtoStatus as AttemptStatus } from '@/api/enumerations/generated'
import type { SpotfillerAttempt } from '@/api/records/spotfillerAttempts'

import { type CheckoutDiscount, DiscountVariant } from './priceTypes'

export const OfferStatus = {
  NONE: 'none',
  LOADING: 'loading',
  UNAVAILABLE: 'unavailable',
  ACTIVE: 'active',
  INACTIVE: 'inactive',
} as const
export type OfferStatus = (typeof OfferStatus)[keyof typeof OfferStatus]

/** A last-minute spot that the member was offered. */
export type Offer = {
  offerStatus: OfferStatus
  identification?: { spotfillerAttemptId: number; type: 'spotfiller' }
  /** While the offer is active or switched off. */
  priceData?: { priceInCurrency: number; priceInEventCredits: number; discountInCurrency: number }
}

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
}: OfferInput): Offer => {
  if (attemptId === undefined) return { offerStatus: OfferStatus.NONE }

  const identification = { spotfillerAttemptId: attemptId, type: 'spotfiller' as const }
  // Comes before the look at the attempt: one that is still being fetched may be undefined and
  // would pass for unavailable.
  if (sessionId === undefined || isAttemptFetching)
    return { offerStatus: OfferStatus.LOADING, identification }
  // An attempt that could not be read ends here too, so below it is certain to exist.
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
 * The status has to be asked as well, because an inactive offer carries the same price data.
 */
export const getDiscountFromOffer = ({ offerStatus, priceData }: Offer): CheckoutDiscount | undefined =>
  offerStatus === OfferStatus.ACTIVE && priceData
    ? { type: 'value', appliedDiscount: priceData.discountInCurrency, variant: DiscountVariant.OFFER }
    : undefined
