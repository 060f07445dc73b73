import { createContext, use } from 'react'

import type { MemberAccount } from '@/api/records/children'
import type { HostRegion } from '@/api/records/hosts'

import type { MemberHost } from './editionHosts'

export type MemberHostsContextValue = {
  /** The hosts that the app offers, followed ones first. */
  hosts: MemberHost[]
  /** The followed hosts among them. */
  allowedFollowingHosts: MemberHost[]
  hostsMap: Record<number, MemberHost>
  isHostLoading: boolean
  isHostFetching: boolean
  isHostSuccess: boolean
  /** One of the lists from which `hosts` is made could not be loaded. */
  isHostFailed: boolean
  blockHost: (hostId: number) => Promise<void>
  blockedHosts: number[]
  hostIds: number[]
  memberChildren: MemberAccount[]
  memberChildrenIds: number[]
  memberChildrenLength: number
  hostsSelectedLocationsMap: Record<string, number[]>
  setHostSelectedLocations: (hostId: number, locationIds: number[]) => Promise<void>
  /** Nothing when none were stored, which differs from a stored empty list. */
  getHostSelectedLocations: (hostId: number) => number[] | undefined
  clearHostSelectedLocations: (hostId: number) => Promise<void>
  hostsSelectedMemberChildrenMap: Record<string, number[]>
  setHostSelectedMemberChildren: (hostId: number, childIds: number[]) => void
  getHostSelectedMemberChildren: (hostId: number) => number[]
  /** The member first, then the children. */
  allMemberAccounts: MemberAccount[]
  selectedHostsRegion: number | null
  selectHostsRegion: (regionId: number) => Promise<void>
  /** Null outside a corporate app, and when no corporate host has a region. */
  regions: HostRegion[] | null
}

export const MemberHostsContext = createContext<MemberHostsContextValue | undefined>(undefined)

export const useMemberHosts = () => {
  const value = use(MemberHostsContext)
  if (!value) throw new Error('useMemberHosts hook can be used only inside MemberHostsContextProvider')
  return value
}
