import type { Product, ProductInventory } from '@/api/records/products'

/** Of a product, of one of its variants, or of the stock at one location. An unset stock never runs out. */
const isProductSoldOut = ({ leftInStock }: { leftInStock?: number | null }) =>
  typeof leftInStock === 'number' && leftInStock < 1

export const isProductWithVariantsSoldOut = (product: Pick<Product, 'leftInStock' | 'variants'>) =>
  isProductSoldOut(product) && product.variants.every(isProductSoldOut)

/** Sold out everywhere; a variant without any record has never been in stock. */
export const isVariantSoldOut = (variantId: number, inventories: readonly ProductInventory[]) =>
  inventories.filter(({ productVariantId }) => productVariantId === variantId).every(isProductSoldOut)
