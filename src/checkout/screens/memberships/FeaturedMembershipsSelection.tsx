/*
 * Lists the memberships that fit what is in the checkout, with actions to buy one or to open its
 * page. The checkout's ids decide between a session and an appointment, and each has a component
 * of its own because each needs a different query hook.
 */
import { useNavigation } from '@react-navigation/native'

import { useCheckout } from '@/checkout/core/useCheckout'
import { FeaturedMembershipsScreen } from '@/host/memberships/featured/FeaturedMembershipsScreen'
import {
  useMembershipsForAppointment,
  useMembershipsForSession,
} from '@/host/memberships/featured/useFeaturedMemberships'
import { Screens } from '@/navigation/screens'

import { useBuyMembershipInstead } from './useBuyMembershipInstead'

/** All memberships that could pay for this session or appointment. */
export function FeaturedMembershipsSelection() {
  const { sessionId, appointmentServiceId } = useCheckout(checkout => checkout.entityIdVariable)

  // Compared with undefined and not by truthiness, so an id of 0 would still count. A session goes
  // first, and with neither id nothing is rendered.
  if (sessionId !== undefined) return <ForSession sessionId={sessionId} />
  return appointmentServiceId === undefined ? null : <ForAppointment serviceId={appointmentServiceId} />
}

const useActions = () => {
  const navigation = useNavigation()
  const { buyMembership: onBuy } = useBuyMembershipInstead()
  const onOpen = (membershipId: number) => {
    // The membership's page belongs to the host: the checkout makes way.
    const hostStack = navigation.getParent()
    // The order matters: the checkout is closed first and the membership opened after it. The
    // other way round, going back would close the page that was just opened.
    hostStack?.goBack()
    hostStack?.navigate(Screens.MEMBERSHIP_DETAIL, { membershipId })
  }
  return { onBuy, onOpen }
}

function ForSession({ sessionId }: { sessionId: number }) {
  return <FeaturedMembershipsScreen query={useMembershipsForSession(sessionId)} {...useActions()} />
}

function ForAppointment({ serviceId }: { serviceId: number }) {
  return <FeaturedMembershipsScreen query={useMembershipsForAppointment(serviceId)} {...useActions()} />
}
