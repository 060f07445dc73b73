/*
 * Offers the worth of a gift card in two views, a picker within the checkout and a full screen for
 * typing. Both use useGiftCardValue and so share one value in the cart: what is set on the full
 * screen shows in the picker without being passed back by navigation.
 */
import { useNavigation } from '@react-navigation/native'

import { useCheckout } from '@/checkout/core/useCheckout'
import { useHost } from '@/host/context/useHost'
import { Screens } from '@/navigation/screens'

import { FullScreenPriceSelector } from '../price/FullScreenPriceSelector'
import { PriceSelectorWording } from '../price/priceEntry'
import { PricePicker, PricePickerSkeleton } from '../price/PricePicker'

/** What the card is worth, where the member decides. */
export function GiftCardValueSection() {
  const navigation = useNavigation()
  const isLoading = useCheckout(({ isEntityFetching }) => isEntityFetching)
  // The value is taken out of the rest because the two views name it differently, price here and
  // initialPrice on the full screen.
  const { value, ...options } = useGiftCardValue()

  if (isLoading) return <PricePickerSkeleton />
  return (
    <PricePicker
      {...options}
      price={value}
      onOpenPriceSelection={() => navigation.navigate(Screens.HOST_CHECKOUT_GIFT_CARD_VALUE_SELECTION)}
    />
  )
}

/** The screen on which any value can be typed. */
export function GiftCardValueSelection() {
  const { value, ...options } = useGiftCardValue()
  return <FullScreenPriceSelector {...options} initialPrice={value} />
}

const useGiftCardValue = () => {
  const value = useCheckout(({ cart }) => cart.giftCard?.value)
  const setGiftCardValues = useCheckout(checkout => checkout.setGiftCardValues)
  const settings = useHost().host?.giftCardsCheckoutSettings

  return {
    value,
    setPrice: (newValue?: number) => setGiftCardValues({ value: newValue }),
    wording: PriceSelectorWording.VALUE,
    minValue: toLimit(settings?.customMinPrice),
    maxValue: toLimit(settings?.customMaxPrice),
  }
}

/**
 * A missing or empty text means no limit. '0' is a text with content and gives the limit 0.
 */
const toLimit = (text?: string | null) => (text ? Number(text) : undefined)
