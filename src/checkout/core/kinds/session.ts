/*
 * Tells the checkout how a session is read, priced and paid for. The record comes in through
 * getRecordRead; describe then passes it to getSessionPrice, getWaysToPay and
 * isSessionWaitlistJoin and gathers their results in one description. Two further reads, for the
 * memberships that can pay and for a restriction, need just the session's id and don't wait for
 * the record.
 */
import { EntityType, PaymentType } from '@/api/enumerations/entities'
import { PriceTypes } from '@/api/enumerations/wire'
import { getSessionCompatibleBoughtMemberships } from '@/api/operations/boughtMemberships'
import { getIsSessionRestricted, getMemberSession } from '@/api/operations/sessions'
import {
  QUERY_MEMBER_BOUGHT_MEMBERSHIPS_SESSION_COMPATIBLE,
  QUERY_MEMBER_SESSION_FULL,
  QUERY_MEMBER_SESSION_IS_RESTRICTED,
} from '@/api/queries/queryKeys'
import type { CheckoutSession } from '@/checkout/core/cart/cartTypes'
import { type Offer, OfferStatus } from '@/checkout/core/price/offer'
import type { BasePrice } from '@/checkout/core/price/priceTypes'

import { defineRecordRead, type Kind, toRuleIds } from './kind'

/**
 * True if the waitlist is allowed, still has room, and either the session or the tier is full. A
 * session with places left whose tier is full therefore counts as a waitlist join; once
 * waitlistFull is set, the result is false whatever else holds.
 */
export const isSessionWaitlistJoin = ({
  allowWaitlist,
  waitlistFull,
  sessionFull,
  tierFull,
}: Pick<CheckoutSession, 'allowWaitlist' | 'waitlistFull' | 'sessionFull' | 'tierFull'>) =>
  Boolean(allowWaitlist && !waitlistFull && (sessionFull || tierFull))

/**
 * An active offer with price data replaces the session's own price altogether, dynamic bounds and
 * price rules included. With any other offer status, or without price data, the session's own
 * fields count.
 */
export const getSessionPrice = (session: CheckoutSession, offer?: Offer): BasePrice => {
  if (offer?.offerStatus === OfferStatus.ACTIVE && offer.priceData) {
    // With priceInCurrency 15 and discountInCurrency 5 the fixed price becomes 20, the price
    // before the offer. Taking 15 here would count the discount twice.
    const { priceInCurrency, discountInCurrency, priceInEventCredits } = offer.priceData
    // The offer's discount comes off again as the discount in force.
    return { fixedPrice: priceInCurrency + discountInCurrency, priceInEventCredits, priceRulesIds: [] }
  }
  // A dynamic price carries its bounds and no price rules, a fixed one its rules and no bounds.
  // Null bounds become undefined.
  const isDynamic = session.ticketPriceType === PriceTypes.DYNAMIC
  return {
    fixedPrice: session.fixedTicketPrice,
    ...(isDynamic && {
      dynamicPriceMin: session.dynamicTicketPriceMin ?? undefined,
      dynamicPriceMax: session.dynamicTicketPriceMax ?? undefined,
    }),
    priceInEventCredits: session.priceInEventCredits,
    priceRulesIds: isDynamic ? [] : toRuleIds(session.fixedTicketPricePriceRules),
  }
}

/**
 * Tuition comes first: such a session takes a card only, even where paying later is switched on.
 * Any other session offers every PaymentType, with PAY_LATER dropped unless the session enables
 * it.
 */
const getWaysToPay = ({ isTuitionExclusive, enableCheckoutPayLaterBooking }: CheckoutSession) => {
  if (isTuitionExclusive) return [PaymentType.CARD]
  return Object.values(PaymentType).filter(
    type => type !== PaymentType.PAY_LATER || enableCheckoutPayLaterBooking,
  )
}

/** A class, a course or an event. */
export const session: Kind<typeof EntityType.SESSION> = {
  isBooking: true,
  getIds: ({ id }) => ({ sessionId: id }),
  // Everything sent with the request is in the key too, so a change of tier, of time zone or of
  // the person bought for leads to a record of its own.
  getRecordRead: ({ id: sessionId, timezone, childMemberIds, buyForMemberId, tierId }) =>
    defineRecordRead(
      [QUERY_MEMBER_SESSION_FULL, sessionId, { timezone, childMemberIds, buyForMemberId, tierId }],
      getMemberSession({ sessionId, timezone, childMemberIds, buyForMemberId, tierId }),
      data => ({ type: EntityType.SESSION, data }),
    ),
  // Without a session id there is nothing to ask, and undefined says so. One query object serves
  // both key and request, so the two can't drift apart; it asks for a single ticket.
  getPayingMembershipsRead: ({ ids: { sessionId }, buyForMemberId }) => {
    if (sessionId === undefined) return undefined
    const query = { sessionId, tickets: 1, buyForMemberId }
    return {
      key: [QUERY_MEMBER_BOUGHT_MEMBERSHIPS_SESSION_COMPATIBLE, query],
      fetcher: getSessionCompatibleBoughtMemberships(query),
    }
  },
  getRestrictionRead: ({ sessionId }, forMemberId) =>
    sessionId === undefined
      ? undefined
      : {
          key: [QUERY_MEMBER_SESSION_IS_RESTRICTED, { sessionId, forMemberId }],
          fetcher: getIsSessionRestricted(sessionId, forMemberId),
        },
  describe: record => ({
    name: record.sessionName,
    pricedItem: { sessionId: record.id },
    // A function, because the offer can change while the record stays the same.
    getPrice: ({ offerState }) => getSessionPrice(record, offerState),
    waysToPay: getWaysToPay(record),
    isTuitionExclusive: record.isTuitionExclusive,
    isMembershipRequired: record.requireMembershipBooking,
    areMembershipsRefused: record.disableMemberships,
    startsAt: record.startsAt,
    locationId: record.locationInfo?.id,
    questions: record.customQuestions,
    isWaitlistJoin: isSessionWaitlistJoin(record),
  }),
}
