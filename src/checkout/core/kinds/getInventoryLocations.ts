import type { ProductInventory } from '@/api/records/products'

/** Where the product, or its chosen variant, is kept: each place once, also one that has run out. */
export const getInventoryLocations = (inventories: readonly ProductInventory[], variantId?: number) => {
  const kept = inventories.filter(
    ({ productVariantId }) => variantId === undefined || productVariantId === variantId,
  )
  const locations = kept.flatMap(({ location }) => location ?? [])
  return locations.filter(({ id }, index) => locations.findIndex(other => other.id === id) === index)
}
