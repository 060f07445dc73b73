import type { CheckoutPaymentPlan, InstallmentSchedule } from '@/checkout/core/price/priceTypes'

export type TimelineInstallment = { schedule: InstallmentSchedule; amount: number }

export type PlanTimeline = {
  /** Nothing when all is paid later. */
  dueNow?: number
  installments: TimelineInstallment[]
}

/** What the plan takes for all tickets, and when. */
export const getPlanTimeline = (plan: CheckoutPaymentPlan, totalTicketCount: number): PlanTimeline => {
  const { initialAmountInCurrency, orderedInstallments, discountInfo } = plan
  const firstAmount = discountInfo?.initialAmountInCurrencyAfterDiscount ?? initialAmountInCurrency
  // A percentage counts for each ticket, a value once.
  const discountedTickets = discountInfo?.discountCodeType === 'percentage' ? totalTicketCount : 1

  return {
    dueNow: firstAmount ? firstAmount * totalTicketCount : undefined,
    installments: orderedInstallments.map(({ schedule, amountInCurrency, discountAmountInCurrency }) => ({
      schedule,
      amount: Math.max(
        0,
        amountInCurrency * totalTicketCount - (discountAmountInCurrency ?? 0) * discountedTickets,
      ),
    })),
  }
}
