/*
 * Supplies the four callbacks of a session card, ready to be spread into it: booking opens the
 * checkout, a press opens the detail screen, and cancelling and prefetching go to their own hooks.
 * The return type is picked from the card's props, so the two can't drift apart.
 */
import { useNavigation } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'

import { EntityType } from '@/api/enumerations/entities'
import { useEventCardCancelPressHandler } from '@/bookings/memberEvents/useEventCardCancelPressHandler'
import type { RootParamList } from '@/navigation/params'
import { Screens } from '@/navigation/screens'
import { usePrefetchSession } from '@/sessions/detail/useBasicSession'

import type { ListSessionCardProps } from './ListSessionCard'

/** Where the cards of a host's sessions lead. */
export const useSessionCardActions = (): Pick<
  ListSessionCardProps,
  'onBook' | 'onCancel' | 'onCardPress' | 'onCardPressIn'
> => {
  const navigation = useNavigation<NativeStackNavigationProp<RootParamList>>()
  const onCancel = useEventCardCancelPressHandler()
  const onCardPressIn = usePrefetchSession()

  return {
    // For a class that isn't hybrid the online id is simply undefined.
    onBook: ({ sessionId, hybridOnlineSessionId }) =>
      navigation.navigate(Screens.HOST_CHECKOUT, {
        entityType: EntityType.SESSION,
        id: sessionId,
        hybridOnlineSessionId,
      }),
    onCancel,
    onCardPressIn,
    // The ids pass through unchanged; hasImage only decides whether the detail screen reserves
    // room for a picture.
    onCardPress: ({ hasImage, ...ids }) =>
      navigation.navigate(Screens.SESSION_DETAIL, { ...ids, showHeroImageSkeleton: hasImage }),
  }
}
