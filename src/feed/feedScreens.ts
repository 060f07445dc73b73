import type { RootScreen } from '@/navigation/routes'
import { Screens } from '@/navigation/screens'
import { StandInScreen } from '@/components/standIn/StandInScreen'

export const feedRootScreens: RootScreen[] = [
  { name: Screens.POST_DETAIL, look: 'page', component: StandInScreen },
  { name: Screens.POST_COMMENTS, look: 'page', component: StandInScreen },
]
