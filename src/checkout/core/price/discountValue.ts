import Big from 'big.js'

import { EntityType } from '@/api/enumerations/entities'
import type { DiscountCodeType } from '@/api/records/discounts'
import type { CheckoutEntity } from '@/checkout/core/cart/cartTypes'

import { type CheckoutDiscount, DiscountVariant } from './priceTypes'

/** The first payment covers only the rest of a period. */
export const getIsEntityPriceProrated = (entity?: CheckoutEntity) =>
  entity?.type === EntityType.MEMBERSHIP &&
  Boolean(entity.data.autoRenewOnDayInMonth) &&
  entity.data.priceBeforeProration !== entity.data.price

/** What a discount takes off a price; never rounded. */
export const getItemDiscountValue = (
  entity: CheckoutEntity | undefined,
  price: number | undefined,
  discount: CheckoutDiscount | undefined,
) => {
  if (!price || !discount) return 0

  const isForRenewalsOnly =
    discount.variant === DiscountVariant.CODE && discount.numberOfRenewalsDiscountIsValidFor != null
  if (isForRenewalsOnly && getIsEntityPriceProrated(entity)) return 0

  if (discount.type === 'value') return Math.min(discount.appliedDiscount, price)
  const rest = new Big(1).minus(new Big(discount.appliedDiscount ?? 0).div(100)).times(price)
  return price - rest.toNumber()
}

/** A percentage counts for each ticket, a value once for the order. */
export const getPaymentPlanDiscountForAllTickets = (
  type: DiscountCodeType | undefined,
  discount: number | undefined,
  numberOfTickets: number,
) => (discount ?? 0) * (type === 'percentage' ? numberOfTickets : 1)
