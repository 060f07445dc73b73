import { getHostRouteId, type RootScreen } from '@/navigation/routes'
import { Screens } from '@/navigation/screens'
import { StandInScreen } from '@/components/standIn/StandInScreen'

declare module '@/navigation/params' {
  interface RouteParams {
    [Screens.INBOX_CHAT]: { hostId: number }
  }
}

export const inboxRootScreens: RootScreen[] = [
  { name: Screens.INBOX_CHAT, look: 'page', component: StandInScreen, getId: getHostRouteId },
]
