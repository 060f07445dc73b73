/*
 * Works out what a plan costs now and holds the result against the amounts that the app sent.
 * `pricePlan` first checks the chosen price and the price rules, then takes one of three ways: a
 * free trial, a payment plan, or the whole price at once. A discount code can lower the amount in
 * each of them.
 */
import { PriceTypes } from '@/api/enumerations/wire'

import { Mismatch } from '../../http/fields'
import { checkChosenPrice, checkPrice, checkPriceRules } from '../prices/checkPrice'
import { discountOn, priceUnderPlan } from '../prices/discounts'
import type { Price } from '../prices/taxes'
import type { Plan } from './plans'

type SentPlanPrice = {
  priceInCurrency: number
  appliedPriceRuleIds: number[]
  discountCode?: string
  userSelectedDynamicPriceInCurrency?: number
  isPaymentPlanUsed?: boolean
  includesFreeTrial?: boolean
  freeTrialPriceInCurrency?: number
}

/** The first period costs less, since it ends on the host's day of renewal. */
export const isProrated = (plan: Plan) =>
  Boolean(plan.autoRenewOnDayInMonth) && plan.priceBeforeProration !== plan.price

/** What is due now. With a trial the app also names the price of the renewal. */
export const pricePlan = (plan: Plan, sent: SentPlanPrice, isPaidByMembership = false): Price => {
  const { discountCode, userSelectedDynamicPriceInCurrency: chosen } = sent
  // With a dynamic price the member chooses the amount, so the range applies and no price rules
  // are expected. With the other types it is the reverse.
  const isDynamic = plan.priceType === PriceTypes.DYNAMIC
  checkChosenPrice(chosen, isDynamic ? { min: plan.minimumPrice, max: plan.maximumPrice } : undefined)
  checkPriceRules(sent.appliedPriceRuleIds, isDynamic ? [] : (plan.priceRules ?? []))

  const hasTrial = plan.freeTrial && !isPaidByMembership
  // The comparison is strict: a flag left out doesn't match a plan whose `freeTrial` is false.
  if (!isPaidByMembership && sent.includesFreeTrial !== plan.freeTrial) {
    throw new Mismatch(`body.includesFreeTrial: expected ${plan.freeTrial}`)
  }
  if (hasTrial) {
    const renewal = plan.price ?? 0
    const trial = plan.paidTrialAmount ?? 0
    const discount = discountOn(discountCode, trial)
    // The discount is worked out separately for trial and renewal. With a renewal of 50, a trial
    // of 10 and no code, `priceInCurrency` is checked against 50 and `freeTrialPriceInCurrency`
    // against 10, and 10 is returned as due. If nothing is left of the renewal, the trial price
    // takes its place in the first check.
    const renewalDue = renewal - discountOn(discountCode, renewal)
    checkPrice('priceInCurrency', sent.priceInCurrency, renewalDue || trial - discount)
    checkPrice('freeTrialPriceInCurrency', sent.freeTrialPriceInCurrency, trial - discount)
    return { price: trial - discount, discount }
  }

  const price = sent.isPaymentPlanUsed
    ? priceUnderPlan(plan.paymentPlan ?? null, discountCode)
    : priceAtOnce(isDynamic ? (chosen ?? 0) : (plan.price ?? 0), discountCode, isProrated(plan))
  checkPrice('priceInCurrency', sent.priceInCurrency, price.price)
  return price
}

const priceAtOnce = (full: number, code: string | undefined, isFirstProrated: boolean): Price => {
  const discount = discountOn(code, full, isFirstProrated)
  return { price: full - discount, discount }
}
