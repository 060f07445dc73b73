/*
 * Derives a product card's props from an API product: the price to show, whether it is a lowest
 * price, and whether the card can be pressed. A sold-out product loses its press handler.
 */
import type { Product } from '@/api/records/products'

import type { ProductCardProps } from './ProductCard'
import { isProductWithVariantsSoldOut } from './productStock'

type ProductItemProps = Pick<
  ProductCardProps,
  'name' | 'imageUrl' | 'price' | 'priceIsFrom' | 'isSoldOut' | 'onPress'
>

/** A product with variants costs what the cheapest of them does, sold out or not. */
export const mapProductResponseToProductItemProps = ({
  product,
  onPress,
}: {
  product: Product
  onPress?: () => void
}): ProductItemProps => {
  const { name, imageLink, priceInCurrency, variants } = product
  const isSoldOut = isProductWithVariantsSoldOut(product)
  // Never empty, so `Math.min` can't return Infinity. Variants at 12, 9 and 9 give 9 with "from";
  // 9 and 9 give a plain 9.
  const prices = variants.length > 0 ? variants.map(variant => variant.priceInCurrency) : [priceInCurrency]

  return {
    name,
    imageUrl: imageLink,
    price: Math.min(...prices),
    priceIsFrom: new Set(prices).size > 1,
    isSoldOut,
    onPress: isSoldOut ? undefined : onPress,
  }
}
