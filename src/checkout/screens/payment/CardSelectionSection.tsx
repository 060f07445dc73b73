import { useNavigation } from '@react-navigation/native'

import { isFreeAppointmentWithRequiredCard } from '@/checkout/core/kinds/entityPayment'
import { useCheckout } from '@/checkout/core/useCheckout'
import { Screens } from '@/navigation/screens'

import { CardSelector } from './CardSelector'

export function CardSelectionSection() {
  const navigation = useNavigation()
  const paymentMethod = useCheckout(({ cart }) => cart.paymentMethod)
  const isNoCharge = useCheckout(({ cart }) => isFreeAppointmentWithRequiredCard(cart.entity))

  return (
    <CardSelector
      paymentMethod={paymentMethod}
      isNoCharge={isNoCharge}
      onAddNewCard={() => navigation.navigate(Screens.HOST_CHECKOUT_NEW_CARD_CREATION)}
    />
  )
}
