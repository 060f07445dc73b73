import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native'
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
  type NativeStackNavigationProp,
} from '@react-navigation/native-stack'
import { useLayoutEffect } from 'react'

import { AppointmentWizardProvider } from '@/appointments/wizard/state/AppointmentWizardProvider'
import { AfterFrame } from '@/components/screens/AfterFrame'
import { preloadScreens } from '@/components/screens/preloadScreens'
import { screenLayout } from '@/components/screens/screenLayout'
import { usePreloadWhenIdle } from '@/components/screens/usePreloadWhenIdle'
import { SheetHost } from '@/components/sheets/SheetHost'
import { HostContextProvider } from '@/host/context/HostContextProvider'
import { HostTabNavigatorContextProvider } from '@/host/tabs/HostTabNavigatorContextProvider'
import type { RootParamList, RouteParams } from '@/navigation/params'
import type { HostScreen } from '@/navigation/routes'
import { OWN_ARROW, useDefaultNavigatorScreenOptions } from '@/navigation/screenOptions'
import { Screens } from '@/navigation/screens'
import { SheetProviderContexts } from '@/navigation/sheets'
import { phoneSystem } from '@/platform/device/device'
import { SessionFilterContextProvider } from '@/sessions/filter/SessionFilterContextProvider'
import { sessionHostScreens } from '@/sessions/sessionScreens'

import { hostScreens } from './hostScreens'

/**
 * iOS shows no back button on the first screen of a stack within a stack: this one leaves the inner stack.
 * Android shows its own there.
 */
const backButtonOptions = phoneSystem === 'android' ? undefined : OWN_ARROW

const detailScreens: readonly Screens[] = [
  Screens.SESSION_DETAIL,
  Screens.APPOINTMENT_DETAIL,
  Screens.MEMBERSHIP_DETAIL,
  Screens.BOUGHT_MEMBERSHIP_DETAIL,
  Screens.COLLECTION_VIDEO_DETAIL,
]

type HostRoute = { params: RouteParams[typeof Screens.HOST] }

/** Whether the host was opened straight on one of its details. */
const parseSkeletonInfoFromHostRoute = ({ params: { screen } }: HostRoute) => ({
  showDetail: screen !== undefined && detailScreens.includes(screen),
})

const Stack = createNativeStackNavigator<RootParamList>()

const looks: Record<HostScreen['look'], NativeStackNavigationOptions> = {
  page: {},
  detail: { headerTransparent: true },
  modal: { headerShown: false, presentation: 'modal' },
}

// Most members go on to a class.
const preloadHostScreens = () => preloadScreens([...sessionHostScreens, ...hostScreens])

/** One host's screens, and what they share for as long as the member is there. */
export function HostNavigator() {
  const navigation = useNavigation<NativeStackNavigationProp<RootParamList>>()
  const route = useRoute<RouteProp<RootParamList, typeof Screens.HOST>>()
  const { hostId, hostName, profileImage, initialTab } = route.params
  const { showDetail } = parseSkeletonInfoFromHostRoute(route)
  const defaultOptions = useDefaultNavigatorScreenOptions()

  usePreloadWhenIdle(preloadHostScreens)

  useLayoutEffect(() => {
    // A swipe leaves a detail for the screen that opened it, though a host lies between.
    if (showDetail) navigation.setOptions({ gestureEnabled: true })
  }, [showDetail, navigation])

  return (
    // Whatever belongs to one host must not be handed to another.
    <HostContextProvider
      key={hostId}
      hostId={hostId}
      hostNameOverride={hostName}
      hostProfilePictureOverride={profileImage}
    >
      <HostTabNavigatorContextProvider initialTab={initialTab}>
        <AppointmentWizardProvider>
          <SessionFilterContextProvider>
            <SheetHost context={SheetProviderContexts.HOST}>
              <AfterFrame>
                <Stack.Navigator
                  screenLayout={screenLayout}
                  initialRouteName={Screens.HOST_ROOT}
                  screenOptions={defaultOptions}
                >
                  {hostScreens.map(({ name, component, look, options }) => (
                    <Stack.Screen
                      key={name}
                      name={name}
                      component={component}
                      options={{ ...backButtonOptions, ...looks[look], ...options }}
                    />
                  ))}
                </Stack.Navigator>
              </AfterFrame>
            </SheetHost>
          </SessionFilterContextProvider>
        </AppointmentWizardProvider>
      </HostTabNavigatorContextProvider>
    </HostContextProvider>
  )
}
