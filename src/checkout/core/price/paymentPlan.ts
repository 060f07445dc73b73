import type { DiscountVerification } from '@/api/records/discounts'
import type { PaymentPlan, PaymentPlanEntry } from '@/api/records/payments'

import type {
  CheckoutDiscount,
  CheckoutPaymentPlan,
  DiscountCodeInfo,
  InstallmentSchedule,
  PaymentPlanInstallment,
} from './priceTypes'

/** The amount due at purchase; a plan without exactly one can't be offered. */
const getInitialEntry = <Entry extends PaymentPlanEntry>(entries: readonly Entry[]) => {
  const initialEntries = entries.filter(({ daysAfterPurchase }) => daysAfterPurchase === 0)
  return initialEntries.length === 1 ? initialEntries[0] : undefined
}

const getScheduleForEntry = ({
  daysAfterPurchase,
  installmentDate,
}: PaymentPlanEntry): InstallmentSchedule | undefined => {
  if (daysAfterPurchase !== null) return { type: 'days_after_purchase', daysAfterPurchase }
  // A day without a time is a day of the member's calendar.
  return installmentDate === null
    ? undefined
    : { type: 'fixed_date', date: new Date(`${installmentDate.slice(0, 10)}T00:00`) }
}

const getOrder = ({ schedule }: PaymentPlanInstallment) =>
  schedule.type === 'fixed_date' ? schedule.date.getTime() : schedule.daysAfterPurchase

/** By due date; where days and dates are mixed, as the server has them. */
const getOrderedInstallments = (entries: readonly PaymentPlanEntry[]): PaymentPlanInstallment[] => {
  const installments = entries
    .filter(({ daysAfterPurchase }) => daysAfterPurchase !== 0)
    .flatMap(entry => {
      const { daysAfterPurchase, installmentDate, ...amounts } = entry
      const schedule = getScheduleForEntry(entry)
      return schedule ? [{ ...amounts, schedule }] : []
    })
  const isMixed = new Set(installments.map(({ schedule }) => schedule.type)).size > 1
  return isMixed ? installments : installments.sort((a, b) => getOrder(a) - getOrder(b))
}

export const convertPaymentPlanDto = ({ entries }: PaymentPlan): CheckoutPaymentPlan | undefined => {
  const initialEntry = getInitialEntry(entries)
  return (
    initialEntry && {
      initialAmountInCurrency: initialEntry.amountInCurrency,
      orderedInstallments: getOrderedInstallments(entries),
    }
  )
}

/** A code may bring a payment plan of its own, with its discount worked in. */
export const convertVerifyDiscountResult = ({
  discountedPaymentPlans,
  ...discount
}: DiscountVerification): DiscountCodeInfo => {
  const initialEntry = discountedPaymentPlans && getInitialEntry(discountedPaymentPlans.plans)
  if (!discountedPaymentPlans || !initialEntry) return { discount }

  const { plans, ...discountInfo } = discountedPaymentPlans
  return {
    discount,
    paymentPlan: {
      initialAmountInCurrency: initialEntry.amountInCurrency,
      orderedInstallments: getOrderedInstallments(plans),
      discountInfo: {
        ...discountInfo,
        initialAmountInCurrencyAfterDiscount: initialEntry.amountInCurrencyAfterDiscount,
      },
    },
  }
}

type PlanTerms = {
  plan?: CheckoutPaymentPlan
  /** Not that of a tier, or of a last-minute offer. */
  isOwnPrice: boolean
  isPaidByPlan?: boolean
  guestCount?: number
  discount?: CheckoutDiscount
}

/** A plan parts the thing's own price. What a value takes off the order can't be shared among tickets. */
export const getOfferedPlan = ({
  plan,
  isOwnPrice,
  isPaidByPlan = true,
  guestCount = 0,
  discount,
}: PlanTerms) =>
  isOwnPrice && isPaidByPlan && !(guestCount > 0 && discount?.type === 'value') ? plan : undefined

/** Whether anything is charged after today: parts of the plan, or else renewals. */
export const isMoreDueLater = (plan: CheckoutPaymentPlan | undefined, isRenewed = false) =>
  plan
    ? plan.orderedInstallments.some(
        ({ amountInCurrency, discountAmountInCurrency }) =>
          amountInCurrency > (discountAmountInCurrency ?? 0),
      )
    : isRenewed
