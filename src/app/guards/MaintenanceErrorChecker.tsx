import type { PropsWithChildren } from 'react'

import { useIsMemberHeld } from '@/api/auth/memberHold'
import { loadedLater } from '@ui/primitives/loadedLater'

import { useMaintenanceHandler } from './useMaintenanceHandler'

const MaintenanceScreen = loadedLater(async () => (await import('./MaintenanceScreen')).MaintenanceScreen)

/**
 * While the server is in maintenance nothing below works: it goes, and starts anew afterwards. Who is paying sees first
 * how it ended.
 */
export function MaintenanceErrorChecker({ children }: PropsWithChildren) {
  const isInMaintenance = useMaintenanceHandler()
  const isMemberHeld = useIsMemberHeld()
  return isInMaintenance && !isMemberHeld ? <MaintenanceScreen /> : children
}
