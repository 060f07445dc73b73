/*
 * Describes the shop's two kinds of goods to the checkout. A product has a record to read, and its
 * price follows the chosen variant. A gift card has neither ids nor a record, so its description
 * rests on the value that getPrice is handed. Both are marked as goods and neither is a booking.
 */
import { EntityType, PaymentType } from '@/api/enumerations/entities'
import { getProductCompatibleBoughtMemberships } from '@/api/operations/boughtMemberships'
import { getHostProduct } from '@/api/operations/products'
import {
  QUERY_HOST_PRODUCT,
  QUERY_MEMBER_BOUGHT_MEMBERSHIPS_PRODUCT_COMPATIBLE,
} from '@/api/queries/queryKeys'

import { defineRecordRead, type Kind, toRuleIds } from './kind'

export const product: Kind<typeof EntityType.PRODUCT> = {
  isBooking: false,
  // The variant goes along with the product's id and stays undefined until one is chosen.
  getIds: ({ id, variantId }) => ({ productId: id, variantId }),
  getRecordRead: ({ id: productId, hostId }) =>
    defineRecordRead(
      [QUERY_HOST_PRODUCT, { hostId, productId }],
      getHostProduct({ hostId, productId }),
      data => ({
        type: EntityType.PRODUCT,
        data,
      }),
    ),
  // Asked per host, not per product: the key has no product id, so products of the same host share
  // one answer.
  getPayingMembershipsRead: ({ hostId }) => ({
    key: [QUERY_MEMBER_BOUGHT_MEMBERSHIPS_PRODUCT_COMPATIBLE, { hostId }],
    fetcher: getProductCompatibleBoughtMemberships({ hostId }),
  }),
  describe: ({ id, name, priceInCurrency, appliedPriceRules, locationId }) => ({
    name,
    pricedItem: { productId: id },
    // The variant's price wins, even at 0, since only null or undefined falls back to the
    // product's own. A product at 20 with a variant at 25 costs 25. The price rules are the
    // product's in both cases.
    getPrice: ({ productVariant }) => ({
      fixedPrice: productVariant?.priceInCurrency ?? priceInCurrency,
      priceRulesIds: toRuleIds(appliedPriceRules),
    }),
    waysToPay: [PaymentType.MEMBERSHIP, PaymentType.CARD, PaymentType.APPLE_OR_GOOGLE_PAY],
    locationId,
    isGoods: true,
  }),
}

/** Worth what the member makes it. */
export const giftCard: Kind<typeof EntityType.GIFT_CARD> = {
  isBooking: false,
  getIds: () => ({}),
  describe: () => ({
    pricedItem: { isGiftCard: true },
    // The value chosen for the card is its price: 50 costs 50, with no price rules.
    getPrice: ({ giftCardValue }) => ({ fixedPrice: giftCardValue, priceRulesIds: [] }),
    waysToPay: [PaymentType.CARD, PaymentType.APPLE_OR_GOOGLE_PAY],
    isGoods: true,
  }),
}
