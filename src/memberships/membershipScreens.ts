import type { HostScreen } from '@/navigation/routes'
import { Screens } from '@/navigation/screens'
import { StandInScreen } from '@/components/standIn/StandInScreen'

declare module '@/navigation/params' {
  interface RouteParams {
    [Screens.MEMBERSHIP_DETAIL]: { membershipId: number }
  }
}

export const membershipHostScreens: HostScreen[] = [
  { name: Screens.MEMBERSHIP_DETAIL, look: 'modal', component: StandInScreen },
  { name: Screens.BOUGHT_MEMBERSHIP_DETAIL, look: 'modal', component: StandInScreen },
  { name: Screens.ACTIVE_MEMBERSHIPS, look: 'modal', component: StandInScreen },
]
