import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useTranslation } from 'react-i18next'

import { lazyScreens } from '@/components/screens/lazyScreens'
import { screenLayout } from '@/components/screens/screenLayout'
import type { RootParamList } from '@/navigation/params'
import { useDefaultNavigatorScreenOptions } from '@/navigation/screenOptions'
import { Screens } from '@/navigation/screens'

import { AccountRoot } from './menu/AccountRoot'

const Stack = createNativeStackNavigator<RootParamList>()

const PaymentMethods = lazyScreens(() => import('./paymentMethods/PaymentMethods')).pick('PaymentMethods')
const MyMemberships = lazyScreens(() => import('./memberships/MyMemberships')).pick('MyMemberships')
const hostManagement = lazyScreens(() => import('./hostManagement/hostManagementScreens'))
const HostManagementRegionSelection = hostManagement.pick('HostManagementRegionSelection')
const HostManagementHostsSelection = hostManagement.pick('HostManagementHostsSelection')

export function AccountNavigator() {
  const { t } = useTranslation()

  return (
    <Stack.Navigator
      screenLayout={screenLayout}
      initialRouteName={Screens.ACCOUNT_ROOT}
      screenOptions={useDefaultNavigatorScreenOptions()}
    >
      <Stack.Screen name={Screens.ACCOUNT_ROOT} component={AccountRoot} options={{ headerShown: false }} />
      <Stack.Screen
        name={Screens.ACCOUNT_PAYMENT_METHODS}
        component={PaymentMethods}
        options={{ title: t('Payment methods') }}
      />
      <Stack.Screen
        name={Screens.ACCOUNT_MEMBERSHIPS}
        component={MyMemberships}
        options={{ title: t('My memberships') }}
      />
      <Stack.Screen
        name={Screens.ACCOUNT_HOST_MANAGEMENT_REGION}
        component={HostManagementRegionSelection}
        options={{ title: t('Regions') }}
      />
      <Stack.Screen
        name={Screens.ACCOUNT_HOST_MANAGEMENT_HOSTS}
        component={HostManagementHostsSelection}
        options={{ title: t('Hosts') }}
      />
    </Stack.Navigator>
  )
}
