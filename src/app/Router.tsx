import { DefaultTheme, NavigationContainer } from '@react-navigation/native'
import { lazy, Suspense, useLayoutEffect, useState } from 'react'

import { useAuthWithNullableUser } from '@/api/auth/AuthContext'
import { UnauthenticatedNavigator } from '@/auth/UnauthenticatedNavigator'
import { lazyScreens } from '@/components/screens/lazyScreens'
import { navigationRef } from '@/navigation/navigationRef'
import { LOCATION_PERMISSION, useRequestPermission } from '@/permissions/useRequestPermission'
import { splash } from '@/platform/splash/splash'
import { useCodePushVersionTag } from '@/updates/useCodePushVersionTag'
import { loadCode } from '@shared/loadCode'
import { COLORS } from '@ui/theme/colors'

import { AppHomeSkeleton } from './AppHomeSkeleton'
import { LINKING } from './links/linking'
import { useLinksWhileRunning } from './links/useLinksWhileRunning'
import { SheetLayer } from './SheetLayer'
import { useNavigationBreadcrumbs } from './useNavigationBreadcrumbs'
import { UserLoadFailed } from './UserLoadFailed'

const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: COLORS.white, primary: COLORS.primary[500] },
}

const SignedInApp = lazy(() => loadCode(() => import('./SignedInApp')))
const HostDiscovery = lazy(() => loadCode(() => import('@/auth/AfterSignUpHostDiscoveryNavigator')))
const SignedOutVersionChecks = lazyScreens(() => import('./versionChecks/SignedOutVersionChecks')).pick(
  'SignedOutVersionChecks',
)

/** Shows the signed-out stack, the host discovery after a sign-up, or the signed-in app. */
export function Router() {
  const [isReady, setIsReady] = useState(false)
  const { isAuthenticated, isUserLoading } = useAuthWithNullableUser()
  const breadcrumbs = useNavigationBreadcrumbs()
  useLinksWhileRunning()
  useCodePushVersionTag()

  useLayoutEffect(() => {
    if (isAuthenticated !== undefined && !isUserLoading && isReady) splash.hide()
  }, [isAuthenticated, isUserLoading, isReady])

  const handleReady = () => {
    setIsReady(true)
    breadcrumbs.noteFirstRoute()
  }

  return (
    <NavigationContainer
      ref={navigationRef}
      linking={LINKING}
      theme={theme}
      onReady={handleReady}
      onStateChange={breadcrumbs.noteRoute}
      navigationInChildEnabled
      documentTitle={{ enabled: false }}
    >
      <CurrentNavigator />
    </NavigationContainer>
  )
}

function CurrentNavigator() {
  const { isAuthenticated, isAuthFlowComplete, isShowHostDiscovery, isUserLoadFailed, user } =
    useAuthWithNullableUser()
  const { permissionStatus } = useRequestPermission(LOCATION_PERMISSION)

  if (!isAuthFlowComplete) {
    return (
      <SheetLayer key="signed-out">
        <UnauthenticatedNavigator />
        <SignedOutVersionChecks />
      </SheetLayer>
    )
  }
  if (isUserLoadFailed) return <UserLoadFailed />
  if (isShowHostDiscovery) {
    return (
      <SheetLayer key="discovery">
        <HostDiscovery isPermissionInitialRoute={permissionStatus !== 'granted'} />
      </SheetLayer>
    )
  }
  if (!isAuthenticated || !user) return <AppHomeSkeleton />

  return (
    <Suspense fallback={<AppHomeSkeleton />}>
      <SignedInApp />
    </Suspense>
  )
}
