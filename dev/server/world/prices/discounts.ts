/*
 * Keeps the discount codes and works out what they take off. It serves two moments: findDiscount
 * answers a member who tries a code, and refuses with a message; discountOn and priceUnderPlan
 * compute a purchase, where a bad code throws a Mismatch, because the app should have had it
 * accepted first. Both go through takeOff, so the amount shown and the amount charged follow the
 * same rule. Rounding happens for payment plans but not in discountOn.
 */
import type { DiscountVerification, DiscountedPaymentPlans } from '@/api/records/discounts'
import type { PaymentPlan } from '@/api/records/payments'

import { Mismatch } from '../../http/fields'
import { refuse } from '../../http/refusal'
import { roundMoney } from '../memberships/wallet'

/**
 * For a percentage, appliedDiscount is the share from 0 to 100; for a value, it is an amount of
 * money.
 */
type Discount = Pick<DiscountVerification, 'type' | 'appliedDiscount'> & {
  /** It holds for so many renewals of a membership, and is for memberships only. */
  renewals?: number
  isExpired?: boolean
}

/** Codes that every host takes. */
const CODES: Record<string, Discount> = {
  WELCOME10: { type: 'percentage', appliedDiscount: 10 },
  QUARTER: { type: 'percentage', appliedDiscount: 25 },
  ONTHEHOUSE: { type: 'percentage', appliedDiscount: 100 },
  FIVEOFF: { type: 'value', appliedDiscount: 5 },
  TWENTYOFF: { type: 'value', appliedDiscount: 20 },
  THIRTYOFF: { type: 'value', appliedDiscount: 30 },
  HALFTHREE: { type: 'percentage', appliedDiscount: 50, renewals: 3 },
  LASTYEAR: { type: 'value', appliedDiscount: 10, isExpired: true },
}

/** Not rounded: ten percent of 19.99 leave 17.991. */
const takeOff = ({ type, appliedDiscount }: Discount, amount: number) =>
  type === 'percentage' ? (amount * appliedDiscount) / 100 : Math.min(amount, appliedDiscount)

type Item = { paymentPlan?: PaymentPlan | null; isMembership?: boolean }

export const findDiscount = (code: string, item: Item): DiscountVerification => {
  // Typed codes may have spaces and small letters: ` welcome10 ` finds WELCOME10. The cleaned code
  // goes back as usedCode, and findUsed needs exactly that form.
  const usedCode = code.trim().toUpperCase()
  const discount = CODES[usedCode]
  if (!discount) throw refuse(404, 'This code is not valid')
  if (discount.isExpired) throw refuse(400, 'This code has expired')
  // A code without `renewals` passes for memberships and for everything else.
  if (discount.renewals && !item.isMembership) throw refuse(400, 'This code is for memberships')
  const { type, appliedDiscount, renewals = null } = discount
  return {
    type,
    appliedDiscount,
    usedCode,
    numberOfRenewalsDiscountIsValidFor: renewals,
    discountedPaymentPlans: item.paymentPlan ? discountPlan(discount, item.paymentPlan) : undefined,
  }
}

/**
 * Each entry is discounted by itself, so a value code comes off every entry: FIVEOFF on two
 * entries of 32 leaves 27 and 27. An entry smaller than the value drops to 0, not below.
 */
const discountPlan = (discount: Discount, { entries }: PaymentPlan): DiscountedPaymentPlans => {
  const off = (amount: number) => roundMoney(takeOff(discount, amount))
  const initial = entries.find(entry => entry.daysAfterPurchase === 0)
  return {
    plans: entries.map(entry => ({
      ...entry,
      discountAmountInCurrency: off(entry.amountInCurrency),
      amountInCurrencyAfterDiscount: roundMoney(entry.amountInCurrency - off(entry.amountInCurrency)),
    })),
    discountCodeType: discount.type,
    initialPaymentDiscount: initial ? off(initial.amountInCurrency) : 0,
  }
}

/**
 * Looks the code up as sent, without trimming or changing case. Whether it is for memberships is
 * not checked here.
 */
const findUsed = (code: string) => {
  const discount = CODES[code]
  if (!discount || discount.isExpired) throw new Mismatch(`body.discountCode: ${code} was never accepted`)
  return discount
}

/** What a code takes from an amount. A prorated first price keeps what a code takes from renewals. */
export const discountOn = (code: string | undefined, amount: number, isProrated = false) => {
  if (code === undefined) return 0
  const discount = findUsed(code)
  // HALFTHREE on a prorated price takes 0, while WELCOME10 takes its ten percent there too. An
  // unknown or expired code has already thrown by now.
  return isProrated && discount.renewals ? 0 : takeOff(discount, amount)
}

/** What is due at once under a payment plan: a percentage counts for each ticket, a value once. */
export const priceUnderPlan = (plan: PaymentPlan | null, code: string | undefined, tickets = 1) => {
  // Entries due on later days don't count towards the price at purchase.
  const initial = plan?.entries.filter(({ daysAfterPurchase }) => daysAfterPurchase === 0) ?? []
  const [first] = initial
  // Exactly one entry may be due on day 0; with none or several there is no single first payment
  // to multiply by the tickets.
  if (!plan || !first || initial.length > 1) throw new Mismatch('body.isPaymentPlanUsed: there is no plan')
  const full = first.amountInCurrency * tickets
  if (code === undefined) return { price: full, discount: 0 }
  const discount = findUsed(code)
  if (discount.type === 'value' && tickets > 1) {
    throw new Mismatch('body.isPaymentPlanUsed: no plan together with guests and a value code')
  }
  // With a first entry of 32, two tickets and QUARTER, 8 comes off each ticket: 64 - 16 = 48. A
  // value code gets here with one ticket at most, so it counts once.
  const off = discountPlan(discount, plan).initialPaymentDiscount * (discount.type === 'value' ? 1 : tickets)
  return { price: full - off, discount: off }
}
