import { StackActions, useNavigation } from '@react-navigation/native'

import { EntityType } from '@/api/enumerations/entities'
import {
  mapAppointmentToAutoBookEntity,
  mapSessionToAutoBookEntity,
} from '@/checkout/core/kinds/autoBookEntity'
import { useCheckout } from '@/checkout/core/useCheckout'
import { Screens } from '@/navigation/screens'

/** Leaves this checkout for one of a membership, which then books what is being bought here. */
export const useBuyMembershipInstead = () => {
  const navigation = useNavigation()
  const { cart, priceInfo: shownPrice, derivedData } = useCheckout()
  const { entity, memberAccount, appointmentServiceAddons, userSelectedDynamicPrice: named } = cart
  // What was named a moment ago counts at once.
  const priceInfo =
    named === undefined
      ? shownPrice
      : { ...shownPrice, priceBase: named, userSelectedDynamicPriceFinal: named }

  const getAutoBookEntity = () => {
    if (entity?.type === EntityType.SESSION) {
      return mapSessionToAutoBookEntity({
        priceInfo,
        session: entity.data,
        isWaitlistJoin: derivedData.isWaitlistJoin,
      })
    }
    if (entity?.type === EntityType.APPOINTMENT) {
      return mapAppointmentToAutoBookEntity({
        priceInfo,
        appointment: entity.data,
        selectedAddons: appointmentServiceAddons,
      })
    }
    return undefined
  }

  const buyMembership = (membershipId: number) =>
    // The checkout's stack lies within the host's: there the one checkout takes the other's place.
    navigation.getParent()?.dispatch(
      StackActions.replace(Screens.HOST_CHECKOUT, {
        entityType: EntityType.MEMBERSHIP,
        id: membershipId,
        defaultMemberId: memberAccount?.id,
        autoBookEntity: getAutoBookEntity(),
      }),
    )

  return {
    buyMembership,
    /** Before, nothing could be booked with the membership. */
    isPriceKnown: named !== undefined || shownPrice.isPriceKnown,
  }
}
