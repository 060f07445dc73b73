import type { PropsWithChildren } from 'react'

import { MaintenanceScreen } from './MaintenanceScreen'
import { useMaintenanceHandler } from './useMaintenanceHandler'

/** While the server is in maintenance nothing below works: it goes, and starts anew afterwards. */
export function MaintenanceErrorChecker({ children }: PropsWithChildren) {
  return useMaintenanceHandler() ? <MaintenanceScreen /> : children
}
