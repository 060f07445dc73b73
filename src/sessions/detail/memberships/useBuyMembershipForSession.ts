import { useNavigation } from '@react-navigation/native'

import { EntityType } from '@/api/enumerations/entities'
import { Screens } from '@/navigation/screens'

/** Opens the checkout of a membership that then books the session. */
export const useBuyMembershipForSession = (sessionId: number) => {
  const navigation = useNavigation()

  return (membershipId: number) =>
    navigation.navigate(Screens.HOST_CHECKOUT, {
      entityType: EntityType.MEMBERSHIP,
      id: membershipId,
      autoBookSessionId: sessionId,
    })
}
