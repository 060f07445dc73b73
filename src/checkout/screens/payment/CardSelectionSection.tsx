/*
 * Connects the card selector to the checkout: it passes on the cart's payment method and whether
 * the entity only takes a card without charging it, and opens the new card screen on request.
 */
import { useNavigation } from '@react-navigation/native'

import { describeEntity } from '@/checkout/core/kinds/kinds'
import { useCheckout } from '@/checkout/core/useCheckout'
import { Screens } from '@/navigation/screens'

import { CardSelector } from './CardSelector'

export function CardSelectionSection() {
  const navigation = useNavigation()
  const paymentMethod = useCheckout(({ cart }) => cart.paymentMethod)
  const isNoCharge = useCheckout(({ cart }) => describeEntity(cart.entity)?.isOnlyCardTaken)

  return (
    <CardSelector
      paymentMethod={paymentMethod}
      isNoCharge={isNoCharge}
      onAddNewCard={() => navigation.navigate(Screens.HOST_CHECKOUT_NEW_CARD_CREATION)}
    />
  )
}
