/*
 * Checks that the summary's lines account for the total, and that a payment in event credits
 * leaves just the item. The facts hold the few fields that the function reads, hence the cast.
 */
import type { CheckoutContextValue } from '@/checkout/core/checkoutValue'
import { sessionOf } from '@/checkout/core/testing/entities'

import { getSummaryAmounts } from './summaryAmounts'

type Facts = Pick<CheckoutContextValue, 'cart' | 'priceInfo' | 'derivedData'>

const summarize = (derivedData: Partial<Facts['derivedData']>) =>
  getSummaryAmounts({
    cart: { entity: sessionOf({}) },
    derivedData,
    priceInfo: {
      priceBase: 60,
      priceBaseWithoutTaxes: 60,
      priceDiscount: 6,
      priceDiscountWithoutTaxes: 6,
      priceFinal: 54,
      priceFinalTax: 11.34,
      customerFeeInCurrency: 1,
      priceFinalWithFeesTaxesDiscount: 66.34,
      priceInEventCredits: 2,
    },
  } as Facts)

it.each([
  ['money', { isMoneyPayment: true }],
  ['money credits', { isPackageMoney: true }],
])('the lines add up to the total for %s', (_, payment) => {
  // Lines left out come back undefined and count as 0, here the card fee.
  const { item, discount = 0, tax = 0, serviceFee = 0, cardFee = 0, total } = summarize(payment)
  // 60 - 6 + 11.34 + 1 = 66.34, compared loosely because sums of floating-point numbers can be off
  // in the last digits.
  expect(item - discount + tax + serviceFee + cardFee).toBeCloseTo(66.34, 10)
  expect(total).toBe(66.34)
})

it('is the price in credits alone where these pay', () =>
  expect(summarize({ isPackageEvents: true })).toEqual({ item: 2, isWithoutTax: false }))
