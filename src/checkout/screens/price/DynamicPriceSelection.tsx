/*
 * Connects the full-screen price field to the cart: the price is read from and written to the
 * checkout state, while the limits are worked out from the cart's entity on each render.
 */
import { getEntityDynamicPriceLimits } from '@/checkout/core/kinds/getEntityDynamicPriceLimits'
import { useCheckout } from '@/checkout/core/useCheckout'

import { FullScreenPriceSelector } from './FullScreenPriceSelector'

export function DynamicPriceSelection() {
  const entity = useCheckout(({ cart }) => cart.entity)
  const price = useCheckout(({ cart }) => cart.userSelectedDynamicPrice)
  const setPrice = useCheckout(checkout => checkout.setUserSelectedDynamicPrice)

  return (
    <FullScreenPriceSelector
      initialPrice={price}
      setPrice={setPrice}
      {...getEntityDynamicPriceLimits(entity)}
    />
  )
}
