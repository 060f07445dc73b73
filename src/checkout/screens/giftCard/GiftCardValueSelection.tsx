/*
 * Connects the full-screen price selector to the gift card in the cart: it starts from the value
 * held there, writes the new one back, and passes on the host's limits.
 */
import { useCheckout } from '@/checkout/core/useCheckout'

import { FullScreenPriceSelector } from '../price/FullScreenPriceSelector'
import { PriceSelectorWording } from '../price/priceSelectorWording'
import { useGiftCardLimits } from './useGiftCardLimits'

export function GiftCardValueSelection() {
  const value = useCheckout(({ cart }) => cart.giftCard?.value)
  const setGiftCardValues = useCheckout(checkout => checkout.setGiftCardValues)
  const limits = useGiftCardLimits()

  return (
    <FullScreenPriceSelector
      initialPrice={value}
      setPrice={newValue => setGiftCardValues({ value: newValue })}
      wording={PriceSelectorWording.VALUE}
      {...limits}
    />
  )
}
