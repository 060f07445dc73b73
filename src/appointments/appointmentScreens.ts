import type { HostScreen } from '@/navigation/routes'
import { Screens } from '@/navigation/screens'
import { StandInScreen } from '@/components/standIn/StandInScreen'

declare module '@/navigation/params' {
  interface RouteParams {
    [Screens.APPOINTMENT_DETAIL]: { appointmentReservationId: number; showHeroImageSkeleton?: boolean }
  }
}

export const appointmentHostScreens: HostScreen[] = [
  { name: Screens.HOST_APPOINTMENT_WIZZARD, look: 'modal', component: StandInScreen },
  { name: Screens.APPOINTMENT_DETAIL, look: 'modal', component: StandInScreen },
]
