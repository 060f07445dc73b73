/*
 * Checks getShownPrices for each display setting against three combinations of hiding flags,
 * including the order of the kinds.
 */
import { AppointmentPriceDisplayBehavior as Behaviour } from '@/api/enumerations/wire'

import { getShownPrices } from './getShownPrices'

const all = { isCurrencyHidden: false, areCreditsHidden: false }
const freeForMembers = { ...all, isCurrencyHidden: true }
const withDeposit = { ...all, areCreditsHidden: true }

// Each row lists its results in the order all, freeForMembers, withDeposit. A missing setting
// falls back to currency, whereas the unknown 'price-on-request' must show nothing.
it.each([
  [undefined, [['currency'], [], ['currency']]],
  [Behaviour.PRICE_IN_CURRENCY_ONLY, [['currency'], [], ['currency']]],
  [Behaviour.PRICE_IN_EVENT_CREDIT_ONLY, [['credits'], ['credits'], []]],
  [Behaviour.PRICE_IN_CURRENCY_AND_IN_EVENT_CREDITS, [['currency', 'credits'], ['credits'], ['currency']]],
  [Behaviour.PRICE_IN_EVENT_CREDITS_AND_IN_CURRENCY, [['credits', 'currency'], ['credits'], ['currency']]],
  [Behaviour.NO_PRICE_DISPLAY, [[], [], []]],
  ['price-on-request', [[], [], []]],
])('%s: what any service shows, one for memberships only, one with a deposit', (behaviour, shown) => {
  expect([all, freeForMembers, withDeposit].map(hidden => getShownPrices({ behaviour, ...hidden }))).toEqual(
    shown,
  )
})
