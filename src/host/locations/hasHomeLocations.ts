import type { Host } from '@/api/records/hosts'
import { isHomeLocationSelectorDisabled } from '@/customizations/hostSwitches'

/** Whether members choose a home location at the host. */
export const hasHomeLocations = ({ id, memberHomeLocationSettings }: Host) =>
  Boolean(memberHomeLocationSettings?.isEnabled) && !isHomeLocationSelectorDisabled(id)
