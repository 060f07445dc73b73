/*
 * Works out what a booking costs and compares it with what the app sent. `calculate` takes one of
 * three paths: a last-minute offer, a payment plan, or the ticket price with a possible discount
 * code. On each path, fields that don't belong to it are checked too.
 */
import { PriceTypes } from '@/api/enumerations/wire'

import { Mismatch } from '../../http/fields'
import { found, refuse } from '../../http/refusal'
import { checkChosenPrice, checkPrice, checkPriceRules } from '../prices/checkPrice'
import { discountOn, priceUnderPlan } from '../prices/discounts'
import type { Price } from '../prices/taxes'
import type { World } from '../world'
import type { StoredSession } from './storedSession'

export type SentSessionPrice = {
  totalPriceInCurrency: number
  tickets: unknown[]
  appliedPriceRuleIds: number[]
  tierId?: number
  discountCode?: string
  userSelectedDynamicPriceInCurrency?: number
  isPaymentPlanUsed?: boolean
  isGuestOnlyBooking?: boolean
  spotfillerAttemptId?: number
}

/**
 * A tier without a price of its own costs as much as the session. An unknown tier is an error, not
 * a fallback.
 */
export const ticketPriceOf = (session: StoredSession, tierId: number | undefined) => {
  if (tierId === undefined) return session.price
  const tier = session.tiers.find(({ id }) => id === tierId)
  if (!tier) throw new Mismatch(`tierId: the session has no tier ${tierId}`)
  return tier.price === null ? session.price : Number(tier.price)
}

/** The server's own price of a booking. Anything else that the app sends is its fault. */
export const priceSession = (
  world: World,
  memberId: number,
  session: StoredSession,
  sent: SentSessionPrice,
): Price => {
  const price = calculate(world, memberId, session, sent)
  checkPrice('totalPriceInCurrency', sent.totalPriceInCurrency, price.price)
  return price
}

const calculate = (world: World, memberId: number, session: StoredSession, sent: SentSessionPrice): Price => {
  const { userSelectedDynamicPriceInCurrency: chosen, discountCode } = sent
  // An order for guests only still lists a ticket for the member, which isn't paid: 3 sent means 2
  // charged.
  const tickets = sent.tickets.length - (sent.isGuestOnlyBooking ? 1 : 0)
  if (tickets < 1) throw new Mismatch('body.tickets: nobody comes')

  if (sent.spotfillerAttemptId !== undefined) {
    const offer = found(
      world.offers.find(({ id }) => id === sent.spotfillerAttemptId),
      'Offer',
    )
    // An offer is bound to one session and one member, so its id alone isn't enough.
    if (offer.sessionId !== session.id || offer.memberId !== memberId) {
      throw new Mismatch('body.spotfillerAttemptId: this offer is for another session or member')
    }
    if (offer.status !== 'notified') throw refuse(400, 'This offer is no longer available')
    if (sent.isPaymentPlanUsed) throw new Mismatch('body.isPaymentPlanUsed: no plan with an offer')
    // An offer has a fixed price: the checks are told to expect neither a chosen price nor any
    // price rules.
    checkChosenPrice(chosen, undefined)
    checkPriceRules(sent.appliedPriceRuleIds, [])
    // The discount holds for one ticket only. An offer at 15 with 5 off, for 3 people, costs (15 +
    // 5) * 3 - 5 = 55.
    const discount = Number(offer.discountValueInCurrency)
    return { price: (Number(offer.priceInCurrency) + discount) * tickets - discount, discount }
  }

  const { ticketPriceType, dynamicTicketPriceMin, dynamicTicketPriceMax, fixedTicketPricePriceRules } =
    session.rules
  const isDynamic = ticketPriceType === PriceTypes.DYNAMIC
  checkChosenPrice(
    chosen,
    isDynamic ? { min: dynamicTicketPriceMin ?? null, max: dynamicTicketPriceMax ?? null } : undefined,
  )
  checkPriceRules(sent.appliedPriceRuleIds, isDynamic ? [] : (fixedTicketPricePriceRules ?? []))
  // Returns before the ticket price is looked up, so neither tier nor price rules change the price
  // of a plan.
  if (sent.isPaymentPlanUsed) return priceUnderPlan(session.paymentPlan, discountCode, tickets)

  // With a dynamic price the member's choice replaces the session and tier price; 0 is used if
  // none was sent.
  const full = (isDynamic ? (chosen ?? 0) : ticketPriceOf(session, sent.tierId)) * tickets
  const discount = discountOn(discountCode, full)
  return { price: full - discount, discount }
}
