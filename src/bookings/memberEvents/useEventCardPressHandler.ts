/*
 * Returns a handler that takes the parameters of a pressed card and navigates to the session or
 * the appointment inside the host's screens.
 */
import { useNavigation } from '@react-navigation/native'

import { Screens } from '@/navigation/screens'
import type { EventCardPressParams } from './getEventCardPressParams'

/** Opens the detail of a pressed booking. A list that is a modal screen closes first. */
export const useEventCardPressHandler = (shouldGoBackFirst = false) => {
  const navigation = useNavigation()

  return ({
    hostId,
    sessionId,
    appointmentReservationId,
    hasImage,
    bookedForMember,
  }: EventCardPressParams) => {
    // Must come before navigate: afterwards it would act on the detail just opened.
    if (shouldGoBackFirst) navigation.goBack()

    // An entry with neither id, such as an appointment request, opens no detail.
    if (sessionId) {
      navigation.navigate(Screens.HOST, {
        hostId,
        screen: Screens.SESSION_DETAIL,
        params: { sessionId, showHeroImageSkeleton: hasImage, bookedForMember },
      })
    } else if (appointmentReservationId) {
      navigation.navigate(Screens.HOST, {
        hostId,
        screen: Screens.APPOINTMENT_DETAIL,
        params: { appointmentReservationId },
      })
    }
  }
}
