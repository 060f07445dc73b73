import type { HostScreen, RootScreen } from '@/navigation/routes'
import { Screens } from '@/navigation/screens'
import { StandInScreen } from '@/components/standIn/StandInScreen'

export const ondemandRootScreens: RootScreen[] = [
  {
    name: Screens.VIDEO_PLAYER,
    look: 'overlay',
    component: StandInScreen,
    options: { animation: 'none', autoHideHomeIndicator: true },
  },
  { name: Screens.PDF_VIEWER, look: 'page', component: StandInScreen },
  { name: Screens.IMAGE_VIEWER, look: 'overlay', component: StandInScreen },
]

export const ondemandHostScreens: HostScreen[] = [
  { name: Screens.VIDEO_LIST, look: 'modal', component: StandInScreen },
  { name: Screens.COLLECTION_VIDEO_DETAIL, look: 'modal', component: StandInScreen },
  { name: Screens.COURSE_DETAIL, look: 'modal', component: StandInScreen },
]
