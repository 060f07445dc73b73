/*
 * Checks how ticket count and discount work together in getPlanTimeline, each time for two
 * tickets.
 */
import type { CheckoutPaymentPlan } from '@/checkout/core/price/priceTypes'

import { getPlanTimeline } from './planTimeline'

/**
 * firstAfterDiscount counts only along with a discount type; without one the plan has no
 * discountInfo.
 */
const planWith = (
  discountCodeType?: 'percentage' | 'value',
  firstAfterDiscount = 30,
): CheckoutPaymentPlan => ({
  initialAmountInCurrency: 30,
  orderedInstallments: [
    {
      amountInCurrency: 25,
      discountAmountInCurrency: discountCodeType && 5,
      schedule: { type: 'days_after_purchase', daysAfterPurchase: 30 },
    },
  ],
  discountInfo: discountCodeType && {
    discountCodeType,
    initialPaymentDiscount: 30 - firstAfterDiscount,
    initialAmountInCurrencyAfterDiscount: firstAfterDiscount,
  },
})

// The first payment is 30 × 2 = 60. The later one is 25 × 2 = 50, less 5 × 2 for a percentage (40)
// or 5 once for a value (45).
it.each([
  ['as it is', planWith(), 60, 50],
  ['with a percentage off each ticket', planWith('percentage'), 60, 40],
  ['with a value off once', planWith('value'), 60, 45],
  ['with nothing left to pay now', planWith('percentage', 0), undefined, 40],
])('takes the plan for two tickets %s', (_, plan, dueNow, later) => {
  const timeline = getPlanTimeline(plan, 2)

  expect(timeline.dueNow).toBe(dueNow)
  expect(timeline.installments.map(({ amount }) => amount)).toEqual([later])
})
