import { useNavigation } from '@react-navigation/native'

import { Screens } from '@/navigation/screens'

/** Leads to the form that sends a reset link, with the way back to the login below it. */
export const useAskForNewLink = () => {
  const navigation = useNavigation()

  return () =>
    navigation.reset({
      index: 2,
      routes: [{ name: Screens.WELCOME }, { name: Screens.LOGIN }, { name: Screens.FORGOTTEN_PASSWORD }],
    })
}
