/*
 * Lists a host's products and gift cards and sells them. A sale looks up what is bought, works out
 * the price from the stored data and checks the price that the app sent against it. Then it hands
 * `pay` a callback that changes the world: less stock for a product, a new card for a gift card.
 * Paying with a membership settles a bill from the wallet first and then runs the same product
 * sale at price 0.
 */
import { Mismatch, decimal, flag, instant, integer, listOf, optional, record, text } from '../http/fields'
import { pageQuery, toPage } from '../http/paging'
import { buyerFields, membershipFields, moneyFields } from '../http/purchaseFields'
import { found, refuse } from '../http/refusal'
import { hostApi } from '../http/routes'
import { keepAddress } from '../world/buyer'
import { payFromWallet } from '../world/memberships/wallet'
import { type Payment, pay } from '../world/payments'
import { PLACES, toHostLocation } from '../world/places'
import { checkPrice, checkPriceRules } from '../world/prices/checkPrice'
import { discountOn } from '../world/prices/discounts'
import { creditsFor } from '../world/prices/taxes'
import { CATEGORIES, type Product, stockAt } from '../world/shop/products'
import type { World } from '../world/world'

/**
 * Shared by both ways to pay for a product; each route adds the fields of its own way to pay.
 */
const productFields = {
  customerFields: buyerFields.customerFields,
  homeLocationId: optional(integer),
  priceInCurrency: decimal,
  variantId: optional(integer),
  discountCode: optional(text),
  shippingAddress: optional(text),
  shippingCountry: optional(text),
  shippingZipcode: optional(text),
  shippingCity: optional(text),
  locationId: optional(integer),
}

/**
 * Looks within one host, so the id of another host's product ends like an unknown id.
 */
const findProduct = (world: World, hostId: number, id: number) =>
  found(
    world.products.find(product => product.hostId === hostId && product.id === id),
    'Product',
  )

/**
 * Drops the fields that the server filters by, and the stock, which the inventories route lists
 * separately.
 */
const toShown = ({ hostId, categoryId, placeIds, stock, ...product }: Product) => product

/**
 * The part of a request body that pricing and stock need, so both pay routes can pass their whole
 * body.
 */
type ProductOrder = {
  /**
   * Must be left out for a product without variants, and must be given for one that has them.
   */
  variantId?: number
  /**
   * Picks the shelf to take from; needed where the product keeps its inventory per location.
   */
  locationId?: number
  /**
   * What the app expects to pay, with the discount already taken off.
   */
  priceInCurrency: number
  discountCode?: string
}

/** The variant, or the product itself. */
const findItem = (product: Product, variantId: number | undefined) => {
  const variant = product.variants.find(({ id }) => id === variantId)
  // With variants 1 and 2, both a missing id and 3 are refused. Without variants, a missing id is
  // the one case that passes, and the product itself is the item.
  if (!variant && (product.variants.length > 0 || variantId !== undefined)) {
    throw new Mismatch('body.variantId: expected one of the product')
  }
  return variant ?? product
}

const priceProduct = (product: Product, { variantId, priceInCurrency, discountCode }: ProductOrder) => {
  const full = findItem(product, variantId).priceInCurrency
  const discount = discountOn(discountCode, full)
  // The sent price is compared with the discounted one: for a full price of 30 and a discount of
  // 6, that is 24.
  checkPrice('priceInCurrency', priceInCurrency, full - discount)
  return { price: full - discount, discount }
}

/**
 * Refuses before `pay` is called; the stock itself changes in the callback.
 */
const buyProduct = (world: World, product: Product, order: ProductOrder, payment: Payment) => {
  const item = findItem(product, order.variantId)
  const stock = stockAt(product, order.variantId ?? null, order.locationId)
  // Without a shelf the count of the whole item would decide, which says nothing about a single
  // place.
  if (!stock && product.useInventoryPerLocation) {
    throw new Mismatch('body.locationId: expected the place that it comes from')
  }
  // The shelf's count goes before the item's. Just an exact 0 means sold out, so an item without a
  // count can still be bought.
  if ((stock ?? item).leftInStock === 0) throw refuse(400, 'This product is sold out')
  return pay(world, payment, () => {
    // Shelf and item are counted down together: 3 and 10 become 2 and 9. A missing shelf, a
    // missing count and 0 are skipped, so no count falls below 0.
    for (const shelf of [stock, item]) if (shelf?.leftInStock) shelf.leftInStock -= 1
    return [{ id: world.newId() }]
  })
}

/** Four letters and four digits, always the same for the same card. */
const codeOf = (id: number) =>
  `GIFT-${(id * 7919).toString(36).toUpperCase().slice(-4)}-${String(id).slice(-4)}`

/**
 * Compared as numbers, so a sent "25" matches "25.00".
 */
const CHOICES = [
  { id: 1, value: '25.00' },
  { id: 2, value: '50.00' },
  { id: 3, value: '100.00' },
]

export const shopRoutes = [
  hostApi.get(
    'products',
    { query: { ...pageQuery, categoryId: optional(integer), locationId: optional(integer) } },
    ({ world, host, query }) =>
      toPage(
        world.products
          .filter(product => product.hostId === host.id)
          .filter(product => !query.categoryId || product.categoryId === query.categoryId)
          .filter(
            ({ placeIds }) => !query.locationId || !placeIds.length || placeIds.includes(query.locationId),
          )
          .map(toShown),
        query,
      ),
  ),
  hostApi.get('products/categories', {}, ({ host }) =>
    CATEGORIES.filter(({ hostId }) => hostId === host.id).map(({ id, name }) => ({ id, name })),
  ),
  hostApi.get('products/:productId', {}, ({ world, host, ids }) =>
    toShown(findProduct(world, host.id, ids.productId)),
  ),
  hostApi.get('products/:productId/inventories', {}, ({ world, host, ids }) =>
    findProduct(world, host.id, ids.productId).stock.map(({ productVariantId, placeId, leftInStock }) => {
      const place = PLACES.find(({ id }) => id === placeId)
      // A stock row without a known place keeps its count and just has no `location`.
      return { productVariantId, leftInStock, ...(place && { location: toHostLocation(place) }) }
    }),
  ),
  hostApi.post(
    'products/:productId/pay',
    { body: record({ ...productFields, ...moneyFields, appliedPriceRuleIds: listOf(integer) }) },
    ({ world, host, ids, body }) => {
      const product = findProduct(world, host.id, ids.productId)
      checkPriceRules(body.appliedPriceRuleIds, product.appliedPriceRules)
      const price = priceProduct(product, body)
      // `price` and `discount` come after the body, so the computed values win over sent ones of
      // the same name.
      return buyProduct(world, product, body, { ...body, ...price, hostId: host.id })
    },
  ),
  hostApi.post(
    'products/:productId/membership-pay',
    { body: record({ ...productFields, ...membershipFields }) },
    ({ world, member, host, ids, body }) => {
      const product = findProduct(world, host.id, ids.productId)
      // The price is checked in currency before it is turned into credits, so a mismatch throws
      // before the wallet is touched.
      const bill = {
        hostId: host.id,
        accountId: member.memberId,
        kind: 'product',
        price: creditsFor(world, host.id, priceProduct(product, body)),
        credits: 0,
        date: world.now(),
      } as const
      payFromWallet(world, bill, body.boughtMembershipIds)
      // The wallet has settled the bill, so nothing is left to pay; the sale still has to run for
      // the stock.
      return buyProduct(world, product, body, { hostId: host.id, price: 0 })
    },
  ),

  hostApi.get('gift-cards/choices', {}, () => CHOICES),
  hostApi.get('gift-cards/:giftCardId', {}, ({ world, ids }) =>
    found(
      world.giftCards.find(({ id }) => id === ids.giftCardId),
      'Gift card',
    ),
  ),
  hostApi.post(
    'gift-cards/pay',
    {
      body: record({
        ...moneyFields,
        customerFields: buyerFields.customerFields,
        homeLocationId: optional(integer),
        // Both amounts travel as texts here.
        priceInCurrency: text,
        valueInCurrency: text,
        discountCode: optional(text),
        shouldSendEmailToRecipient: flag,
        recipientFirstName: optional(text),
        recipientLastName: optional(text),
        recipientEmail: optional(text),
        customMessage: optional(text),
        sendEmailToRecipientAt: optional(instant),
      }),
    },
    ({ world, member, host, body }) => {
      const { valueInCurrency, discountCode } = body
      const value = Number(valueInCurrency)
      const { customMinPrice, customMaxPrice } = host.giftCardsCheckoutSettings ?? {}
      // A host without limits of its own accepts any value from 1 up. With limits of 10 and 80, 75
      // passes here, and 100 still passes as one of the fixed choices. A text that isn't a number
      // becomes NaN, which fails both tests.
      const isOwnValue = value >= Number(customMinPrice ?? 1) && value <= Number(customMaxPrice ?? Infinity)
      if (!isOwnValue && !CHOICES.some(choice => Number(choice.value) === value)) {
        throw new Mismatch(`body.valueInCurrency: the host sells no gift card of ${valueInCurrency}`)
      }
      const discount = discountOn(discountCode, value)
      // The discount lowers what is paid, not what the card is worth: a card of 50 with a discount
      // of 5 costs 45.
      checkPrice('priceInCurrency', Number(body.priceInCurrency), value - discount)
      if (body.billingAddress) keepAddress(world, member, body.billingAddress)
      return pay(world, { ...body, hostId: host.id, price: value - discount, discount }, () => {
        const id = world.newId()
        const { recipientEmail, sendEmailToRecipientAt } = body
        // Keeps the value as the text that was sent. The stored card and the returned one are the
        // same object.
        const giftCard = { id, code: codeOf(id), valueInCurrency, recipientEmail, sendEmailToRecipientAt }
        world.giftCards.push(giftCard)
        return [giftCard]
      })
    },
  ),
]
