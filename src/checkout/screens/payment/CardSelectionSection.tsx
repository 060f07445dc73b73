import { useNavigation } from '@react-navigation/native'

import { isFreeAppointmentWithRequiredCard } from '@/checkout/core/kinds/entityPayment'
import { useCheckout } from '@/checkout/core/useCheckout'
import { Screens } from '@/navigation/screens'

import { CardSelector } from './CardSelector'

export function CardSelectionSection() {
  const navigation = useNavigation()
  const paymentMethod = useCheckout(({ cart }) => cart.paymentMethod)
  const cardOnFile = useCheckout(checkout => checkout.cardOnFile)
  const isAccountFetching = useCheckout(checkout => checkout.isStripeAccountFetching)
  const isCardKept = useCheckout(({ cart }) => isFreeAppointmentWithRequiredCard(cart.entity))

  return (
    <CardSelector
      paymentMethod={paymentMethod}
      isLoading={isAccountFetching || cardOnFile === undefined}
      isKeptForLater={isCardKept && !cardOnFile}
      onAddNewCard={() => navigation.navigate(Screens.HOST_CHECKOUT_NEW_CARD_CREATION)}
    />
  )
}
