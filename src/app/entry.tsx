import { registerRootComponent } from 'expo'
import { lazy, Suspense } from 'react'

import '@/platform/crypto/installBase64'
import { splash } from '@/platform/splash/splash'

splash.keep()

// The splash paints before the rest of the app is even read.
const App = lazy(() => import('./App').then(module => ({ default: module.App })))

function Root() {
  return (
    <Suspense fallback={null}>
      <App />
    </Suspense>
  )
}

registerRootComponent(Root)
