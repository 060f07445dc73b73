/*
 * Mounts the root stack and, beside it, the hooks that work for the signed-in member. The hooks
 * sit in the navigator component itself, so they last as long as it is mounted and not just while
 * one screen is open. The screens come from the rootScreens list: each entry names a look, which
 * supplies its base options, and may add options of its own.
 */
import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { useEffect } from 'react'

import { paymentsInDoubt } from '@/api/clients/paymentsInDoubt'
import { screenLayout } from '@/components/screens/screenLayout'
import { usePreloadWhenIdle } from '@/components/screens/usePreloadWhenIdle'
import type { RootParamList } from '@/navigation/params'
import { NO_HEADER_OPTIONS, useDefaultNavigatorScreenOptions } from '@/navigation/screenOptions'
import { Screens } from '@/navigation/screens'
import { errorReporting } from '@/platform/error-reporting/errorReporting'
import { useCodePushInstallOnMount } from '@/updates/useCodePushInstallOnMount'
import { StatusBar } from '@ui/layout/StatusBar'

import { useSocketIoConnection } from './inboxSocket/useSocketIoConnection'
import { usePostLoginSheets } from './prompts/usePostLoginSheets'
import { useOpenedNotifications } from './push/useOpenedNotifications'
import type { RootScreen } from '@/navigation/routes'
import { preloadRootScreens, rootScreens } from './rootScreens'
import { useAssignMemberToHosts } from './steps/useAssignMemberToHosts'
import { useIdentifyUser } from './steps/useIdentifyUser'
import { useReactQueryFocusState } from './steps/useReactQueryFocusState'

/**
 * Created once outside the component. A stack made during render would be a new component type
 * each time, and React would remount all screens.
 */
const Stack = createNativeStackNavigator<RootParamList>()

/** The root stack of the signed-in app, and the steps that run for as long as a member is signed in. */
export function AuthenticatedNavigator() {
  useCodePushInstallOnMount()
  useSocketIoConnection()
  usePostLoginSheets()
  useOpenedNotifications()
  useAssignMemberToHosts()
  useIdentifyUser()
  useReactQueryFocusState()
  // Runs once per mount and isn't awaited, so the screens don't wait for it. A failure goes to
  // error reporting instead of becoming an unhandled rejection.
  useEffect(() => void paymentsInDoubt.restore().catch(errorReporting.captureException), [])
  usePreloadWhenIdle(preloadRootScreens)

  // The page look comes from a hook, so this object has to be built on each render and never
  // behind a condition. An entry's own options are spread after its look and win where both set
  // the same one.
  const looks: Record<RootScreen['look'], NativeStackNavigationOptions> = {
    page: useDefaultNavigatorScreenOptions(),
    modal: { presentation: 'modal' },
    plain: {},
    overlay: { presentation: 'transparentModal' },
  }

  return (
    <>
      <StatusBar style="dark" />
      <Stack.Navigator
        screenLayout={screenLayout}
        initialRouteName={Screens.HOME_ROOT}
        screenOptions={NO_HEADER_OPTIONS}
      >
        {rootScreens.map(({ name, component, look, options, getId }) => (
          <Stack.Screen
            key={name}
            name={name}
            component={component}
            getId={getId}
            options={{ ...looks[look], ...options }}
          />
        ))}
      </Stack.Navigator>
    </>
  )
}
