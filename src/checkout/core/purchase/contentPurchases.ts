/*
 * Builds the purchases of on-demand videos and courses. Both share the buyer, price and discount
 * fields and the card fields, but a video can also be paid with memberships while a course goes
 * straight to the card fields. A free item passes through the same card route, where the payment
 * method is simply absent. If no call can be built, a PurchaseRefusal is thrown before anything is
 * returned.
 */
import { PaymentType } from '@/api/enumerations/entities'
import { payCourse } from '@/api/operations/courses'
import { payVideo, payVideoWithMembership } from '@/api/operations/videos'
import {
  QUERY_HOST_COLLECTION_VIDEOS,
  QUERY_HOST_COLLECTIONS,
  QUERY_HOST_COURSE_DETAIL,
  QUERY_HOST_COURSES,
  QUERY_MEMBER_VIDEO,
} from '@/api/queries/queryKeys'
import type { CollectionVideo, Course } from '@/api/records/ondemand'
import { toFilledAddress } from '@/checkout/core/cart/address'
import { toSentCard } from '@/checkout/core/payment/toSentPaymentMethod'

import { getBoughtMembershipIds, getBuyerFields, getDiscountCode, getMoneyFields } from './buyerFields'
import { type PayCall, type Purchase, type PurchaseInput, PurchaseRefusal, toPayCall } from './purchase'
import { getStaleAfterPayment } from './staleAfterPurchase'

/**
 * The price sent is the final one from itemPrice, next to the code that may have lowered it.
 */
const getPricedFields = (input: PurchaseInput) => ({
  ...getBuyerFields(input),
  priceInCurrency: input.itemPrice.priceFinal,
  discountCode: getDiscountCode(input),
})

/** Only cards are taken. */
const getCardFields = (input: PurchaseInput) => {
  // Undefined from getMoneyFields passes through unchanged, so the billing address is never sent
  // without the money fields, and callers can test the result for refusal.
  const money = getMoneyFields(input, toSentCard(input.cart.paymentMethod))
  return money && { ...money, billingAddress: toFilledAddress(input.billingAddressState) }
}

const getVideoCall = ({ id: videoId }: CollectionVideo, input: PurchaseInput): PayCall | undefined => {
  const purchase = {
    ...getPricedFields(input),
    videoId,
    userSelectedDynamicPriceInCurrency: input.itemPrice.userSelectedDynamicPriceFinal,
  }
  // The free check comes with the payment type because a free video must not draw on a membership;
  // it continues to the card fields below.
  if (input.cart.paymentType === PaymentType.MEMBERSHIP && !input.derivedData.isFreeBooking) {
    return toPayCall(payVideoWithMembership, {
      ...purchase,
      boughtMembershipIds: getBoughtMembershipIds(input),
    })
  }
  const money = getCardFields(input)
  return money && toPayCall(payVideo, { ...purchase, ...money })
}

/**
 * The video's own query and the host's collections are refreshed, as both may show whether the
 * video is owned. The confirmation needs nothing beyond the cart.
 */
export const getVideoPurchase = (video: CollectionVideo, input: PurchaseInput): Purchase => {
  const call = getVideoCall(video, input)
  if (!call) throw new PurchaseRefusal('OnDemand video booking error.')

  const hostId = input.host.id
  return {
    call,
    staleKeys: [
      [QUERY_MEMBER_VIDEO, { videoId: video.id }],
      [QUERY_HOST_COLLECTIONS, hostId],
      QUERY_HOST_COLLECTION_VIDEOS,
      ...getStaleAfterPayment(input),
    ],
    confirmation: {},
  }
}

/**
 * The host id goes into the request as well as into the keys of the stale queries, which name the
 * course's detail and the host's list.
 */
export const getCoursePurchase = ({ id: courseId }: Course, input: PurchaseInput): Purchase => {
  const hostId = input.host.id
  const money = getCardFields(input)
  if (!money) throw new PurchaseRefusal('OnDemand course booking error.')

  return {
    call: toPayCall(payCourse, { ...getPricedFields(input), ...money, hostId, courseId }),
    staleKeys: [
      [QUERY_HOST_COURSE_DETAIL, { hostId, courseId }],
      [QUERY_HOST_COURSES, hostId],
      ...getStaleAfterPayment(input),
    ],
    confirmation: {},
  }
}
