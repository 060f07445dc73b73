import Big from 'big.js'

import type { DiscountCodeType } from '@/api/records/discounts'

import { type CheckoutDiscount, DiscountVariant } from './priceTypes'

/** What a discount takes off a price; never rounded. */
export const getItemDiscountValue = (
  price: number | undefined,
  discount: CheckoutDiscount | undefined,
  isProrated = false,
) => {
  if (!price || !discount) return 0

  const isForRenewalsOnly =
    discount.variant === DiscountVariant.CODE && discount.numberOfRenewalsDiscountIsValidFor != null
  if (isForRenewalsOnly && isProrated) return 0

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
