import { lazyScreens } from '@/components/screens/lazyScreens'
import type { HostScreen, RootScreen } from '@/navigation/routes'
import { Screens } from '@/navigation/screens'

declare module '@/navigation/params' {
  interface RouteParams {
    /** Hosts that need the card although the app may not offer them now, as in another region. */
    [Screens.UPDATE_MEMBER_CARDS]: { hostIds: number[] } | undefined
  }
}

const UpdateMemberCards = lazyScreens(() => import('./paymentMethods/UpdateMemberCards')).pick(
  'UpdateMemberCards',
)
const ChildAccountNavigator = lazyScreens(() => import('./ChildAccountNavigator')).pick(
  'ChildAccountNavigator',
)

export const accountRootScreens: RootScreen[] = [
  { name: Screens.UPDATE_MEMBER_CARDS, look: 'modal', component: UpdateMemberCards },
]

export const accountHostScreens: HostScreen[] = [
  { name: Screens.HOST_CHILD_SELECT, look: 'modal', component: ChildAccountNavigator },
]
