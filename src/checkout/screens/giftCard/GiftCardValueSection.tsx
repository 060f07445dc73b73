import { useNavigation } from '@react-navigation/native'

import { useCheckout } from '@/checkout/core/useCheckout'
import { Screens } from '@/navigation/screens'

import { PricePicker } from '../price/PricePicker'
import { PricePickerSkeleton } from '../price/PricePickerSkeleton'
import { PriceSelectorWording } from '../price/priceSelectorWording'
import { useGiftCardLimits } from './useGiftCardLimits'

/** What the card is worth, where the member decides. */
export function GiftCardValueSection() {
  const navigation = useNavigation()
  const value = useCheckout(({ cart }) => cart.giftCard?.value)
  const setGiftCardValues = useCheckout(checkout => checkout.setGiftCardValues)
  const isLoading = useCheckout(({ isEntityFetching }) => isEntityFetching)
  const limits = useGiftCardLimits()

  if (isLoading) return <PricePickerSkeleton />
  return (
    <PricePicker
      price={value}
      setPrice={newValue => setGiftCardValues({ value: newValue })}
      onOpenPriceSelection={() => navigation.navigate(Screens.HOST_CHECKOUT_GIFT_CARD_VALUE_SELECTION)}
      wording={PriceSelectorWording.VALUE}
      {...limits}
    />
  )
}
