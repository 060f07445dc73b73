/*
 * Defines the native stack behind the account tab: a root screen with the menu, and the pages that
 * open from it. The pages sit in one table of route name, title key and component, which
 * AccountNavigator maps to screens. Their components are declared through dynamic imports, while
 * AccountRoot is imported directly because it is the initial route.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useTranslation } from 'react-i18next'

import { lazyScreens } from '@/components/screens/lazyScreens'
import { screenLayout } from '@/components/screens/screenLayout'
import type { RootParamList } from '@/navigation/params'
import { useDefaultNavigatorScreenOptions } from '@/navigation/screenOptions'
import { Screens } from '@/navigation/screens'

import { AccountRoot } from './AccountRoot'

/**
 * Merges this route's parameters into the shared RouteParams interface, so that the type checker
 * knows the email which the verify screen takes.
 */
declare module '@/navigation/params' {
  interface RouteParams {
    [Screens.ACCOUNT_VERIFY_EMAIL]: { email: string }
  }
}

/**
 * Created once at module level. A stack made during render would be a new component type each
 * time, and its screens would lose their state.
 */
const Stack = createNativeStackNavigator<RootParamList>()

/**
 * The import sits inside a function, so loading this module does not by itself load the screen.
 * The picked name has to match the export.
 */
const MyMemberships = lazyScreens(() => import('./memberships/MyMemberships')).pick('MyMemberships')
const EditProfile = lazyScreens(() => import('./profile/EditProfile')).pick('EditProfile')
const EditEmail = lazyScreens(() => import('./profile/EditEmail')).pick('EditEmail')
const VerifyEmail = lazyScreens(() => import('./profile/VerifyEmail')).pick('VerifyEmail')
const PaymentMethods = lazyScreens(() => import('./paymentMethods/PaymentMethods')).pick('PaymentMethods')
/**
 * Kept without a pick because two pages come from this one module; the table picks each of them by
 * name.
 */
const hostManagement = lazyScreens(() => import('./hostManagementScreens'))
const Support = lazyScreens(() => import('./support/Support')).pick('Support')
const Settings = lazyScreens(() => import('./settings/Settings')).pick('Settings')
const ReferredFriendsList = lazyScreens(() => import('./referrals/ReferredFriendsList')).pick(
  'ReferredFriendsList',
)
const PushNotifications = lazyScreens(() => import('./settings/PushNotifications')).pick('PushNotifications')
const LanguageSelectionList = lazyScreens(() => import('./settings/LanguageSelectionList')).pick(
  'LanguageSelectionList',
)

// The titles are translation keys.
const pages = [
  { name: Screens.ACCOUNT_MEMBERSHIPS, title: 'My memberships', component: MyMemberships },
  { name: Screens.ACCOUNT_EDIT_PROFILE, title: 'Edit account', component: EditProfile },
  { name: Screens.ACCOUNT_EDIT_EMAIL, title: 'Edit email', component: EditEmail },
  { name: Screens.ACCOUNT_VERIFY_EMAIL, title: 'Verify email', component: VerifyEmail },
  { name: Screens.ACCOUNT_PAYMENT_METHODS, title: 'Payment methods', component: PaymentMethods },
  {
    name: Screens.ACCOUNT_HOST_MANAGEMENT_REGION,
    title: 'Regions',
    component: hostManagement.pick('HostManagementRegionSelection'),
  },
  {
    name: Screens.ACCOUNT_HOST_MANAGEMENT_HOSTS,
    title: 'Hosts',
    component: hostManagement.pick('HostManagementHostsSelection'),
  },
  { name: Screens.ACCOUNT_SUPPORT, title: 'Support', component: Support },
  { name: Screens.ACCOUNT_APP_SETTINGS, title: 'Settings', component: Settings },
  {
    name: Screens.ACCOUNT_REFERRED_FRIENDS,
    title: "Friends you've referred",
    component: ReferredFriendsList,
  },
  {
    name: Screens.ACCOUNT_PUSH_NOTIFICATIONS,
    title: 'push-notifications.title',
    component: PushNotifications,
  },
  { name: Screens.LANGUAGE_SELECTION, title: 'Language', component: LanguageSelectionList },
]

/**
 * A page added to the table needs no change here. The root stays outside the table, since it has
 * no title and hides the header.
 */
export function AccountNavigator() {
  // The table is built once, when the module loads, so it can hold only keys. Translating here,
  // during render, lets the titles follow a change of language.
  const { t } = useTranslation()

  return (
    <Stack.Navigator
      screenLayout={screenLayout}
      initialRouteName={Screens.ACCOUNT_ROOT}
      screenOptions={useDefaultNavigatorScreenOptions()}
    >
      <Stack.Screen name={Screens.ACCOUNT_ROOT} component={AccountRoot} options={{ headerShown: false }} />
      {pages.map(({ name, title, component }) => (
        <Stack.Screen key={name} name={name} component={component} options={{ title: t(title) }} />
      ))}
    </Stack.Navigator>
  )
}
