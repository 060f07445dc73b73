/*
 * Sets up the native stack for the modal host discovery, going from permissions to search to
 * success. The screens call navigate themselves to move on, and success takes its hostIds as a
 * route parameter from search. SheetHost wraps the whole navigator under the same sheet context
 * that the search screen hands to its footer.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack'

import { screenLayout } from '@/components/screens/screenLayout'
import { SheetHost } from '@/components/sheets/SheetHost'
import type { RootParamList } from '@/navigation/params'
import { useDefaultNavigatorScreenOptions } from '@/navigation/screenOptions'
import { Screens } from '@/navigation/screens'
import { SheetProviderContexts } from '@/navigation/sheets'

import { HostDiscoveryPermissions } from './HostDiscoveryPermissions'
import { HostDiscoverySearch } from './HostDiscoverySearch'
import { HostDiscoverySuccess } from './HostDiscoverySuccess'

/**
 * Created once at module level, since a new stack on each render would be a new component type and
 * remount its screens.
 */
const Stack = createNativeStackNavigator<RootParamList>()

/** Finds further hosts for a signed-in member. The caller names the first screen. */
export function HostDiscoveryModalNavigator() {
  // Spread before headerShown and presentation below, so that these two win over the defaults.
  const defaultOptions = useDefaultNavigatorScreenOptions()

  return (
    <SheetHost context={SheetProviderContexts.HOST_DISCOVERY_MODAL}>
      <Stack.Navigator
        screenLayout={screenLayout}
        screenOptions={{ ...defaultOptions, headerShown: false, presentation: 'card' }}
      >
        <Stack.Screen name={Screens.HOST_DISCOVERY_PERMISSIONS} component={HostDiscoveryPermissions} />
        <Stack.Screen name={Screens.HOST_DISCOVERY_SEARCH} component={HostDiscoverySearch} />
        <Stack.Screen name={Screens.HOST_DISCOVERY_SUCCESS} component={HostDiscoverySuccess} />
      </Stack.Navigator>
    </SheetHost>
  )
}
