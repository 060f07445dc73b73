/*
 * Wraps the child chooser and the two screens for adding a child in a stack of their own, inside a
 * sheet host. The chooser is listed first and no initial route is named, so the flow starts there.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack'

import { NewChildAssociation } from '@/bookings/childAccounts/NewChildAssociation'
import { NewChildCreation } from '@/bookings/childAccounts/NewChildCreation'
import { screenLayout } from '@/components/screens/screenLayout'
import { SheetHost } from '@/components/sheets/SheetHost'
import type { RootParamList } from '@/navigation/params'
import { useDefaultNavigatorScreenOptions } from '@/navigation/screenOptions'
import { Screens } from '@/navigation/screens'
import { SheetProviderContexts } from '@/navigation/sheets'

import { HostChildSelect } from './HostChildSelect'

/**
 * Made once per module; making it during render would reset the stack each time.
 */
const Stack = createNativeStackNavigator<RootParamList>()

/** For which children a host is shown, and how to add one. */
export function ChildAccountNavigator() {
  // Spread before the overrides below, so this stack's hidden header and card presentation take
  // precedence over the app's defaults.
  const defaultOptions = useDefaultNavigatorScreenOptions()

  return (
    // Sheets must open above the chooser, which is a modal screen itself.
    <SheetHost context={SheetProviderContexts.GLOBAL}>
      <Stack.Navigator
        screenLayout={screenLayout}
        screenOptions={{ ...defaultOptions, headerShown: false, presentation: 'card' }}
      >
        <Stack.Screen name={Screens.HOST_CHILD_SELECT_ROOT} component={HostChildSelect} />
        <Stack.Screen name={Screens.HOST_NEW_CHILD_CREATION} component={NewChildCreation} />
        <Stack.Screen name={Screens.HOST_NEW_CHILD_ASSOCIATION} component={NewChildAssociation} />
      </Stack.Navigator>
    </SheetHost>
  )
}
