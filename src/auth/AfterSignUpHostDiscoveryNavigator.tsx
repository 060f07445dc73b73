/*
 * Shows a loader until the member is signed in and their record is there, then a stack of three
 * screens: permission, search and success. The stack starts at the permission or straight at the
 * search, depending on a prop that is read once. Waiting and stack are separate components, so
 * that the stack's state begins only when the wait is over.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useState } from 'react'

import { useAuthWithNullableUser } from '@/api/auth/AuthContext'
import { screenLayout } from '@/components/screens/screenLayout'
import { ProgressIcon } from '@/components/states/ProgressIcon'
import type { RootParamList } from '@/navigation/params'
import { NO_HEADER_OPTIONS, useDefaultNavigatorScreenOptions } from '@/navigation/screenOptions'
import { Screens } from '@/navigation/screens'
import { ScreenContent } from '@ui/layout/ScreenContent'
import { COLORS } from '@ui/theme/colors'

import { HostDiscovery } from './hostDiscovery/afterSignUp/HostDiscovery'
import { HostDiscoveryPermissions } from './hostDiscovery/afterSignUp/HostDiscoveryPermissions'
import { HostDiscoverySuccess } from './hostDiscovery/afterSignUp/HostDiscoverySuccess'

/**
 * Made once for the module: a stack created during a render would be a new component each time and
 * lose its screens.
 */
const Stack = createNativeStackNavigator<RootParamList>()

interface AfterSignUpHostDiscoveryNavigatorProps {
  /** The member has not allowed the use of their position yet. */
  isPermissionInitialRoute: boolean
}

/** Leads a new member to their first hosts. */
export default function AfterSignUpHostDiscoveryNavigator(props: AfterSignUpHostDiscoveryNavigatorProps) {
  // Both are checked because being signed in doesn't mean that the record has been loaded. Should
  // either go away again, the stack unmounts and later starts from its first screen.
  const { isAuthenticated, user } = useAuthWithNullableUser()

  // The search needs the member's record, which may still be on its way.
  return isAuthenticated && user ? <DiscoveryStack {...props} /> : <Loader />
}

function DiscoveryStack(props: AfterSignUpHostDiscoveryNavigatorProps) {
  // The same kept value also rules the swipe back from the search: it's on when the permission
  // screen lies below, and off when the search is the first screen.
  const defaultOptions = useDefaultNavigatorScreenOptions()
  // The permission may be given on the way: where the stack began doesn't change.
  const [{ isPermissionInitialRoute }] = useState(props)

  return (
    <Stack.Navigator
      screenLayout={screenLayout}
      initialRouteName={
        isPermissionInitialRoute
          ? Screens.AFTER_SIGN_UP_HOST_DISCOVERY_PERMISSIONS
          : Screens.AFTER_SIGN_UP_HOST_DISCOVERY
      }
      screenOptions={defaultOptions}
    >
      <Stack.Screen
        name={Screens.AFTER_SIGN_UP_HOST_DISCOVERY_PERMISSIONS}
        component={HostDiscoveryPermissions}
        options={NO_HEADER_OPTIONS}
      />
      <Stack.Screen
        name={Screens.AFTER_SIGN_UP_HOST_DISCOVERY}
        component={HostDiscovery}
        options={{ gestureEnabled: isPermissionInitialRoute }}
      />
      <Stack.Screen
        name={Screens.AFTER_SIGN_UP_HOST_DISCOVERY_SUCCESS}
        component={HostDiscoverySuccess}
        options={NO_HEADER_OPTIONS}
      />
    </Stack.Navigator>
  )
}

function Loader() {
  return (
    <ScreenContent alignItems="center" justifyContent="center" backgroundColor={COLORS.white}>
      <ProgressIcon />
    </ScreenContent>
  )
}
