/*
 * Holds the stack of screens for people who aren't signed in: welcome, login, the sign-up steps
 * and the forgotten password. Welcome comes with this module because it's shown first; the others
 * share one lazily imported module that is preloaded when the app is idle. The sign-up context
 * wraps the whole stack, so its steps can share their values and Welcome can clear them.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack'

import { lazyScreens } from '@/components/screens/lazyScreens'
import { screenLayout } from '@/components/screens/screenLayout'
import { usePreloadWhenIdle } from '@/components/screens/usePreloadWhenIdle'
import type { RootParamList } from '@/navigation/params'
import { NO_HEADER_OPTIONS, useDefaultNavigatorScreenOptions } from '@/navigation/screenOptions'
import { Screens } from '@/navigation/screens'

import { SignUpContextProvider } from './signUp/SignUpContext'
import { Welcome } from './Welcome'

/**
 * Created outside the component, so that a render doesn't make a new navigator and drop the open
 * screens.
 */
const Stack = createNativeStackNavigator<RootParamList>()

/**
 * All picks below come from this single import, so one preload covers every one of them.
 */
const { pick, preload } = lazyScreens(() => import('./signedOutScreens'))
/**
 * Picked at module level to keep each component's identity between renders. A component picked
 * during a render would be a new one to React, which would mount its screen again and lose what
 * was typed.
 */
const Login = pick('Login')
const SignUpEmail = pick('SignUpEmail')
const SignUpVerifyEmail = pick('SignUpVerifyEmail')
const SignUpName = pick('SignUpName')
const SignUpPhone = pick('SignUpPhone')
const SignUpCreatePassword = pick('SignUpCreatePassword')
const SignUpSuccess = pick('SignUpSuccess')
const ForgottenPassword = pick('ForgottenPassword')
const ForgottenPasswordEmailSent = pick('ForgottenPasswordEmailSent')
const ForgottenPasswordCreatePassword = pick('ForgottenPasswordCreatePassword')

/** The signed-out app. It starts anew, with empty sign-up values, after every sign-out. */
export function UnauthenticatedNavigator() {
  const defaultOptions = useDefaultNavigatorScreenOptions()
  // Without this the import would wait for the first visit to one of these screens.
  usePreloadWhenIdle(preload)

  return (
    <SignUpContextProvider>
      <Stack.Navigator
        screenLayout={screenLayout}
        initialRouteName={Screens.WELCOME}
        screenOptions={defaultOptions}
      >
        <Stack.Screen name={Screens.WELCOME} component={Welcome} options={NO_HEADER_OPTIONS} />
        <Stack.Screen name={Screens.LOGIN} component={Login} />
        <Stack.Screen name={Screens.SIGN_UP_EMAIL} component={SignUpEmail} />
        <Stack.Screen name={Screens.SIGN_UP_VERIFY_EMAIL} component={SignUpVerifyEmail} />
        <Stack.Screen name={Screens.SIGN_UP_NAME} component={SignUpName} />
        <Stack.Screen name={Screens.SIGN_UP_PHONE} component={SignUpPhone} />
        <Stack.Screen name={Screens.SIGN_UP_CREATE_PASSWORD} component={SignUpCreatePassword} />
        <Stack.Screen name={Screens.SIGN_UP_SUCCESS} component={SignUpSuccess} options={NO_HEADER_OPTIONS} />
        <Stack.Screen name={Screens.FORGOTTEN_PASSWORD} component={ForgottenPassword} />
        <Stack.Screen name={Screens.FORGOTTEN_PASSWORD_EMAIL_SENT} component={ForgottenPasswordEmailSent} />
        <Stack.Screen
          name={Screens.FORGOTTEN_PASSWORD_CREATE_PASSWORD}
          component={ForgottenPasswordCreatePassword}
        />
      </Stack.Navigator>
    </SignUpContextProvider>
  )
}
