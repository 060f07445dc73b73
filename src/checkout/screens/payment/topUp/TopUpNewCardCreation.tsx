import { type NavigationProp, StackActions, useNavigation } from '@react-navigation/native'

import type { RootParamList } from '@/navigation/params'
import { Screens } from '@/navigation/screens'

import { NewCardForm } from '../newCard/NewCardForm'

/** Brings a new card back to the top-up, where the amount has waited. */
export function TopUpNewCardCreation() {
  const navigation = useNavigation<NavigationProp<RootParamList>>()
  return (
    <NewCardForm
      onCreated={paymentMethod =>
        navigation.dispatch(
          StackActions.popTo(Screens.HOST_CHECKOUT_TOP_UP_CREDITS, { paymentMethod }, { merge: true }),
        )
      }
    />
  )
}
