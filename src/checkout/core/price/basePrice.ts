import type { CheckoutEntity } from '@/checkout/core/cart/cartTypes'
import type { PriceInput } from '@/checkout/core/kinds/kind'
import { describeEntity } from '@/checkout/core/kinds/kinds'

import type { BasePrice } from './priceTypes'

export type BasePriceInput = PriceInput & { entity?: CheckoutEntity }

export const getBasePrice = ({ entity, ...input }: BasePriceInput): BasePrice =>
  describeEntity(entity)?.getPrice(input) ?? { priceRulesIds: [] }

/** The member names the price themselves, between two bounds. */
export const hasDynamicPrice = ({ dynamicPriceMin, dynamicPriceMax }: BasePrice) =>
  dynamicPriceMin != null && dynamicPriceMax != null

/** Free for everybody, whoever pays how. */
export const isFreeOfCharge = (price: BasePrice) => price.fixedPrice === 0 && !hasDynamicPrice(price)

/** Outside the bounds it was named for something else: the other half of a hybrid class, or another account. */
export const getNamedPrice = (
  { dynamicPriceMin, dynamicPriceMax }: Pick<BasePrice, 'dynamicPriceMin' | 'dynamicPriceMax'>,
  named?: number,
) => {
  const isPossible =
    named !== undefined &&
    dynamicPriceMin != null &&
    dynamicPriceMax != null &&
    named >= dynamicPriceMin &&
    named <= dynamicPriceMax
  return isPossible ? named : undefined
}

/** What counts until the member has named one: the middle. */
export const getDefaultDynamicPrice = ({ dynamicPriceMin, dynamicPriceMax }: BasePrice) =>
  dynamicPriceMin != null && dynamicPriceMax != null
    ? dynamicPriceMin + (dynamicPriceMax - dynamicPriceMin) / 2
    : undefined
