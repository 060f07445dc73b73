import { StackActions, useNavigation } from '@react-navigation/native'

import { Screens } from '@/navigation/screens'

/** Leaves the checkout for the host's page: the one beneath, or else one in the checkout's place. */
export const useOpenHostRoot = () => {
  const navigation = useNavigation()
  // The checkout is one screen among the host's.
  return () => navigation.getParent()?.dispatch(StackActions.popTo(Screens.HOST_ROOT))
}
