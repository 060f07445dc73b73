import type { HostScreen } from '@/navigation/routes'
import { Screens } from '@/navigation/screens'
import { StandInScreen } from '@/components/standIn/StandInScreen'

declare module '@/navigation/params' {
  interface RouteParams {
    [Screens.WORKOUT_DETAIL]: { workoutId: number }
  }
}

export const workoutHostScreens: HostScreen[] = [
  { name: Screens.WORKOUT_DETAIL, look: 'modal', component: StandInScreen },
]
