/*
 * Checks when a series of sessions is offered, by changing one accepted booking a little in each
 * row.
 */
import { PaymentType } from '@/api/enumerations/entities'
import { OfferStatus } from '@/checkout/core/price/offer'
import { sessionOf } from '@/checkout/core/testing/entities'

import { isSessionSeriesOffered } from './recurringRules'

type Input = Parameters<typeof isSessionSeriesOffered>[0]

/**
 * Passes every condition as it stands, so a row that expects false fails through its own override
 * alone.
 */
const weekly: Input = {
  entity: sessionOf({ enableCheckoutRecurringBooking: true }),
  isSubscriptionBased: false,
  additionalTicketCount: 0,
  offerStatus: OfferStatus.NONE,
  isWaitlistJoin: false,
  isTuitionActive: false,
  paymentType: PaymentType.CARD,
}
/**
 * Any defined id would do: the rule doesn't look the subscription up.
 */
const bySubscription = { isSubscriptionBased: true, subscriptionId: 3 }

// With a guest the subscription is still there, but a count of 1 breaks the rule that it must be
// 0.
it.each<[string, boolean, Partial<Input>]>([
  ['by card', true, {}],
  ['on tuition', false, { isTuitionActive: true }],
  ['on the waitlist', false, { isWaitlistJoin: true }],
  ['by card where only subscriptions book series', false, { isSubscriptionBased: true }],
  ['by subscription there', true, bySubscription],
  ['by subscription there, with a guest', false, { ...bySubscription, additionalTicketCount: 1 }],
])('a series %s is offered: %s', (_, isOffered, input) =>
  expect(isSessionSeriesOffered({ ...weekly, ...input })).toBe(isOffered),
)
