import { type NavigationProp, StackActions, useNavigation } from '@react-navigation/native'

import type { RootParamList } from '@/navigation/params'
import { Screens } from '@/navigation/screens'

/** Leaves the checkout for the host's page: the one beneath, or else one in the checkout's place. */
export const useOpenHostRoot = () => {
  const navigation = useNavigation()

  return () => {
    // The checkout is one screen among the host's.
    const hostNavigation = navigation.getParent<NavigationProp<RootParamList>>()
    const isBeneath = hostNavigation?.getState().routes.some(({ name }) => name === Screens.HOST_ROOT)
    hostNavigation?.dispatch(
      isBeneath ? StackActions.popTo(Screens.HOST_ROOT) : StackActions.replace(Screens.HOST_ROOT),
    )
  }
}
