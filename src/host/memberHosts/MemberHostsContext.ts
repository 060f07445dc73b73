import { createContext, use } from 'react'

import type { MemberAccount } from '@/api/records/children'
import type { HostRegion } from '@/api/records/hosts'

import type { MemberHost } from './editionHosts'

type MemberHostsContextValue = {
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
  /** Asks again for those that could not be loaded. */
  retryHosts: () => void
  hostIds: number[]
  memberChildren: MemberAccount[]
  memberChildrenIds: number[]
  memberChildrenLength: number
  /** The member first, then the children. */
  allMemberAccounts: MemberAccount[]
  /** Null outside a corporate app, and when no corporate host has a region. */
  regions: HostRegion[] | null
}

export const MemberHostsContext = createContext<MemberHostsContextValue | undefined>(undefined)

export const useMemberHosts = () => {
  const value = use(MemberHostsContext)
  if (!value) throw new Error('useMemberHosts hook can be used only inside MemberHostsContextProvider')
  return value
}
