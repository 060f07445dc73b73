/*
 * Holds the footer's decisions as pure functions of the checkout state: what the button says,
 * which button is drawn and what amount stands beside it. Each one tests its conditions in order
 * and returns at the first match, so moving a line changes the result. An entity for which only a
 * card is taken gets no amount, and a free booking gets neither an amount nor a special button.
 */
import { PaymentType } from '@/api/enumerations/entities'
import { MembershipTypes } from '@/api/enumerations/wire'
import type { CheckoutContextValue } from '@/checkout/core/checkoutValue'
import { describeEntity } from '@/checkout/core/kinds/kinds'

type Checkout = Pick<
  CheckoutContextValue,
  'cart' | 'derivedData' | 'priceInfo' | 'membershipState' | 'tuitionState'
>

/** What the main button does, as its text tells it. */
type PayAction = 'continue' | 'join-waitlist' | 'now' | 'for-free' | 'pay-later'

/**
 * Joining a waitlist wins over a free booking, and so does an entity that only takes a card: such
 * a booking says "now" even when it is free or paid later.
 */
export const getPayAction = (
  { cart, derivedData }: Pick<Checkout, 'cart' | 'derivedData'>,
  hasAdditionalStep: boolean,
): PayAction => {
  if (hasAdditionalStep) return 'continue'
  if (derivedData.isWaitlistJoin) return 'join-waitlist'
  if (describeEntity(cart.entity)?.isOnlyCardTaken) return 'now'
  if (derivedData.isFreeBooking) return 'for-free'
  return cart.paymentType === PaymentType.PAY_LATER ? 'pay-later' : 'now'
}

/** Some ways to pay bring a button of their own. */
type PayButtonKind = 'default' | 'platform' | 'yappy'

export const getPayButtonKind = (
  { cart, derivedData }: Pick<Checkout, 'cart' | 'derivedData'>,
  hasAdditionalStep: boolean,
): PayButtonKind => {
  // A further step or a free booking needs no payment from this press, so the chosen payment type
  // is ignored.
  if (hasAdditionalStep || derivedData.isFreeBooking) return 'default'
  if (cart.paymentType === PaymentType.APPLE_OR_GOOGLE_PAY) return 'platform'
  return cart.paymentType === PaymentType.YAPPY ? 'yappy' : 'default'
}

/**
 * Undefined is allowed in the element type so that includes accepts a cart without a payment type.
 */
const PAID_AT_ONCE: readonly (PaymentType | undefined)[] = [
  PaymentType.CARD,
  PaymentType.APPLE_OR_GOOGLE_PAY,
  PaymentType.YAPPY,
]

type FooterAmount = { unit: 'money' | 'money-credits' | 'event-credits'; amount: number }

/** What the member pays now; nothing where no amount says it. */
export const getFooterAmount = ({
  cart,
  derivedData,
  priceInfo,
  membershipState: { membershipType },
  tuitionState,
}: Checkout): FooterAmount | undefined => {
  if (
    derivedData.isFreeBooking ||
    derivedData.isDynamicPricePending ||
    describeEntity(cart.entity)?.isOnlyCardTaken
  ) {
    return undefined
  }

  // With a final price of 120 and nothing due now, the amount is 0. Paid by card, that comes out
  // as 0 in money; paid with a money package, it fails the check for a non-zero amount below and
  // nothing is shown.
  const amount = tuitionState.isNothingDueNow ? 0 : priceInfo.priceFinalWithFeesTaxesDiscount
  if (PAID_AT_ONCE.includes(cart.paymentType)) return { unit: 'money', amount }
  if (cart.paymentType !== PaymentType.MEMBERSHIP) return undefined
  if (membershipType === MembershipTypes.PACKAGE_MONEY && amount) return { unit: 'money-credits', amount }
  // Event credits have a price of their own, so the money amount is not used here, and a price of
  // 0 credits shows nothing.
  if (membershipType === MembershipTypes.PACKAGE_EVENTS && priceInfo.priceInEventCredits) {
    return { unit: 'event-credits', amount: priceInfo.priceInEventCredits }
  }
  return undefined
}
