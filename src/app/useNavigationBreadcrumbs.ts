import { useRef } from 'react'

import { navigationRef } from '@/navigation/navigationRef'
import { Screens } from '@/navigation/screens'
import { errorReporting } from '@/platform/error-reporting/errorReporting'

const screenNames = new Set<string>(Object.values(Screens))

/** Leaves a trace of each opened screen for error reports. */
export const useNavigationBreadcrumbs = () => {
  const lastRoute = useRef<string>(undefined)

  return {
    noteFirstRoute: () => {
      lastRoute.current = navigationRef.getCurrentRoute()?.name
    },
    noteRoute: () => {
      const name = navigationRef.getCurrentRoute()?.name
      // The host's root passes by on the way to each of its screens.
      if (!name || name === lastRoute.current || name === Screens.HOST_ROOT || !screenNames.has(name)) return

      lastRoute.current = name
      errorReporting.addBreadcrumb({ category: 'navigation', level: 'info', message: `Navigated to ${name}` })
    },
  }
}
