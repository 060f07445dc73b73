import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import type { ComponentType } from 'react'

import { lazyScreens } from '@/components/screens/lazyScreens'
import { StandInScreen } from '@/components/standIn/StandInScreen'
import { Screens } from '@/navigation/screens'

import { BottomTabNavigator } from './BottomTabNavigator'
import { CheckoutRedirect } from './links/CheckoutRedirect'

const host = lazyScreens(() => import('@/host/page/HostNavigator'))
const AllMemberEventsList = lazyScreens(() => import('@/home/events/AllMemberEventsList')).pick(
  'AllMemberEventsList',
)
const HostDiscoveryModalNavigator = lazyScreens(
  () => import('@/auth/hostDiscovery/modal/HostDiscoveryModalNavigator'),
).pick('HostDiscoveryModalNavigator')
const UpdateMemberCards = lazyScreens(() => import('@/account/cardSetup/UpdateMemberCards')).pick(
  'UpdateMemberCards',
)

export type RootScreen = {
  name: Screens
  component: ComponentType
  /** `page` has the stack's header; `modal` and `plain` draw their own; `overlay` lets what is below shine through. */
  look: 'page' | 'modal' | 'plain' | 'overlay'
  options?: NativeStackNavigationOptions
  /** Two visits with different answers are two places; without it a name is one place. */
  getId?: (route: { params?: object }) => string | undefined
}

const getHostId: RootScreen['getId'] = ({ params }) =>
  params && 'hostId' in params ? String(params.hostId) : undefined

/** Most members go on to a host. */
export const preloadHost = host.preload

/** The tabs, and the screens that open above them. */
export const rootScreens: RootScreen[] = [
  { name: Screens.HOME_ROOT, look: 'plain', component: BottomTabNavigator },
  { name: Screens.ALL_MEMBER_EVENTS_LIST, look: 'modal', component: AllMemberEventsList },
  { name: Screens.ALL_MEMBER_FAVORITE_VIDEOS_LIST, look: 'modal', component: StandInScreen },
  { name: Screens.UPDATE_MEMBER_CARDS, look: 'modal', component: UpdateMemberCards },
  { name: Screens.HOST_DISCOVERY, look: 'modal', component: HostDiscoveryModalNavigator },
  { name: Screens.HOST, look: 'plain', component: host.pick('HostNavigator'), getId: getHostId },
  {
    name: Screens.VIDEO_PLAYER,
    look: 'overlay',
    component: StandInScreen,
    options: { animation: 'none', autoHideHomeIndicator: true },
  },
  { name: Screens.PDF_VIEWER, look: 'page', component: StandInScreen },
  { name: Screens.IMAGE_VIEWER, look: 'overlay', component: StandInScreen },
  { name: Screens.INBOX_CHAT, look: 'page', component: StandInScreen, getId: getHostId },
  { name: Screens.POST_DETAIL, look: 'page', component: StandInScreen },
  { name: Screens.POST_COMMENTS, look: 'page', component: StandInScreen },
  { name: Screens.CHECKOUT_REDIRECT, look: 'plain', component: CheckoutRedirect },
]
