import { isHomeLocationSelectorDisabled } from '@/customizations/hostSwitches'
import { useHostContext } from '@/host/context/HostContext'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'

const NONE: number[] = []

/** The home locations to which the member's choice narrows the host's schedule. */
export const useSelectedHomeLocationIds = () => {
  const { hostId } = useHostContext()
  const { getHostSelectedLocations } = useMemberHosts()

  return isHomeLocationSelectorDisabled(hostId) ? NONE : (getHostSelectedLocations(hostId) ?? NONE)
}
