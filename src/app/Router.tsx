/*
 * Holds the navigation container and picks what stands in it from the state of authentication.
 * Router calls for the first screen once that state is known, no user is loading and the container
 * is ready. CurrentNavigator chooses between the signed-out stack, a failure screen, the host
 * discovery and the signed-in app, with a skeleton before the last. Apart from the signed-out
 * stack these are loaded on demand, and preloadSignedIn fetches the code of the signed-in ones
 * early.
 */
import { DefaultTheme, NavigationContainer } from '@react-navigation/native'
import { useEffect, useLayoutEffect, useState } from 'react'

import { useAuthWithNullableUser } from '@/api/auth/AuthContext'
import { UnauthenticatedNavigator } from '@/auth/UnauthenticatedNavigator'
import { FaultBoundary } from '@/components/states/FaultBoundary'
import { lazyScreens } from '@/components/screens/lazyScreens'
import { useIsAfterFrame } from '@/components/screens/useIsAfterFrame'
import { usePreloadWhenIdle } from '@/components/screens/usePreloadWhenIdle'
import { navigationRef } from '@/navigation/navigationRef'
import { showFirstScreen, useHasFirstScreenSettled } from '@/platform/splash/firstScreen'
import { useCodePushVersionTag } from '@/updates/useCodePushVersionTag'
import { loadedLater } from '@ui/primitives/loadedLater'
import { COLORS } from '@ui/theme/colors'
import { useToast } from '@ui/toast/toastContext'

import { LINKING } from './links/linking'
import { useLinksWhileRunning } from './links/useLinksWhileRunning'
import { useNavigationBreadcrumbs } from './useNavigationBreadcrumbs'

const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: COLORS.white, primary: COLORS.primary[500] },
}

/**
 * The loaders of the signed-in app, its skeleton and HomeAhead are kept under names of their own
 * because preloadSignedIn needs their preload; the others are only picked from.
 */
const signedInApp = lazyScreens(() => import('./SignedInApp'))
const SignedInApp = signedInApp.pick('SignedInApp')
const homeSkeleton = lazyScreens(() => import('./AppHomeSkeleton'))
const AppHomeSkeleton = homeSkeleton.pick('AppHomeSkeleton')
const homeAhead = lazyScreens(() => import('./HomeAhead'))
const HomeAhead = homeAhead.pick('HomeAhead')
const AppFailed = loadedLater(async () => (await import('./AppFailed')).AppFailed)
const HostDiscoveryApp = lazyScreens(() => import('./HostDiscoveryApp')).pick('HostDiscoveryApp')
const SignedOutVersionChecks = lazyScreens(() => import('./versionChecks/SignedOutVersionChecks')).pick(
  'SignedOutVersionChecks',
)

const preloadSignedIn = () =>
  Promise.all([homeSkeleton, homeAhead, signedInApp].map(({ preload }) => preload()))

/** Shows the signed-out stack, the host discovery after a sign-up, or the signed-in app. */
export function Router() {
  const [isReady, setIsReady] = useState(false)
  const { isAuthenticated, isUserLoading } = useAuthWithNullableUser()
  const breadcrumbs = useNavigationBreadcrumbs()
  const { hideEarlierError } = useToast()
  useLinksWhileRunning()
  useCodePushVersionTag()

  // An undefined isAuthenticated means not known yet, while false is an answer: a signed-out start
  // passes with false, no user loading and a ready container.
  useLayoutEffect(() => {
    if (isAuthenticated !== undefined && !isUserLoading && isReady) showFirstScreen()
  }, [isAuthenticated, isUserLoading, isReady])

  // The container's state change handler isn't called for the initial state, so the first route is
  // noted here.
  const handleReady = () => {
    setIsReady(true)
    breadcrumbs.noteFirstRoute()
  }

  const handleStateChange = () => {
    breadcrumbs.noteRoute()
    hideEarlierError()
  }

  return (
    <NavigationContainer
      ref={navigationRef}
      linking={LINKING}
      theme={theme}
      onReady={handleReady}
      onStateChange={handleStateChange}
      navigationInChildEnabled
      documentTitle={{ enabled: false }}
    >
      <CurrentNavigator />
    </NavigationContainer>
  )
}

function CurrentNavigator() {
  const { isAuthenticated, isAuthFlowComplete, isShowHostDiscovery, isUserLoadFailed, retryUser, user } =
    useAuthWithNullableUser()
  // Authenticated without a user means that the record is still on its way: the skeleton shows,
  // but HomeAhead isn't mounted yet.
  const isMemberKnown = Boolean(isAuthenticated && user)
  // The app takes longer to render than the skeleton, which stands for it until then.
  const isAppDue = useIsAfterFrame(isMemberKnown)

  // The timer has no delay and only moves the import into a later task. The cleanup drops it if
  // the flow is undone or the component goes before it fires.
  useEffect(() => {
    if (!isAuthFlowComplete) return
    // The code gets ready while the member's record is on its way: first the request, then the code.
    const timer = setTimeout(() => void preloadSignedIn())
    return () => clearTimeout(timer)
  }, [isAuthFlowComplete])

  // The order of these checks counts: while the sign-in flow isn't complete, neither a failed user
  // load nor the discovery flag has a say, and a failed load goes before the discovery.
  if (!isAuthFlowComplete) return <SignedOutApp />
  if (isUserLoadFailed) return <AppFailed onRetry={retryUser} />
  if (isShowHostDiscovery) return <HostDiscoveryApp />
  return (
    // Around all screens stands what they share: an odd record there must not leave the app blank.
    <FaultBoundary renderFault={onRetry => <AppFailed onRetry={onRetry} />}>
      {isAppDue ? (
        <SignedInApp />
      ) : (
        <>
          <AppHomeSkeleton />
          {isMemberKnown && <HomeAhead />}
        </>
      )}
    </FaultBoundary>
  )
}

function SignedOutApp() {
  // The version checks mount only after the first screen has settled, so their code isn't loaded
  // in competition with it.
  const hasSettled = useHasFirstScreenSettled()
  usePreloadWhenIdle(preloadSignedIn)

  return (
    <>
      <UnauthenticatedNavigator />
      {hasSettled && <SignedOutVersionChecks />}
    </>
  )
}
