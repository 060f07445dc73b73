/*
 * Checks how a product becomes the props of its card: which price is shown, whether it is a "from"
 * price, and when the product is sold out. Each row of the table overrides parts of one base
 * product and names the props expected from it.
 */
import type { Product, ProductVariant } from '@/api/records/products'

import { mapProductResponseToProductItemProps } from '@/components/products/mapProductResponseToProductItemProps'

/**
 * Ids follow the position, so variants(12, 10, 10) has ids 0, 1 and 2. All have no stock; a row
 * that needs stock adds its own variant.
 */
const variants = (...prices: number[]): ProductVariant[] =>
  prices.map((priceInCurrency, id) => ({ id, name: `Size ${id}`, priceInCurrency, leftInStock: 0 }))

it.each<[string, Partial<Product>, { price: number; priceIsFrom: boolean; isSoldOut: boolean }]>([
  ['its own price', {}, { price: 15, priceIsFrom: false, isSoldOut: false }],
  [
    'the price of its only variant',
    { variants: variants(8) },
    { price: 8, priceIsFrom: false, isSoldOut: false },
  ],
  [
    'the lowest of several prices',
    { variants: variants(12, 10, 10) },
    { price: 10, priceIsFrom: true, isSoldOut: false },
  ],
  ['sold out without stock', { leftInStock: 0 }, { price: 15, priceIsFrom: false, isSoldOut: true }],
  [
    'sold out when no variant is left either',
    { leftInStock: 0, variants: variants(15) },
    { price: 15, priceIsFrom: false, isSoldOut: true },
  ],
  [
    'on sale while one variant is left',
    {
      leftInStock: 0,
      variants: [...variants(15), { id: 9, name: 'L', priceInCurrency: 15, leftInStock: 1 }],
    },
    { price: 15, priceIsFrom: false, isSoldOut: false },
  ],
])('shows a product: %s', (_, own, shown) => {
  const onPress = jest.fn()
  // The base has no leftInStock, and such a product counts as on sale even if its variants have 0
  // left.
  const product = { id: 1, name: 'Mat', priceInCurrency: 15, variants: [], ...own }

  // A sold-out product must also lose its press handler.
  expect(mapProductResponseToProductItemProps({ product, onPress })).toMatchObject({
    ...shown,
    onPress: shown.isSoldOut ? undefined : onPress,
  })
})
