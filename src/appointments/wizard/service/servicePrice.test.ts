/*
 * Checks how getDeposit splits a price of 100: each row sets a few price fields and gives what is
 * paid at booking and what remains, or undefined where no partial payment is due.
 */
import { serviceOf } from '../state/testRecords'
import { getDeposit } from './servicePrice'

it.each([
  ['an amount', { depositInCurrency: 20 }, { amount: 20, remaining: 80 }],
  [
    'an amount after price rules',
    { depositInCurrency: 20, priceData: { price: 80, depositInCurrency: 16 } },
    { amount: 16, remaining: 64 },
  ],
  [
    'a share of the reduced price',
    { depositPercentage: 50, priceData: { price: 80 } },
    { percentage: 50, amount: 40, remaining: 40 },
  ],
  [
    'an amount, which beats the share',
    { depositInCurrency: 20, depositPercentage: 50 },
    { amount: 20, remaining: 80 },
  ],
  ['the whole price', { depositInCurrency: 100 }, undefined],
  ['nothing', { depositInCurrency: 0 }, undefined],
  [
    'an amount, where nothing is paid at booking',
    { depositInCurrency: 20, isPaymentRequiredOnMemberBooking: false },
    undefined,
  ],
])('a deposit of %s', (_, fields, deposit) => {
  // toEqual ignores keys that hold undefined, so a row for a fixed amount can leave out the
  // percentage that getDeposit returns as undefined.
  expect(getDeposit(serviceOf({ priceInCurrency: 100, ...fields }))).toEqual(deposit)
})
