/*
 * Picks the bounds of a dynamic price from the fields in which a session, a membership or a video
 * keeps them; other types, and a missing entity, have no limits.
 */
import { EntityType } from '@/api/enumerations/entities'
import type { CheckoutEntity } from '@/checkout/core/cart/cartTypes'

type Limits = { minValue?: number; maxValue?: number }

/**
 * Turns null into undefined, while a limit of 0 stays.
 */
const toLimits = (minValue?: number | null, maxValue?: number | null): Limits => ({
  minValue: minValue ?? undefined,
  maxValue: maxValue ?? undefined,
})

/** Between which amounts the member names the price. */
export const getEntityDynamicPriceLimits = (entity?: CheckoutEntity): Limits => {
  switch (entity?.type) {
    case EntityType.SESSION:
      return toLimits(entity.data.dynamicTicketPriceMin, entity.data.dynamicTicketPriceMax)
    case EntityType.MEMBERSHIP:
      return toLimits(entity.data.minimumPrice, entity.data.maximumPrice)
    case EntityType.ONDEMAND_VIDEO:
      return toLimits(entity.data.dynamicPriceMin, entity.data.dynamicPriceMax)
    default:
      return {}
  }
}
