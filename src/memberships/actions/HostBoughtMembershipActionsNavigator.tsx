/*
 * Nested native stack for changing or cancelling a bought membership. The table of names and
 * components is turned into stack screens, all with the same layout and options. The stack is
 * entered through the BOUGHT_MEMBERSHIP_ACTIONS route, whose params name the screen to open on and
 * carry the ids it needs.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack'

import { screenLayout } from '@/components/screens/screenLayout'
import type { RootParamList } from '@/navigation/params'
import { useDefaultNavigatorScreenOptions } from '@/navigation/screenOptions'
import { Screens } from '@/navigation/screens'

import { MembershipCancelConfirmation } from './cancellation/MembershipCancelConfirmation'
import { MembershipCancelOtherReason } from './cancellation/MembershipCancelOtherReason'
import { MembershipCancelReason } from './cancellation/MembershipCancelReason'
import { MembershipCancelReasonCategory } from './cancellation/MembershipCancelReasonCategory'
import { MembershipCancelTransferOffer } from './cancellation/MembershipCancelTransferOffer'
import { MembershipTransferConfirmation } from './transfer/MembershipTransferConfirmation'
import { MembershipTransferSelection } from './transfer/MembershipTransferSelection'

/**
 * Created once at module level: a navigator made during render would be a new component type each
 * time and would lose its navigation state.
 */
const Stack = createNativeStackNavigator<RootParamList>()

/**
 * The order is not the order of the steps; each screen navigates on by name. It matters only when
 * no screen is named on entry, as the first one is then the initial route. Names double as React
 * keys and must be unique.
 */
const screens = [
  { name: Screens.BOUGHT_MEMBERSHIP_TRANSFER_SELECTION, component: MembershipTransferSelection },
  { name: Screens.BOUGHT_MEMBERSHIP_TRANSFER_CONFIRMATION, component: MembershipTransferConfirmation },
  { name: Screens.BOUGHT_MEMBERSHIP_CANCEL_REASON_OTHER, component: MembershipCancelOtherReason },
  { name: Screens.BOUGHT_MEMBERSHIP_CANCEL_REASON_CATEGORY, component: MembershipCancelReasonCategory },
  { name: Screens.BOUGHT_MEMBERSHIP_CANCEL_REASON, component: MembershipCancelReason },
  { name: Screens.BOUGHT_MEMBERSHIP_CANCEL_TRANSFER_OFFER, component: MembershipCancelTransferOffer },
  { name: Screens.BOUGHT_MEMBERSHIP_CANCEL_CONFIRMATION, component: MembershipCancelConfirmation },
]

/** The ways out of a running subscription: to another plan, or to its end. */
export function HostBoughtMembershipActionsNavigator() {
  const defaultOptions = useDefaultNavigatorScreenOptions()

  // headerShown comes after the spread so that it overrides whatever the defaults say.
  return (
    <Stack.Navigator screenLayout={screenLayout} screenOptions={{ ...defaultOptions, headerShown: false }}>
      {screens.map(screen => (
        <Stack.Screen key={screen.name} {...screen} />
      ))}
    </Stack.Navigator>
  )
}
