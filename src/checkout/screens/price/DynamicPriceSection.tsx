/*
 * Connects the price picker and the full-screen price field to the same checkout state. Both
 * components read the price, its setter and its limits through useDynamicPrice, so a price typed
 * on the full screen is the one the picker shows after the return. The section itself only adds
 * the title, the loading state and the way to the other screen.
 */
import { useNavigation } from '@react-navigation/native'
import { useTranslation } from 'react-i18next'

import { useCheckout } from '@/checkout/core/useCheckout'
import { Screens } from '@/navigation/screens'
import { VStack } from '@ui/primitives/Stack'
import { SPACES } from '@ui/theme/spaces'

import { CheckoutSectionTitle } from '../page/CheckoutSectionTitle'
import { FullScreenPriceSelector } from './FullScreenPriceSelector'
import { PricePicker, PricePickerSkeleton } from './PricePicker'

/** Where the member names the price, within the host's limits. */
export function DynamicPriceSection() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  // While this is true the skeleton replaces the picker, so no price can be stepped.
  const isLoading = useCheckout(({ isEntityFetching }) => isEntityFetching)
  const guestCount = useCheckout(({ additionalTicketsState }) => additionalTicketsState.additionalTicketCount)
  const { price, ...options } = useDynamicPrice()

  return (
    <VStack gap={SPACES[8]}>
      <CheckoutSectionTitle>
        {t('Select the price') + (guestCount > 0 ? t(' (per ticket)') : '')}
      </CheckoutSectionTitle>
      {isLoading ? (
        <PricePickerSkeleton />
      ) : (
        <PricePicker
          {...options}
          price={price}
          onOpenPriceSelection={() => navigation.navigate(Screens.HOST_CHECKOUT_DYNAMIC_PRICE_SELECTION)}
        />
      )}
    </VStack>
  )
}

/** The screen on which any price can be typed. */
export function DynamicPriceSelection() {
  // The price is passed under another name because the selector reads it only once, to fill its
  // field.
  const { price, ...options } = useDynamicPrice()
  return <FullScreenPriceSelector {...options} initialPrice={price} />
}

/**
 * Either limit may be undefined, which leaves that side open.
 */
const useDynamicPrice = () => {
  const minValue = useCheckout(({ itemPrice }) => itemPrice.dynamicPriceMin)
  const maxValue = useCheckout(({ itemPrice }) => itemPrice.dynamicPriceMax)
  const price = useCheckout(({ cart }) => cart.userSelectedDynamicPrice)
  const setPrice = useCheckout(checkout => checkout.setUserSelectedDynamicPrice)
  return { price, setPrice, minValue, maxValue }
}
