/*
 * Sets up the app's root: start-up work runs once as the module loads, then Root waits for the
 * texts and nests the providers around the router. A provider can use only the contexts of those
 * outside it, so the nesting order matters: the query client wraps the environment, which wraps
 * sign-in, which wraps the router. The exported component is Root inside two wrappers.
 */
import { QueryClientProvider } from '@tanstack/react-query'
import i18next from 'i18next'
import { Suspense, useEffect, useLayoutEffect, useState } from 'react'
import { Dimensions } from 'react-native'
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context'

import { textsReady } from '@/i18n/setUp'
import { AuthContextProvider } from '@/api/auth/AuthContextProvider'
import { AppEnvironmentProvider } from '@/api/environments/AppEnvironmentProvider'
import { AppContextProvider } from '@/api/ipLocation/AppContextProvider'
import { queryClient } from '@/api/queries/queryClient'
import { errorReporting } from '@/platform/error-reporting/errorReporting'
import { GestureRoot } from '@/platform/gestures/GestureRoot'
import { KeyboardProvider } from '@/platform/keyboard/KeyboardProvider'
import { lockPortrait } from '@/platform/orientation/orientation'
import { updates } from '@/platform/updates/updates'
import { CodePushContextProvider } from '@/updates/CodePushContextProvider'
import { readLocalPackages } from '@/updates/useUpdatePackages'
import { createStyles } from '@ui/styles/createStyles'
import { UIComponentsProvider } from '@ui/platform/UIComponentsProvider'
import { ToastContextProvider } from '@ui/toast/ToastContextProvider'

import { InternetConnectivityChecker } from './guards/InternetConnectivityChecker'
import { MaintenanceErrorChecker } from './guards/MaintenanceErrorChecker'
import { Router } from './Router'
import { startReporting } from './startReporting'
import { useStoreLastBackgroundAt } from './useStoreLastBackgroundAt'

startReporting()
// Takes the same client that QueryClientProvider gets below, so both work on one cache. The call
// is made before Root first renders.
readLocalPackages(queryClient)

// A browser is measured only after the first render, which would have to wait for it.
const BROWSER_METRICS = {
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
}

function Root() {
  // This and the other hooks stand above the early return, because React needs the same hooks in
  // the same order on each render. The effects therefore run even while the texts are still
  // loading.
  useLayoutEffect(lockPortrait, [])
  useStoreLastBackgroundAt()

  // Starts as true when i18next is already initialized, and then the first render shows the tree
  // without an empty one before it.
  const [areTextsReady, setAreTextsReady] = useState(i18next.isInitialized)
  // The void makes the effect return undefined; React would otherwise take the promise for a
  // cleanup function. Setting true over true changes nothing.
  useEffect(() => void textsReady.then(() => setAreTextsReady(true)), [])
  // A boundary that waited for them would show the app only some time after they are there.
  if (!areTextsReady) return null

  // If something below suspends without a nearer boundary, the null fallback leaves the root view
  // empty.
  return (
    <GestureRoot style={styles.root}>
      <Suspense fallback={null}>
        <UIComponentsProvider onItemFault={errorReporting.captureException}>
          <SafeAreaProvider initialMetrics={initialWindowMetrics ?? BROWSER_METRICS}>
            <KeyboardProvider>
              <ToastContextProvider>
                <QueryClientProvider client={queryClient}>
                  <AppEnvironmentProvider>
                    <MaintenanceErrorChecker>
                      <AuthContextProvider>
                        <CodePushContextProvider>
                          <AppContextProvider>
                            <InternetConnectivityChecker>
                              <Router />
                            </InternetConnectivityChecker>
                          </AppContextProvider>
                        </CodePushContextProvider>
                      </AuthContextProvider>
                    </MaintenanceErrorChecker>
                  </AppEnvironmentProvider>
                </QueryClientProvider>
              </ToastContextProvider>
            </KeyboardProvider>
          </SafeAreaProvider>
        </UIComponentsProvider>
      </Suspense>
    </GestureRoot>
  )
}

export const App = updates.wrapRoot(errorReporting.wrapRoot(Root))

const styles = createStyles({ root: { flex: 1 } })
