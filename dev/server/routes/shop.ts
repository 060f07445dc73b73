import { decimal, flag, instant, integer, listOf, optional, record, text } from '../http/fields'
import { pageQuery, toPage } from '../http/paging'
import { buyerFields, membershipFields, moneyFields } from '../http/purchaseFields'
import { found, refuse } from '../http/refusal'
import { hostApi } from '../http/routes'
import { payFromWallet } from '../world/memberships/wallet'
import { type Payment, pay } from '../world/payments'
import { PLACES, toHostLocation } from '../world/places'
import { CATEGORIES, type Product } from '../world/shop/products'
import type { World } from '../world/world'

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

const findProduct = (world: World, hostId: number, id: number) =>
  found(
    world.products.find(product => product.hostId === hostId && product.id === id),
    'Product',
  )

const toShown = ({ hostId, categoryId, placeIds, ...product }: Product) => product

const buyProduct = (world: World, product: Product, variantId: number | undefined, payment: Payment) => {
  const item = product.variants.find(({ id }) => id === variantId) ?? product
  if (item.leftInStock === 0) throw refuse(400, 'This product is sold out')
  return pay(world, payment, () => {
    if (item.leftInStock !== null) item.leftInStock -= 1
    return [{ id: world.newId() }]
  })
}

/** Four letters and four digits, always the same for the same card. */
const codeOf = (id: number) =>
  `GIFT-${(id * 7919).toString(36).toUpperCase().slice(-4)}-${String(id).slice(-4)}`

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
  hostApi.get('products/:productId/inventories', {}, ({ world, host, ids }) => {
    const product = findProduct(world, host.id, ids.productId)
    const places = PLACES.filter(({ id }) => product.placeIds.includes(id))
    const variants = product.variants.length > 0 ? product.variants : [{ ...product, id: null }]
    return places.flatMap((place, index) =>
      variants.map(({ id, leftInStock }) => ({
        productVariantId: id,
        leftInStock: leftInStock === null ? null : Math.floor((leftInStock + index) / places.length),
        location: toHostLocation(place),
      })),
    )
  }),
  hostApi.post(
    'products/:productId/pay',
    { body: record({ ...productFields, ...moneyFields, appliedPriceRuleIds: listOf(integer) }) },
    ({ world, host, ids, body }) =>
      buyProduct(world, findProduct(world, host.id, ids.productId), body.variantId, {
        ...body,
        price: body.priceInCurrency,
      }),
  ),
  hostApi.post(
    'products/:productId/membership-pay',
    { body: record({ ...productFields, ...membershipFields }) },
    ({ world, member, host, ids, body }) => {
      const product = findProduct(world, host.id, ids.productId)
      const bill = {
        hostId: host.id,
        accountId: member.memberId,
        kind: 'product',
        price: body.priceInCurrency,
        credits: 0,
        date: world.now(),
      } as const
      payFromWallet(world, bill, body.boughtMembershipIds)
      return buyProduct(world, product, body.variantId, { price: 0 })
    },
  ),

  hostApi.get('gift-cards/choices', {}, () => [
    { id: 1, value: '25.00' },
    { id: 2, value: '50.00' },
    { id: 3, value: '100.00' },
  ]),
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
    ({ world, body }) =>
      pay(world, { ...body, price: Number(body.priceInCurrency) }, () => {
        const id = world.newId()
        const giftCard = { id, code: codeOf(id), valueInCurrency: body.valueInCurrency }
        world.giftCards.push(giftCard)
        return [giftCard]
      }),
  ),
]
