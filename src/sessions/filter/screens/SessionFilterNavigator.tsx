/*
 * Stacks the filter's main screen and the three screens for choosing locations, tags and staff.
 * The screens pass each other no chosen items: they share them through the filter selection
 * context, so this navigator has to be rendered inside its provider. They close the filter as a
 * whole by going back on this navigator's parent.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack'

import { screenLayout } from '@/components/screens/screenLayout'
import type { RootParamList } from '@/navigation/params'
import { useDefaultNavigatorScreenOptions } from '@/navigation/screenOptions'
import { Screens } from '@/navigation/screens'

import { SessionFilterLocationSelect } from './SessionFilterLocationSelect'
import { SessionFilterRoot } from './SessionFilterRoot'
import { SessionFilterStaffSelect } from './SessionFilterStaffSelect'
import { SessionFilterTagSelect } from './SessionFilterTagSelect'

const Stack = createNativeStackNavigator<RootParamList>()

export function SessionFilterNavigator() {
  const defaultOptions = useDefaultNavigatorScreenOptions()

  // The two options after the spread win over the defaults. The root is listed first, which makes
  // it the screen that the stack opens with.
  return (
    <Stack.Navigator
      screenLayout={screenLayout}
      screenOptions={{ ...defaultOptions, headerShown: false, presentation: 'card' }}
    >
      <Stack.Screen name={Screens.SESSION_FILTER_ROOT} component={SessionFilterRoot} />
      <Stack.Screen name={Screens.SESSION_FILTER_LOCATION_SELECT} component={SessionFilterLocationSelect} />
      <Stack.Screen name={Screens.SESSION_FILTER_TAGS_SELECT} component={SessionFilterTagSelect} />
      <Stack.Screen name={Screens.SESSION_FILTER_TEACHERS_SELECT} component={SessionFilterStaffSelect} />
    </Stack.Navigator>
  )
}
