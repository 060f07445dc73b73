import { createNativeStackNavigator } from '@react-navigation/native-stack'

import { lazyScreens } from '@/components/screens/lazyScreens'
import type { RootParamList } from '@/navigation/params'
import { NO_HEADER_OPTIONS } from '@/navigation/screenOptions'
import { Screens } from '@/navigation/screens'
import { StatusBar } from '@ui/layout/StatusBar'

import { BottomTabNavigator } from './BottomTabNavigator'
import { useAssignMemberToHosts } from './steps/useAssignMemberToHosts'
import { useIdentifyUser } from './steps/useIdentifyUser'
import { useReactQueryFocusState } from './steps/useReactQueryFocusState'

const Stack = createNativeStackNavigator<RootParamList>()

const HostDiscoveryModalNavigator = lazyScreens(
  () => import('@/auth/hostDiscovery/modal/HostDiscoveryModalNavigator'),
).pick('HostDiscoveryModalNavigator')

/** The root stack of the signed-in app, and the steps that run for as long as a member is signed in. */
export function AuthenticatedNavigator() {
  useAssignMemberToHosts()
  useIdentifyUser()
  useReactQueryFocusState()

  return (
    <>
      <StatusBar style="dark" />
      <Stack.Navigator initialRouteName={Screens.HOME_ROOT} screenOptions={NO_HEADER_OPTIONS}>
        <Stack.Screen name={Screens.HOME_ROOT} component={BottomTabNavigator} />
        <Stack.Screen
          name={Screens.HOST_DISCOVERY}
          component={HostDiscoveryModalNavigator}
          options={{ presentation: 'modal' }}
        />
      </Stack.Navigator>
    </>
  )
}
