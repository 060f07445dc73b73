/*
 * Connects the form for a new card to the running checkout.
 */
import { useNavigation } from '@react-navigation/native'

import { useCheckout } from '@/checkout/core/useCheckout'

import { NewCardForm } from './NewCardForm'

/** Pays this checkout by a new card. */
export function NewCardCreation() {
  const navigation = useNavigation()
  // True only when the checkout asks for a home location and the cart has none.
  const isHomeLocationMissing = useCheckout(
    ({ cart, derivedData }) => derivedData.showHomeLocation && !cart.homeLocation,
  )
  const selectPaymentMethod = useCheckout(checkout => checkout.selectPaymentMethod)

  return (
    <NewCardForm
      isHomeLocationMissing={isHomeLocationMissing}
      onCreated={card => {
        // The checkout gets the card before this screen goes away.
        selectPaymentMethod(card)
        navigation.goBack()
      }}
    />
  )
}
