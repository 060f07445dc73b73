import type { PropsWithChildren } from 'react'

import { loadedLater } from '@ui/primitives/loadedLater'

import { useMaintenanceHandler } from './useMaintenanceHandler'

const MaintenanceScreen = loadedLater(async () => (await import('./MaintenanceScreen')).MaintenanceScreen)

/** While the server is in maintenance nothing below works: it goes, and starts anew afterwards. */
export function MaintenanceErrorChecker({ children }: PropsWithChildren) {
  return useMaintenanceHandler() ? <MaintenanceScreen /> : children
}
