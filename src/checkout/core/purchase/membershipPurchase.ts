/*
 * Builds the purchase of a membership, including a session or appointment that the new membership
 * books at once. One set of fields is gathered from buyer, contract, auto-booking and price, and
 * getPayCall then sends it by existing membership, by Yappy, without payment, or with a payment
 * method. No usable method leads to a PurchaseRefusal. The auto-booking switch governs both what
 * is sent and which extra queries are marked stale, so the two conditions have to stay in step.
 */
import { EntityType, PaymentType } from '@/api/enumerations/entities'
import { AppointmentAutoBookType } from '@/api/enumerations/payments'
import { PaymentProcessor } from '@/api/enumerations/wire'
import { payMembership, payMembershipWithMembership } from '@/api/operations/memberships'
import type { QueryKeyFilter } from '@/api/queries/queryKey'
import {
  QUERIES_OF_BOUGHT_MEMBERSHIPS,
  QUERY_APPOINTMENT_RESERVATION,
  QUERY_HOST_COLLECTIONS,
  QUERY_HOST_MEMBERSHIPS,
  QUERY_HOST_MEMBERSHIPS_WITH_GUEST_PASSES_EXIST,
  QUERY_HOST_SESSIONS,
  QUERY_MEMBER_EVENTS_UPCOMING,
  QUERY_MEMBER_MEMBERSHIPS,
  QUERY_MEMBER_SESSION,
  QUERY_MEMBER_SESSION_FULL,
  QUERY_MEMBER_VIDEO,
} from '@/api/queries/queryKeys'
import type { AutoBookAppointmentItem } from '@/api/records/membershipPurchases'
import type { Membership } from '@/api/records/memberships'
import type { AutoBookAppointmentData, AutoBookEntity } from '@/checkout/core/cart/cartTypes'
import { toSentPaymentMethod } from '@/checkout/core/payment/toSentPaymentMethod'
import { toFilledAddress } from '@/checkout/core/cart/address'

import {
  getBoughtMembershipIds,
  getBuyerFields,
  getCustomQuestionAnswers,
  getDiscountCode,
} from './buyerFields'
import { type PayCall, type Purchase, type PurchaseInput, PurchaseRefusal, toPayCall } from './purchase'
import { getStaleAfterPayment } from './staleAfterPurchase'

/**
 * Price fields are common to both shapes; what differs is whether the place in the calendar is
 * named by an existing reservation or by a full slot.
 */
const toAppointmentItem = (data: AutoBookAppointmentData): AutoBookAppointmentItem => {
  const price = {
    appointmentAddonIds: data.appointmentAddons?.map(({ id }) => id),
    attemptedPriceInCurrency: data.attemptedPriceInCurrency,
    appliedPriceRuleIds: data.appliedPriceRuleIds,
  }
  // Joining as an attendee needs the reservation's id. Without one, the item falls through to a
  // new reservation described by board, service and time.
  if (data.type === AppointmentAutoBookType.ATTENDEE && data.appointmentReservationId !== undefined) {
    return { ...price, type: data.type, appointmentReservationId: data.appointmentReservationId }
  }
  // Staff and venue that weren't chosen are sent as null.
  return {
    ...price,
    type: AppointmentAutoBookType.RESERVATION,
    appointmentBoardId: data.appointmentBoardId,
    appointmentServiceId: data.appointmentService.id,
    appointmentStaffId: data.appointmentStaff?.id ?? null,
    appointmentVenueId: data.appointmentVenue?.id ?? null,
    startsAt: data.selectedTime.value,
  }
}

/** What the new membership books at once. */
const getAutoBookFields = (entity?: AutoBookEntity) => {
  if (entity?.type === EntityType.SESSION) {
    const { id: sessionId, loadDate, isWaitlistJoin } = entity.data
    const { attemptedPriceInCurrency, appliedPriceRuleIds, userSelectedDynamicPriceInCurrency } = entity.data
    const item = {
      sessionId,
      loadDate,
      isWaitlistJoin,
      attemptedPriceInCurrency,
      appliedPriceRuleIds,
      userSelectedDynamicPriceInCurrency,
    }
    // The list holds exactly one item, and the satisfies clause makes the compiler check it as a
    // one-element tuple.
    return { autoBookSessionsWithMembership: [item] satisfies [typeof item] }
  }
  return entity
    ? { autoBookAppointmentsWithMembership: [toAppointmentItem(entity.data)] satisfies [object] }
    : {}
}

/**
 * Nothing is added unless the membership has an agreement and the acceptance is given. A typed
 * name is trimmed, and one made of spaces alone becomes undefined.
 */
const getContractFields = ({ contractAgreement }: Membership, { documentsSignatureState }: PurchaseInput) => {
  const { signature, isWaiverAccepted } = documentsSignatureState
  if (!contractAgreement || !isWaiverAccepted) return {}
  return {
    signature: signature.handwritten ?? undefined,
    contractAgreementSignature: signature.name?.trim() || undefined,
  }
}

const getPayCall = (membership: Membership, input: PurchaseInput): PayCall | undefined => {
  const { cart, derivedData, itemPrice, discountState } = input
  const { paymentType } = cart
  const isTrial = membership.freeTrial
  const discountCode = getDiscountCode(input)

  // For a trial, priceInCurrency is the renewal price, and the trial's own price travels
  // separately. With a trial at 10 renewing at 100, priceInCurrency is 100 and
  // freeTrialPriceInCurrency below is 10. If the renewal price is missing or 0, priceInCurrency
  // falls back to 10.
  const purchase = {
    ...getBuyerFields(input),
    ...getContractFields(membership, input),
    ...getAutoBookFields(cart.isAutoBookingSelected ? cart.autoBookEntity : undefined),
    membershipId: membership.id,
    priceInCurrency: (isTrial && itemPrice.renewalPriceFinal) || itemPrice.priceFinal,
    userSelectedDynamicPriceInCurrency: itemPrice.userSelectedDynamicPriceFinal,
    discountCode,
    appliedPriceRuleIds: itemPrice.priceRulesIds ?? [],
    customQuestionAnswers: getCustomQuestionAnswers(input),
  }
  // This route leaves before the trial, payment plan and processor fields are added, so a
  // membership paid with another one carries none of them.
  if (paymentType === PaymentType.MEMBERSHIP && !derivedData.isFreeBooking) {
    return toPayCall(payMembershipWithMembership, {
      ...purchase,
      boughtMembershipIds: getBoughtMembershipIds(input),
    })
  }

  // Yappy changes two fields together: the processor, and the Stripe account, which is then left
  // undefined. It also needs no payment method from the cart.
  const isYappy = paymentType === PaymentType.YAPPY
  // The discount flag has three states: undefined without a trial or discount, true when the
  // discount has a code, and false when it doesn't, as with an offer.
  const paidPurchase = {
    ...purchase,
    isPaymentPlanUsed: input.paymentPlanState.applyPaymentPlan,
    isGift: false as const,
    includesFreeTrial: isTrial,
    freeTrialPriceInCurrency: isTrial ? itemPrice.priceFinal : undefined,
    applyDiscountToPaidTrial: isTrial && discountState.discount ? discountCode !== undefined : undefined,
    paymentProcessor: isYappy ? PaymentProcessor.YAPPY : PaymentProcessor.STRIPE,
    stripeConnectedAccountId: isYappy ? undefined : cart.hostStripeAccount?.id,
    billingAddress: toFilledAddress(input.billingAddressState),
  }
  // A trial that costs nothing now still leaves the card with which it goes on.
  if (isYappy || (derivedData.isFreeBooking && !derivedData.isMembershipFreeTrial)) {
    return toPayCall(payMembership, paidPurchase)
  }
  // An empty result makes the function return no call, which the caller turns into a refusal.
  const paymentMethod = toSentPaymentMethod(cart)
  return paymentMethod && toPayCall(payMembership, { ...paidPurchase, paymentMethod })
}

/**
 * Uses the same switch as the request, so an entity that stays in the cart while auto-booking is
 * off refreshes nothing. A session also touches the host's sessions and its own two queries; an
 * appointment touches the reservation query.
 */
const getStaleAfterAutoBooking = ({ cart, host }: PurchaseInput): QueryKeyFilter[] => {
  const { autoBookEntity, isAutoBookingSelected } = cart
  if (!autoBookEntity || !isAutoBookingSelected) return []
  return autoBookEntity.type === EntityType.SESSION
    ? [
        QUERY_MEMBER_EVENTS_UPCOMING,
        [QUERY_HOST_SESSIONS, host.id],
        [QUERY_MEMBER_SESSION, autoBookEntity.data.id],
        [QUERY_MEMBER_SESSION_FULL, autoBookEntity.data.id],
      ]
    : [QUERY_MEMBER_EVENTS_UPCOMING, QUERY_APPOINTMENT_RESERVATION]
}

/**
 * The call is settled first, so a refusal is thrown before any stale keys are gathered. Videos and
 * collections are among the keys since a new membership can change what the member may watch.
 */
export const getMembershipPurchase = (membership: Membership, input: PurchaseInput): Purchase => {
  const call = getPayCall(membership, input)
  if (!call) throw new PurchaseRefusal('Membership booking error.')

  const hostId = input.host.id
  return {
    call,
    staleKeys: [
      [QUERY_MEMBER_MEMBERSHIPS, { membershipId: membership.id }],
      [QUERY_HOST_MEMBERSHIPS, hostId],
      ...QUERIES_OF_BOUGHT_MEMBERSHIPS,
      [QUERY_HOST_COLLECTIONS, hostId],
      QUERY_MEMBER_VIDEO,
      QUERY_HOST_MEMBERSHIPS_WITH_GUEST_PASSES_EXIST,
      ...getStaleAfterAutoBooking(input),
      ...getStaleAfterPayment(input),
    ],
    confirmation: {},
  }
}
