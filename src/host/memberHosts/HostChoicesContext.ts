import { createContext, use } from 'react'

/** What the member chose about hosts; the lists of hosts, which change far less often, stand apart. */
type HostChoices = {
  blockedHosts: number[]
  blockHost: (hostId: number) => Promise<void>
  /** Nothing when none were stored, which differs from a stored empty list. */
  getHostSelectedLocations: (hostId: number) => number[] | undefined
  setHostSelectedLocations: (hostId: number, locationIds: number[]) => Promise<void>
  clearHostSelectedLocations: (hostId: number) => Promise<void>
  getHostSelectedMemberChildren: (hostId: number) => number[]
  setHostSelectedMemberChildren: (hostId: number, childIds: number[]) => void
  selectedHostsRegion: number | null
  selectHostsRegion: (regionId: number) => Promise<void>
}

export const HostChoicesContext = createContext<HostChoices | undefined>(undefined)

export const useHostChoices = () => {
  const value = use(HostChoicesContext)
  if (!value) throw new Error('useHostChoices hook can be used only inside MemberHostsContextProvider')
  return value
}
