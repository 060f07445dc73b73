/** @jest-environment node */
import { HOST } from '../hosts'
import { pricePlan } from '../memberships/planPrice'
import { PLAN, findPlan } from '../memberships/plans'
import { ACCOUNT } from '../people'
import { type SentSessionPrice, priceSession } from '../sessions/sessionPrice'
import { createWorld } from '../world'
import { creditsFor, totalOf } from './taxes'

/**
 * All tests in this file share this one world, so a change that one test made to it would reach
 * the later ones.
 */
const world = createWorld()
const [offer] = world.offers

/**
 * Throws by name when a session is gone from the world, which is easier to trace than a failed
 * price. The first session of that name counts.
 */
const named = (name: string) => {
  const session = world.sessions.find(candidate => candidate.name === name)
  if (!session) throw new Error(`No session called ${name}`)
  return session
}

/**
 * The tickets are just undefined slots, there for their number. `sent` is spread last, so a case
 * can replace the empty list of price rules.
 */
const price = (
  name: string,
  tickets: number,
  sent: Partial<SentSessionPrice> & { totalPriceInCurrency: number },
) =>
  priceSession(world, ACCOUNT.ROBIN, named(name), {
    tickets: Array.from({ length: tickets }),
    appliedPriceRuleIds: [],
    ...sent,
  })

/**
 * In order: title, session name, number of tickets, the extra fields sent, and the price the
 * server should reach.
 */
type SessionCase = [string, string, number, Partial<SentSessionPrice>, number]

// Some sums behind the rows: 19.99 less ten percent is 17.991, unrounded; three floats at 150 less
// 20 once are 130. The plan wants 32 per ticket, so 64 for two, and with a quarter off each 24, so
// 48.
it.each<SessionCase>([
  ['a percentage of a price with cents', 'Sound Bath', 1, { discountCode: 'WELCOME10' }, 17.991],
  ['a value code once for three tickets', 'Family Float', 3, { discountCode: 'TWENTYOFF' }, 130],
  ['a value code above the price', 'Quiet Hour', 1, { discountCode: 'THIRTYOFF' }, 0],
  ['a price rule', 'Lunch Express', 2, { appliedPriceRuleIds: [210] }, 36],
  ['a tier', 'Four Days by the Sea', 1, { tierId: 3 }, 45],
  ['a price that the member chose', 'Community Jam', 1, { userSelectedDynamicPriceInCurrency: 7 }, 7],
  ['what a payment plan wants first', 'Yoga Foundations', 2, { isPaymentPlanUsed: true }, 64],
  [
    'the plan with a percentage for each ticket',
    'Yoga Foundations',
    2,
    { isPaymentPlanUsed: true, discountCode: 'QUARTER' },
    48,
  ],
  ['guests alone', 'Family Float', 3, { isGuestOnlyBooking: true }, 100],
])('books a session at its own price only: %s', (_, name, tickets, sent, own) => {
  expect(price(name, tickets, { ...sent, totalPriceInCurrency: own })).toMatchObject({ price: own })
  // One cent either way is beyond the half cent that checkPrice tolerates, so both must fail.
  // Where the price is 0, the lower one is even negative.
  for (const wrong of [own + 0.01, own - 0.01]) {
    expect(() => price(name, tickets, { ...sent, totalPriceInCurrency: wrong })).toThrow('the price is')
  }
})

it('sells a last-minute place for less, and takes the discount off once', () => {
  if (!offer) throw new Error('No offer')
  const session = world.sessions.find(({ id }) => id === offer.sessionId)
  // With no session this gives undefined, and the expectations below then fail.
  const book = (tickets: number, totalPriceInCurrency: number) =>
    session &&
    priceSession(world, ACCOUNT.ROBIN, session, {
      totalPriceInCurrency,
      tickets: Array.from({ length: tickets }),
      appliedPriceRuleIds: [],
      spotfillerAttemptId: offer.id,
    })
  expect(book(1, 18)).toMatchObject({ price: 18 })
  // The two results fix the sums: a second ticket adds 26, the full price, so the discount is 8.
  // Two places cost 52 - 8 = 44; with the discount on each it would be 36.
  expect(book(2, 44)).toMatchObject({ price: 44 })
})

// Klangwerk's 21.78 already holds the tax, so just 0.50 is added. Ironline's 0.45 is 2.5 percent
// of the 18 left after the discount, not of the full 26.
it.each([
  ['tax inside and a card fee', HOST.KLANGWERK, { price: 21.78, discount: 2.42 }, 22.28],
  ['tax on top', HOST.RED_GATE, { price: 100 }, 113],
  ['a card fee as a share', HOST.IRONLINE, { price: 18, discount: 8 }, 18.45],
])('charges a card with %s', (_, hostId, due, total) => {
  expect(totalOf(world, hostId, due, 'card')).toBe(total)
})

// Red Gate adds tax to what a card pays, as the case above shows, yet its credits stay at 100:
// creditsFor goes by a tax setting of its own.
it('adds tax to money credits only where the host wants it', () => {
  const due = { price: 100 }
  expect([HOST.WILDTHORN, HOST.RED_GATE].map(id => creditsFor(world, id, due))).toEqual([121, 100])
})

const sold = { appliedPriceRuleIds: [], includesFreeTrial: false }
const trial = { ...sold, includesFreeTrial: true, discountCode: 'QUARTER' }

// The last number is what is due now: the trial price where there is a trial. QUARTER lowers both
// prices of the first case, 40 to 30 and 5 to 3.75. HALFTHREE leaves the prorated 20 whole, as it
// is kept for renewals.
it.each([
  [
    'a paid trial, with a code for both prices',
    PLAN.CARE_TRIAL,
    { ...trial, priceInCurrency: 30, freeTrialPriceInCurrency: 3.75 },
    3.75,
  ],
  ['a free trial', PLAN.YOGA_HOME, { ...trial, priceInCurrency: 9, freeTrialPriceInCurrency: 0 }, 0],
  [
    'a prorated month, which keeps its price under a code for renewals',
    PLAN.CARE_MONTHLY,
    { ...sold, priceInCurrency: 20, discountCode: 'HALFTHREE' },
    20,
  ],
])('sells a membership: %s', (_, planId, sent, due) => {
  const plan = findPlan(world, planId)
  expect(pricePlan(plan, sent)).toMatchObject({ price: due })
  // The regular price is checked even when only the trial is due, so one unit too much must fail
  // in all three cases.
  expect(() => pricePlan(plan, { ...sent, priceInCurrency: sent.priceInCurrency + 1 })).toThrow(
    'the price is',
  )
})
