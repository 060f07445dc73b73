/*
 * Turns a checkout for a session into the one call that books it, with the cached queries to
 * refresh and what the confirmation can show. getSessionPurchase refuses a purchase without
 * tickets, then getPayCall picks the operation. The request grows in layers, from the plain
 * booking to the priced, the paid and the money booking, and each operation gets the layer that
 * fits it. Where no operation fits, the undefined call becomes a PurchaseRefusal, before anything
 * is sent.
 */
import { PaymentType } from '@/api/enumerations/entities'
import { PaymentProcessor } from '@/api/enumerations/wire'
import {
  addMemberSessionBookingsWaitlist,
  payLater,
  paySession,
  paySessionWithMembership,
} from '@/api/operations/sessionBookings'
import {
  QUERY_HOST_SESSIONS,
  QUERY_MEMBER_EVENTS_UPCOMING,
  QUERY_MEMBER_SESSION,
  QUERY_MEMBER_SESSION_FULL,
  QUERY_MEMBER_SPOTFILLER_ATTEMPT,
  QUERY_MEMBER_SPOTFILLER_ATTEMPT_LATEST,
} from '@/api/queries/queryKeys'
import type { SessionTicket } from '@/api/records/sessionBookings'
import type { CheckoutSession } from '@/checkout/core/cart/cartTypes'
import { OfferStatus } from '@/checkout/core/price/offer'
import { toSentCard, toSentPaymentMethod } from '@/checkout/core/payment/toSentPaymentMethod'
import { toFilledAddress } from '@/checkout/core/cart/address'
import { getAdditionalTicketId, MAIN_TICKET_ID } from '@/checkout/core/tickets/ticketIds'

import { getBoughtMembershipIds, getBuyerFields, getDiscountCode } from './buyerFields'
import { type PayCall, type Purchase, type PurchaseInput, PurchaseRefusal, toPayCall } from './purchase'
import { getStaleAfterPayment } from './staleAfterPurchase'

const getTickets = (input: PurchaseInput): SessionTicket[] => {
  const { user, derivedData, selectedSpotsState, additionalTicketsState } = input
  // Room 3 and no waitlist: the spot stored for each ticket is sent. On the waitlist earlier
  // choices may still be in the map, but they are left out.
  const areSpotsChosen = derivedData.roomId !== undefined && !derivedData.isWaitlistJoin
  // A ticket without an entry in the map gets undefined; an entry that exists must have a first
  // element.
  const getSpotId = (ticketId: string) =>
    areSpotsChosen ? selectedSpotsState.selectedSpots.get(ticketId)?.[0].id : undefined

  return [
    // Stands here also where only guests come.
    {
      email: user.email,
      firstName: user.firstName,
      lastName: user.lastName,
      isAdditionalTicket: false,
      roomSpotId: getSpotId(MAIN_TICKET_ID),
    },
    ...additionalTicketsState.additionalTicketData.map(guest => ({
      email: guest.email,
      firstName: guest.firstName,
      lastName: guest.lastName,
      dateOfBirth: guest.dateOfBirth,
      isAdditionalTicket: true,
      roomSpotId: getSpotId(getAdditionalTicketId(guest)),
    })),
  ]
}

/**
 * Gives one entry for each question, in the order of the questions; an unanswered one has
 * undefined data. The question's text stands in where the name is null or undefined.
 */
const getCustomData = ({
  derivedData: { customQuestions },
  cart: { customQuestionAnswers },
}: PurchaseInput) =>
  customQuestions?.length && customQuestionAnswers
    ? customQuestions.map(({ id, name, question }) => ({
        name: name ?? question,
        data: customQuestionAnswers[id],
      }))
    : undefined

const getTuitionFields = (session: CheckoutSession, { tuitionState }: PurchaseInput) => {
  const { isTuitionActive, tuitionData } = tuitionState
  // An empty object, so that spreading it into the request adds nothing.
  if (!isTuitionActive || !tuitionData) return {}
  return {
    selectedTuitionId: tuitionData.tuitionId,
    tuitionInstallments: tuitionData.installments,
    tuitionRegistrationFee: tuitionData.registrationFeeInCurrency ?? undefined,
    isTuitionRegistrationFeePaidUponBooking: session.isTuitionRegistrationFeePaidUponBooking,
  }
}

/**
 * The order of the checks decides: waitlist, pay later, free or Yappy, and then the type of
 * payment. A free booking thus goes through paySession even where credits were selected.
 */
const getPayCall = (session: CheckoutSession, input: PurchaseInput): PayCall | undefined => {
  const { cart, derivedData, itemPrice, offerState, paymentPlanState } = input
  const { paymentType } = cart
  const sessionId = session.id
  // Yappy goes without the Stripe account, also where the host has one.
  const stripeConnectedAccountId = paymentType === PaymentType.YAPPY ? undefined : cart.hostStripeAccount?.id
  const billingAddress = toFilledAddress(input.billingAddressState)

  // What every operation here gets. Pay later takes nothing more than this and a total of 0.
  const booking = {
    ...getBuyerFields(input),
    sessionId,
    tickets: getTickets(input),
    customerLocation: input.customerLocation,
    loadDate: session.loadDate,
    tierId: input.sessionTiersState.selectedSessionTier?.id,
  }
  // The price goes out as it was computed, unrounded: 17.991 stays 17.991.
  const pricedBooking = {
    ...booking,
    totalPriceInCurrency: itemPrice.priceFinal,
    discountCode: getDiscountCode(input),
    userSelectedDynamicPriceInCurrency: itemPrice.userSelectedDynamicPriceFinal,
    appliedPriceRuleIds: itemPrice.priceRulesIds ?? [],
    customData: getCustomData(input),
  }

  // Comes first because joining the waitlist uses its own operation whatever the payment type is.
  // The card goes along for any type, the credits just for a payment by membership.
  if (derivedData.isWaitlistJoin) {
    return toPayCall(addMemberSessionBookingsWaitlist, {
      ...pricedBooking,
      billingAddress,
      stripeConnectedAccountId,
      isPaymentPlanUsed: paymentPlanState.applyPaymentPlan,
      boughtMembershipIds: paymentType === PaymentType.MEMBERSHIP ? getBoughtMembershipIds(input) : undefined,
      paymentMethod: toSentCard(cart.paymentMethod),
    })
  }
  if (paymentType === PaymentType.PAY_LATER) {
    return toPayCall(payLater, { ...booking, totalPriceInCurrency: 0 })
  }

  // Built after the waitlist and pay later have returned, so neither carries
  // createRecurringBooking or an offer's attempt id. That id is sent while the offer is active and
  // dropped in any other status.
  const paidBooking = {
    ...pricedBooking,
    createRecurringBooking: input.recurringSessionBookingState.isRecurringSessionBooking,
    spotfillerAttemptId:
      offerState.offerStatus === OfferStatus.ACTIVE
        ? offerState.identification?.spotfillerAttemptId
        : undefined,
  }
  const moneyBooking = {
    ...paidBooking,
    billingAddress,
    paymentProcessor: paymentType === PaymentType.YAPPY ? PaymentProcessor.YAPPY : PaymentProcessor.STRIPE,
    stripeConnectedAccountId,
  }
  // Neither sends a payment method. A free booking still names Stripe as its processor, together
  // with the host's account.
  if (derivedData.isFreeBooking || paymentType === PaymentType.YAPPY)
    return toPayCall(paySession, moneyBooking)

  const isPaymentPlanUsed = paymentPlanState.applyPaymentPlan
  const paymentMethod = toSentPaymentMethod(cart)
  switch (paymentType) {
    case PaymentType.CARD:
    case PaymentType.APPLE_OR_GOOGLE_PAY:
      return toPayCall(paySession, {
        ...moneyBooking,
        ...getTuitionFields(session, input),
        isPaymentPlanUsed,
        paymentMethod,
      })
    // Without a chosen kind of debit there is nothing to charge, so the purchase is refused.
    case PaymentType.DIRECT_DEBIT:
      return cart.paymentMethodType
        ? toPayCall(paySession, { ...moneyBooking, isPaymentPlanUsed, paymentMethod })
        : undefined
    // Starts from paidBooking, not moneyBooking: credits need no processor, billing address or
    // Stripe account.
    case PaymentType.MEMBERSHIP:
      return toPayCall(paySessionWithMembership, {
        ...paidBooking,
        isGuestOnlyBooking: !input.additionalTicketsState.includeMainTicket,
        boughtMembershipIds: getBoughtMembershipIds(input),
      })
    default:
      return undefined
  }
}

export const getSessionPurchase = (session: CheckoutSession, input: PurchaseInput): Purchase => {
  const { totalTicketCount } = input.additionalTicketsState
  // Has to come before the call is built, because getTickets puts the member's own ticket in the
  // list whatever the count is.
  if (totalTicketCount === 0) {
    throw new PurchaseRefusal('No tickets selected - please add at least one guest.')
  }
  const call = getPayCall(session, input)
  if (!call) throw new PurchaseRefusal('Session booking error.')

  const hostId = input.host.id
  // The count shown in the confirmation is totalTicketCount, not the length of the sent list,
  // which holds the member's ticket also where only guests come.
  return {
    call,
    staleKeys: [
      QUERY_MEMBER_SPOTFILLER_ATTEMPT_LATEST,
      QUERY_MEMBER_SPOTFILLER_ATTEMPT,
      [QUERY_HOST_SESSIONS, hostId],
      [QUERY_MEMBER_SESSION, session.id],
      [QUERY_MEMBER_SESSION_FULL, session.id],
      QUERY_MEMBER_EVENTS_UPCOMING,
      ...getStaleAfterPayment(input),
    ],
    confirmation: {
      isOnWaitlist: input.derivedData.isWaitlistJoin,
      numberOfTickets: totalTicketCount,
    },
  }
}
