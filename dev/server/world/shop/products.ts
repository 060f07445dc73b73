/*
 * Sets up the shop's categories and products and answers which stock counts for a product at a
 * place. The product and variant helpers fill in defaults, and createProducts uses them to build
 * new objects on every call, so stock changed in one list does not show in another. Stock is held
 * twice, as leftInStock on the product or variant and as shelves in stock, which stockAt searches.
 */
import type { Subject } from '../../media/subjects'
import { HOST } from '../hosts'
import { PICTURES } from '../pictures'
import { PLACE } from '../places'

export type Variant = {
  id: number
  name: string
  priceInCurrency: number
  /**
   * Null means no number is kept, which is not the same as 0, sold out. With several shelves this
   * is their sum: the medium socks have 0 + 5, so 5.
   */
  leftInStock: number | null
  imageLink: string | null
}

/** What lies at one place. Without a place it comes from the host's store. */
export type Stock = { productVariantId: number | null; placeId: number | null; leftInStock: number | null }

export type Product = {
  id: number
  hostId: number
  categoryId: number
  name: string
  imageLink: string | null
  /**
   * A variant has its own price, which may differ: the sweatshirt costs 48, its long variant 54.
   */
  priceInCurrency: number
  leftInStock: number | null
  variants: Variant[]
  appliedPriceRules: { id: number }[]
  availableForShipping: boolean
  /**
   * When true, stockAt does not fall back to the host's store for a place without a shelf.
   */
  useInventoryPerLocation: boolean
  /** Where it can be picked up. */
  placeIds: number[]
  /**
   * A productVariantId of null is the shelf of a product without variants, like the blanket. An
   * empty list makes stockAt return undefined even if leftInStock is set.
   */
  stock: Stock[]
}

export const CATEGORIES = [
  { id: 1, hostId: HOST.HARBOUR_YOGA, name: 'Practice' },
  { id: 2, hostId: HOST.HARBOUR_YOGA, name: 'Clothing' },
  { id: 3, hostId: HOST.IRONLINE, name: 'Drinks and bars' },
]

/**
 * The values in own are spread last and win over the defaults.
 */
const product = (
  subject: Subject,
  own: Pick<Product, 'id' | 'hostId' | 'categoryId' | 'name' | 'priceInCurrency'> & Partial<Product>,
): Product => ({
  imageLink: PICTURES.scene(subject),
  leftInStock: null,
  variants: [],
  appliedPriceRules: [],
  availableForShipping: false,
  useInventoryPerLocation: false,
  placeIds: [],
  stock: [],
  ...own,
})

const variant = (id: number, name: string, priceInCurrency: number, leftInStock: number | null): Variant => ({
  id,
  name,
  priceInCurrency,
  leftInStock,
  imageLink: null,
})

export const createProducts = (): Product[] => [
  product('yogaMat', {
    id: 1,
    hostId: HOST.HARBOUR_YOGA,
    categoryId: 1,
    name: 'Cork yoga mat',
    priceInCurrency: 62,
    leftInStock: 9,
    availableForShipping: true,
  }),
  product('eyePillow', {
    id: 2,
    hostId: HOST.HARBOUR_YOGA,
    categoryId: 1,
    name: 'Linen eye pillow',
    priceInCurrency: 14,
    leftInStock: 0,
  }),
  product('sweatshirt', {
    id: 3,
    hostId: HOST.HARBOUR_YOGA,
    categoryId: 2,
    name: 'Harbour sweatshirt',
    priceInCurrency: 48,
    availableForShipping: true,
    variants: [
      variant(31, 'S', 48, 4),
      variant(32, 'M', 48, 0),
      variant(33, 'L', 48, 7),
      variant(34, 'Long, L', 54, 2),
    ],
    stock: [
      { productVariantId: 31, placeId: null, leftInStock: 4 },
      { productVariantId: 32, placeId: null, leftInStock: 0 },
      { productVariantId: 33, placeId: null, leftInStock: 7 },
      { productVariantId: 34, placeId: null, leftInStock: 2 },
    ],
  }),
  product('blanket', {
    id: 4,
    hostId: HOST.HARBOUR_YOGA,
    categoryId: 1,
    name: 'Wool blanket',
    priceInCurrency: 38,
    leftInStock: 5,
    useInventoryPerLocation: true,
    placeIds: [PLACE.HARBOUR_QUAY, PLACE.HARBOUR_LOFT],
    stock: [
      { productVariantId: null, placeId: PLACE.HARBOUR_QUAY, leftInStock: 2 },
      { productVariantId: null, placeId: PLACE.HARBOUR_LOFT, leftInStock: 3 },
    ],
  }),
  // Each size lies somewhere else.
  product('socks', {
    id: 8,
    hostId: HOST.HARBOUR_YOGA,
    categoryId: 1,
    name: 'Grip socks',
    priceInCurrency: 19.99,
    useInventoryPerLocation: true,
    placeIds: [PLACE.HARBOUR_QUAY, PLACE.HARBOUR_LOFT],
    appliedPriceRules: [{ id: 81 }],
    variants: [
      variant(81, 'Small', 19.99, 3),
      variant(82, 'Medium', 19.99, 5),
      variant(83, 'Large', 22.5, 0),
      variant(84, 'Any size, undyed', 17, null),
    ],
    stock: [
      { productVariantId: 81, placeId: PLACE.HARBOUR_QUAY, leftInStock: 3 },
      { productVariantId: 82, placeId: PLACE.HARBOUR_QUAY, leftInStock: 0 },
      { productVariantId: 82, placeId: PLACE.HARBOUR_LOFT, leftInStock: 5 },
      { productVariantId: 83, placeId: PLACE.HARBOUR_LOFT, leftInStock: 0 },
      { productVariantId: 84, placeId: PLACE.HARBOUR_LOFT, leftInStock: null },
    ],
  }),
  product('shake', {
    id: 5,
    hostId: HOST.IRONLINE,
    categoryId: 3,
    name: 'Recovery shake',
    priceInCurrency: 7.5,
  }),
  product('oatBar', {
    id: 6,
    hostId: HOST.IRONLINE,
    categoryId: 3,
    name: 'Oat bar',
    priceInCurrency: 3.25,
    leftInStock: 40,
  }),
  product('coldBrew', {
    id: 7,
    hostId: HOST.IRONLINE,
    categoryId: 3,
    name: 'Cold brew',
    priceInCurrency: 4.5,
    leftInStock: 12,
  }),
]

/** Goods without a stock of their own at the place come from the host's store. */
export const stockAt = (product: Product, variantId: number | null, placeId: number | undefined) => {
  // Medium socks, variant 82, give 0 at HARBOUR_QUAY and 5 at HARBOUR_LOFT. Small ones, variant
  // 81, give undefined at the loft, because their stock is kept per location. Sweatshirt 31 has
  // just a store shelf, so any place gives 4. Without a placeId the first search finds nothing, as
  // undefined is not null, and the store shelf is used if allowed.
  const shelves = product.stock.filter(({ productVariantId }) => productVariantId === variantId)
  return (
    shelves.find(shelf => shelf.placeId === placeId) ??
    (product.useInventoryPerLocation ? undefined : shelves.find(shelf => shelf.placeId === null))
  )
}

export type GiftCard = {
  id: number
  code: string
  /**
   * Text, unlike the numeric prices of products, so convert it before calculating.
   */
  valueInCurrency: string
  recipientEmail?: string
  sendEmailToRecipientAt?: Date
}
