/*
 * Builds the purchases of products and gift cards: the call, the queries it makes stale and the
 * first details for the confirmation. Both take their payment fields from getMoneyFields and
 * refuse when it yields none, but a product can also be paid with credits, which skips that step.
 * A gift card's code is known after the answer, so toGiftCardDetails reads it from the record that
 * was bought.
 */
import Big from 'big.js'

import { PaymentType } from '@/api/enumerations/entities'
import { payGiftCard } from '@/api/operations/giftCards'
import { payProduct, payProductWithMembership } from '@/api/operations/products'
import {
  QUERY_HOST_PRODUCT,
  QUERY_HOST_PRODUCT_INVENTORIES,
  QUERY_HOST_PRODUCTS,
} from '@/api/queries/queryKeys'
import type { Product } from '@/api/records/products'
import { toFilledAddress } from '@/checkout/core/cart/address'
import { toSentPaymentMethod } from '@/checkout/core/payment/toSentPaymentMethod'

import { getBoughtMembershipIds, getDiscountCode, getMoneyFields } from './buyerFields'
import type { ConfirmationParams } from './confirmationParams'
import { type PayCall, type Purchase, type PurchaseInput, PurchaseRefusal, toPayCall } from './purchase'
import { getStaleAfterPayment } from './staleAfterPurchase'

/**
 * Returns undefined when getMoneyFields finds no way to pay; getProductPurchase turns that into a
 * refusal. Shipping fields left as empty text are sent as undefined, so they drop out of the
 * request.
 */
const getProductCall = ({ id: productId }: Product, input: PurchaseInput): PayCall | undefined => {
  const { cart, itemPrice, shippingInfoState } = input
  const purchase = {
    hostId: input.host.id,
    productId,
    variantId: input.productVariantState.productVariant?.id,
    priceInCurrency: itemPrice.priceFinal,
    discountCode: getDiscountCode(input),
    homeLocationId: cart.homeLocation?.id,
    shippingAddress: shippingInfoState.address || undefined,
    shippingCountry: shippingInfoState.country || undefined,
    shippingZipcode: shippingInfoState.zipcode || undefined,
    shippingCity: shippingInfoState.city || undefined,
    customerFields: input.customerFieldAnswers,
    locationId: input.productLocationState.productLocation?.id,
  }
  // A free product is not paid with credits, even if they were selected: it goes on to the money
  // fields below.
  if (cart.paymentType === PaymentType.MEMBERSHIP && !input.derivedData.isFreeBooking) {
    return toPayCall(payProductWithMembership, {
      ...purchase,
      boughtMembershipIds: getBoughtMembershipIds(input),
    })
  }
  const money = getMoneyFields(input, toSentPaymentMethod(cart))
  return (
    money &&
    toPayCall(payProduct, { ...purchase, ...money, appliedPriceRuleIds: itemPrice.priceRulesIds ?? [] })
  )
}

export const getProductPurchase = (product: Product, input: PurchaseInput): Purchase => {
  const call = getProductCall(product, input)
  if (!call) throw new PurchaseRefusal('Product purchase error. Unhandled condition.')

  const hostId = input.host.id
  return {
    call,
    staleKeys: [
      [QUERY_HOST_PRODUCT, { hostId, productId: product.id }],
      [QUERY_HOST_PRODUCTS, hostId],
      [QUERY_HOST_PRODUCT_INVENTORIES, hostId, product.id],
      ...getStaleAfterPayment(input),
    ],
    confirmation: {},
  }
}

/**
 * The gift card request carries amounts as text: 50 becomes '50'. Big throws on NaN, so the amount
 * must be a real number.
 */
const toDecimalText = (amount: number) => new Big(amount).toString()

/**
 * The record comes untyped from the answer. The null check must precede the 'in' test, which would
 * throw on null.
 */
const hasCode = (record: unknown): record is { code: string } =>
  typeof record === 'object' && record !== null && 'code' in record && typeof record.code === 'string'

export const getGiftCardPurchase = (input: PurchaseInput): Purchase => {
  const { cart, host } = input
  const { giftCard } = cart
  const money = getMoneyFields(input, toSentPaymentMethod(cart))
  // Tests for undefined, not for falsiness: a value of 0 is not refused here.
  if (!money || giftCard?.value === undefined) {
    throw new PurchaseRefusal('Gift card purchase error. Unhandled condition.')
  }

  const { shouldSendEmailToRecipient, recipientFirstName } = giftCard
  // The same ISO text goes into the request and the confirmation; it is undefined where no time
  // was set.
  const scheduleAt = giftCard.scheduleAt?.toISOString()
  return {
    call: toPayCall(payGiftCard, {
      ...money,
      hostId: host.id,
      priceInCurrency: toDecimalText(input.itemPrice.priceFinal),
      valueInCurrency: toDecimalText(giftCard.value),
      discountCode: getDiscountCode(input),
      homeLocationId: cart.homeLocation?.id,
      shouldSendEmailToRecipient,
      recipientFirstName,
      recipientLastName: giftCard.recipientLastName,
      recipientEmail: giftCard.recipientEmail,
      customMessage: giftCard.customMessage,
      sendEmailToRecipientAt: scheduleAt,
      customerFields: input.customerFieldAnswers,
      billingAddress: toFilledAddress(input.billingAddressState),
    }),
    staleKeys: getStaleAfterPayment(input),
    confirmation: { shouldSendEmailToRecipient, recipientFirstName, scheduleAt },
  }
}

/**
 * A record without a text code gives an undefined giftCardCode instead of an error, so the
 * confirmation can still open.
 */
export const toGiftCardDetails = (card: unknown): ConfirmationParams => ({
  giftCardCode: hasCode(card) ? card.code : undefined,
})
