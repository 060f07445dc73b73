/*
 * Looks up a discount code and works out what it takes off each entry of a payment plan. An
 * unknown code ends in a 404; without a plan the discount comes back with no amounts.
 */
import type { DiscountVerification } from '@/api/records/discounts'
import type { PaymentPlan } from '@/api/records/payments'

import { refuse } from '../http/refusal'
import { roundMoney } from './memberships/wallet'

/** Codes that every host takes. */
const CODES: Record<string, Pick<DiscountVerification, 'type' | 'appliedDiscount'>> = {
  WELCOME10: { type: 'percentage', appliedDiscount: 10 },
  FIVEOFF: { type: 'value', appliedDiscount: 5 },
  ONTHEHOUSE: { type: 'percentage', appliedDiscount: 100 },
}

export const findDiscount = (
  code: string,
  paymentPlan: PaymentPlan | null | undefined,
): DiscountVerification => {
  // Typed codes may differ in case and outer spaces: " welcome10 " finds WELCOME10.
  const usedCode = code.trim().toUpperCase()
  const discount = CODES[usedCode]
  if (!discount) throw refuse(404, 'This code is not valid')
  const { type, appliedDiscount } = discount
  // WELCOME10 takes 5 off 50. FIVEOFF takes 3 off 3, because the cap keeps a price from falling
  // below zero.
  const off = (amount: number) =>
    type === 'percentage' ? roundMoney((amount * appliedDiscount) / 100) : Math.min(amount, appliedDiscount)
  const initial = paymentPlan?.entries.find(entry => entry.daysAfterPurchase === 0)
  return {
    ...discount,
    usedCode,
    numberOfRenewalsDiscountIsValidFor: null,
    discountedPaymentPlans: paymentPlan
      ? {
          plans: paymentPlan.entries.map(entry => ({
            ...entry,
            discountAmountInCurrency: off(entry.amountInCurrency),
            amountInCurrencyAfterDiscount: roundMoney(entry.amountInCurrency - off(entry.amountInCurrency)),
          })),
          discountCodeType: type,
          initialPaymentDiscount: initial ? off(initial.amountInCurrency) : 0,
        }
      : undefined,
  }
}
