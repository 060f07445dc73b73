/*
 * Declares the params of the sign-in and host discovery screens and lists the discovery modal as a
 * root screen, with its code imported lazily.
 */
import { Screens } from '@/navigation/screens'
import { lazyScreens } from '@/components/screens/lazyScreens'
import type { RootScreen } from '@/navigation/routes'

declare module '@/navigation/params' {
  // Merges into the app's shared interface. Where undefined is allowed, a screen can be opened
  // without params and has to read them with that in mind, as Login does.
  interface RouteParams {
    [Screens.LOGIN]: { email?: string } | undefined
    [Screens.FORGOTTEN_PASSWORD]: { email: string } | undefined
    [Screens.FORGOTTEN_PASSWORD_EMAIL_SENT]: { email: string }
    [Screens.FORGOTTEN_PASSWORD_CREATE_PASSWORD]:
      { email?: string; code?: string; isSignUp?: boolean } | undefined
    [Screens.AFTER_SIGN_UP_HOST_DISCOVERY_SUCCESS]: { hostIds: number[] }
    [Screens.HOST_DISCOVERY]: {
      screen: typeof Screens.HOST_DISCOVERY_PERMISSIONS | typeof Screens.HOST_DISCOVERY_SEARCH
    }
    [Screens.HOST_DISCOVERY_SUCCESS]: { hostIds: number[] }
  }
}

const HostDiscoveryModalNavigator = lazyScreens(
  () => import('./hostDiscovery/modal/HostDiscoveryModalNavigator'),
).pick('HostDiscoveryModalNavigator')

export const authRootScreens: RootScreen[] = [
  { name: Screens.HOST_DISCOVERY, look: 'modal', component: HostDiscoveryModalNavigator },
]
