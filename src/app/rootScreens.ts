import dayjs from 'dayjs'

import { accountRootScreens } from '@/account/accountScreens'
import { authRootScreens } from '@/auth/authScreens'
import { lazyScreens } from '@/components/screens/lazyScreens'
import { preloadScreens } from '@/components/screens/preloadScreens'
import { feedRootScreens } from '@/feed/feedScreens'
import { homeRootScreens } from '@/home/homeScreens'
import { inboxRootScreens } from '@/inbox/inboxScreens'
import { getHostRouteId, type RootScreen } from '@/navigation/routes'
import { Screens } from '@/navigation/screens'
import { ondemandRootScreens } from '@/ondemand/ondemandScreens'

import { BottomTabNavigator } from './BottomTabNavigator'
import { CheckoutRedirect } from './links/CheckoutRedirect'

declare module '@/navigation/params' {
  interface RouteParams {
    /** As written in the link. */
    [Screens.CHECKOUT_REDIRECT]: { entityType: string; id: string }
  }
}

const host = lazyScreens(() => import('@/hostPage/HostNavigator'))

/** The tabs, and the screens that open above them. */
export const rootScreens: RootScreen[] = [
  { name: Screens.HOME_ROOT, look: 'plain', component: BottomTabNavigator },
  { name: Screens.HOST, look: 'plain', component: host.pick('HostNavigator'), getId: getHostRouteId },
  { name: Screens.CHECKOUT_REDIRECT, look: 'plain', component: CheckoutRedirect },
  ...homeRootScreens,
  ...authRootScreens,
  ...feedRootScreens,
  ...inboxRootScreens,
  ...accountRootScreens,
  ...ondemandRootScreens,
]

/** Most members go on to a host. */
export const preloadRootScreens = async () => {
  await host.preload()
  // A host's page begins with it, and the first call takes long: it sets up the engine's time zones.
  dayjs.tz.guess()
  await preloadScreens(rootScreens)
}
