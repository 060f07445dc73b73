import { isHomeLocationSelectorDisabled } from '@/customizations/hostSwitches'
import { useHostContext } from '@/host/context/HostContext'
import { useHostChoices } from '@/host/memberHosts/HostChoicesContext'

const NONE: number[] = []

/** The home locations to which the member's choice narrows the host's schedule. */
export const useSelectedHomeLocationIds = () => {
  const { hostId } = useHostContext()
  const { getHostSelectedLocations } = useHostChoices()

  return isHomeLocationSelectorDisabled(hostId) ? NONE : (getHostSelectedLocations(hostId) ?? NONE)
}
