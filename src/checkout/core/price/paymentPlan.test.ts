/*
 * Checks how the server's entries become a plan, when that plan may be offered, and whether it
 * leaves anything to pay later. Small builders make entries that are due after some days, on a
 * date or not at all, and the amounts serve as labels that show the resulting order.
 */
import {
  convertPaymentPlanDto,
  convertVerifyDiscountResult,
  getOfferedPlan,
  isMoreDueLater,
} from './paymentPlan'
import { type CheckoutDiscount, DiscountVariant } from './priceTypes'

const inDays = (daysAfterPurchase: number, amountInCurrency = 25) => ({
  daysAfterPurchase,
  installmentDate: null,
  amountInCurrency,
})
const on = (installmentDate: string, amountInCurrency = 25) => ({
  daysAfterPurchase: null,
  installmentDate,
  amountInCurrency,
})
/**
 * With neither days nor a date it gets no schedule, and is left out of the installments.
 */
const never = { daysAfterPurchase: null, installmentDate: null, amountInCurrency: 25 }

const getAmounts = (entries: Parameters<typeof convertPaymentPlanDto>[0]['entries']) => {
  const plan = convertPaymentPlanDto({ entries })
  return (
    plan && [plan.initialAmountInCurrency, ...plan.orderedInstallments.map(part => part.amountInCurrency)]
  )
}

// Sorting the mixed row would compare 30 days with a timestamp in milliseconds and swap the
// amounts 1 and 2, so the given order has to stay.
it.each([
  ['by days', [inDays(0, 50), inDays(60, 2), inDays(30, 1)], [50, 1, 2]],
  ['by date', [on('2026-03-01', 2), inDays(0, 40), on('2026-02-01', 1)], [40, 1, 2]],
  ['as they came when both kinds are mixed', [inDays(0, 40), on('2026-03-01', 1), inDays(30, 2)], [40, 1, 2]],
  ['without a part that is never due', [inDays(0, 40), never], [40]],
  ['not at all when nothing is due at first', [inDays(30)], undefined],
  ['not at all when two parts are due at first', [inDays(0), inDays(0)], undefined],
])('orders the parts %s', (_, entries, amounts) => expect(getAmounts(entries)).toEqual(amounts))

it("keeps a code's discount when its plan can't be offered", () => {
  const discount = {
    type: 'percentage' as const,
    appliedDiscount: 10,
    usedCode: 'WELCOME10',
    numberOfRenewalsDiscountIsValidFor: null,
  }
  const discountedPaymentPlans = {
    plans: [],
    discountCodeType: 'percentage' as const,
    initialPaymentDiscount: 4,
  }
  // The empty list has no entry due at purchase, so the plan is dropped with its discount info and
  // the code's own discount stays.
  expect(convertVerifyDiscountResult({ ...discount, discountedPaymentPlans })).toEqual({ discount })
})

const plan = convertPaymentPlanDto({ entries: [inDays(0, 200), inDays(30, 440)] })
const tenOff = {
  variant: DiscountVariant.OFFER,
  type: 'value',
  appliedDiscount: 10,
} satisfies CheckoutDiscount

// A value off is refused only together with guests; either of them alone leaves the plan on offer.
it.each([
  ['a class', true, {}],
  ['a tier that costs something else', false, { isOwnPrice: false }],
  ['who pays with credits', false, { isPaidByPlan: false }],
  ['guests', true, { guestCount: 1 }],
  ['a value off', true, { discount: tenOff }],
  ['a value off an order with guests', false, { discount: tenOff, guestCount: 1 }],
])('parts the price of %s: %s', (_, isOffered, terms) =>
  expect(getOfferedPlan({ plan, isOwnPrice: true, ...terms })).toBe(isOffered ? plan : undefined),
)

// Where there is a plan it decides alone: the second row is renewed, but its later part is 0, so
// nothing more is due.
it.each([
  ['parts of a plan', true, [inDays(0, 0), inDays(30, 440)], false],
  ['a plan without amounts', false, [inDays(0, 0), inDays(30, 0)], true],
  ['renewals', true, undefined, true],
  ['nothing else', false, undefined, false],
])('more is due later with %s: %s', (_, isMoreDue, entries, isRenewed) =>
  expect(isMoreDueLater(entries && convertPaymentPlanDto({ entries }), isRenewed)).toBe(isMoreDue),
)
