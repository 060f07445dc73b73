import type { CustomerFieldAnswers, SentPaymentMethod } from './payments'

type Stock = {
  /** Nothing means no limit. */
  leftInStock?: number | null
}

/** One of the kinds a member chooses from, such as a size. */
export type ProductVariant = Stock & {
  id: number
  name: string
  priceInCurrency: number
  /** Shown in place of the product's picture. */
  imageLink?: string | null
}

/** A thing that the host sells. */
export type Product = Stock & {
  id: number
  name: string
  imageLink?: string | null
  /** Without variants; each variant has its own price. */
  priceInCurrency: number
  variants: ProductVariant[]
  appliedPriceRules?: { id: number }[]
  availableForShipping?: boolean
  /** Each of the host's locations has a stock of its own. */
  useInventoryPerLocation?: boolean
  /** Where it's sold. */
  locationId?: number | null
}

/** The stock of a product, or of one of its variants, at one location. */
export type ProductInventory = Stock & {
  productVariantId: number | null
  location?: { id: number; location: string } | null
}

export type ProductCategory = { id: number; name: string }

type ProductPurchaseRequest = {
  variantId?: number
  priceInCurrency: number
  discountCode?: string
  homeLocationId?: number
  shippingAddress?: string
  shippingCountry?: string
  shippingZipcode?: string
  shippingCity?: string
  customerFields: CustomerFieldAnswers
  /** Where the member picks it up. */
  locationId?: number
}

/** A free product is paid without a payment method. */
export type PayProductRequest = ProductPurchaseRequest & {
  appliedPriceRuleIds: number[]
  stripeConnectedAccountId?: number
  paymentMethod?: SentPaymentMethod
}

export type PayProductWithMembershipRequest = ProductPurchaseRequest & { boughtMembershipIds: number[] }
