/*
 * Holds the request fields that purchases of different kinds have in common: buyer, waiver,
 * discount code, question answers, memberships and money. Each helper reads a narrow part of the
 * purchase input and returns plain data, so the builders can spread the results into their
 * requests. A missing value becomes undefined or an empty object, and getMoneyFields alone uses
 * undefined to say that a purchase can't go ahead.
 */
import type { CustomQuestionAnswer } from '@/api/records/customQuestion'
import type { PurchaseRequest } from '@/api/records/payments'
import { DiscountVariant } from '@/checkout/core/price/priceTypes'

import type { PurchaseInput } from './purchase'

type SignedFields = Pick<PurchaseInput, 'documentsSignatureState' | 'derivedData' | 'host'>

/** Accepted with any valid signature; only a drawn one goes along. */
const getWaiverFields = ({ documentsSignatureState, derivedData, host }: SignedFields) => {
  // All three conditions are needed before anything is sent. Waivers accepted earlier are filtered
  // out, so of two waivers with one already accepted, one type goes along.
  const { isWaiverAccepted, signature } = documentsSignatureState
  if (!host.showWaiverCheckbox || !derivedData.showWaiver || !isWaiverAccepted) return {}
  return {
    waiverTypes: derivedData.waivers
      .filter(waiver => !waiver.isWaiverAccepted)
      .map(({ waiverType }) => waiverType),
    isWaiverAccepted,
    signature: signature.handwritten ?? undefined,
  }
}

/**
 * Undefined stands both for buying for oneself and for no chosen account.
 */
export const getBuyForMemberId = ({ cart, user }: Pick<PurchaseInput, 'cart' | 'user'>) =>
  cart.memberAccount?.id === user.memberId ? undefined : cart.memberAccount?.id

/** What every purchase says about its buyer. */
export const getBuyerFields = (input: PurchaseInput): PurchaseRequest => ({
  customerFields: input.customerFieldAnswers,
  homeLocationId: input.cart.homeLocation?.id,
  buyForMemberId: getBuyForMemberId(input),
  ...getWaiverFields(input),
})

/** An offer's discount has no code. */
export const getDiscountCode = ({ discountState: { discount } }: Pick<PurchaseInput, 'discountState'>) =>
  discount?.variant === DiscountVariant.CODE ? discount.usedCode : undefined

/**
 * Each question is listed in its original order, and one without an answer keeps its id with an
 * undefined answer.
 */
export const getCustomQuestionAnswers = ({
  derivedData: { customQuestions },
  cart: { customQuestionAnswers },
}: Pick<PurchaseInput, 'derivedData' | 'cart'>): CustomQuestionAnswer[] | undefined =>
  customQuestions?.length && customQuestionAnswers
    ? customQuestions.map(({ id }) => ({ questionId: id, answer: customQuestionAnswers[id] }))
    : undefined

export const getBoughtMembershipIds = ({ membershipState }: Pick<PurchaseInput, 'membershipState'>) =>
  membershipState.boughtMemberships.map(({ id }) => id)

/** None where something is due and there is no means to pay it. */
export const getMoneyFields = <Means>({ cart, derivedData }: PurchaseInput, paymentMethod?: Means) => {
  // A free booking returns the account alone even if a payment method was passed in.
  const stripeConnectedAccountId = cart.hostStripeAccount?.id
  if (derivedData.isFreeBooking) return { stripeConnectedAccountId }
  return paymentMethod && { stripeConnectedAccountId, paymentMethod }
}
