import { isHomeLocationSelectorDisabled } from '@/customizations/hostSwitches'
import { useHost } from '@/host/context/useHost'
import { useFilterLocations } from '@/sessions/filter/useFilterLocations'

/** Where members have a home location, that choice narrows the schedule in place of the filter. */
export const useCanFilterByLocation = () => {
  const { host, hostId } = useHost()
  const { data: locations } = useFilterLocations()
  const hasHomeLocations = host?.memberHomeLocationSettings?.isEnabled

  if (!host || (hasHomeLocations && !isHomeLocationSelectorDisabled(hostId))) return false
  // Nearly every host has some: shown meanwhile, the section doesn't push the others down. After a failure
  // it leads to where they can be asked for again.
  return locations?.length !== 0
}
