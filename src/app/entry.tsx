import { registerRootComponent } from 'expo'
import { lazy, Suspense } from 'react'

import '@/platform/crypto/installBase64'
import { splash } from '@/platform/splash/splash'
import { loadCode } from '@shared/loadCode'

splash.keep()

// The splash paints before the rest of the app is even read.
const App = lazy(async () => ({ default: (await loadCode(() => import('./App'))).App }))

function Root() {
  return (
    <Suspense fallback={null}>
      <App />
    </Suspense>
  )
}

registerRootComponent(Root)
