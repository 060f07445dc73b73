/*
 * Gathers the age limits that a checkout's cart brings with it, each with the date from which it
 * counts. The hook reads the two parts of the cart that can carry limits and hands them to a plain
 * function, which returns one flat list. The list is empty when nothing restricts.
 */
import { useState } from 'react'

import { EntityType } from '@/api/enumerations/entities'
import type { AgeRestriction } from '@/bookings/guests/ageRestrictions'
import type { CheckoutCart } from '@/checkout/core/cart/cartTypes'
import { useCheckout } from '@/checkout/core/useCheckout'

type Restricted = {
  isRestrictedByAge?: boolean
  minEligibleAge?: number | null
  maxEligibleAge?: number | null
}

/**
 * Returns a list of none or one, so that callers can spread it without a check.
 */
const toRestriction = (record: Restricted, startsAt: Date, entityType: EntityType): AgeRestriction[] =>
  record.isRestrictedByAge
    ? [{ startsAt, minAge: record.minEligibleAge, maxAge: record.maxEligibleAge, entityType }]
    : []

/** The ages that what is bought asks for, and the session that is booked with it. */
const getAgeRestrictionsForCheckoutState = (
  { entity, autoBookEntity }: Pick<CheckoutCart, 'entity' | 'autoBookEntity'>,
  now: Date,
): AgeRestriction[] => {
  const ofEntity = () => {
    if (entity?.type === EntityType.SESSION) {
      return toRestriction(entity.data, new Date(entity.data.startsAt), entity.type)
    }
    // A membership without a start date is measured from now.
    if (entity?.type === EntityType.MEMBERSHIP) {
      const { startDate } = entity.data
      return toRestriction(entity.data, startDate ? new Date(startDate) : now, entity.type)
    }
    return []
  }
  const ofAutoBooking = () =>
    autoBookEntity?.type === EntityType.SESSION
      ? toRestriction(autoBookEntity.data, new Date(autoBookEntity.data.startsAt), autoBookEntity.type)
      : []

  return [...ofEntity(), ...ofAutoBooking()]
}

export const useCheckoutAgeRestrictions = () => {
  const entity = useCheckout(({ cart }) => cart.entity)
  const autoBookEntity = useCheckout(({ cart }) => cart.autoBookEntity)
  // Kept in state so that the date stays the same across renders; a new one each time would shift
  // the limits.
  const [now] = useState(() => new Date())

  return getAgeRestrictionsForCheckoutState({ entity, autoBookEntity }, now)
}
