import { createNativeStackNavigator } from '@react-navigation/native-stack'

import type { RootParamList } from '@/navigation/params'
import { useDefaultNavigatorScreenOptions } from '@/navigation/screenOptions'
import { Screens } from '@/navigation/screens'

import { AccountRoot } from './AccountRoot'

const Stack = createNativeStackNavigator<RootParamList>()

export function AccountNavigator() {
  return (
    <Stack.Navigator
      initialRouteName={Screens.ACCOUNT_ROOT}
      screenOptions={useDefaultNavigatorScreenOptions()}
    >
      <Stack.Screen name={Screens.ACCOUNT_ROOT} component={AccountRoot} options={{ headerShown: false }} />
    </Stack.Navigator>
  )
}
