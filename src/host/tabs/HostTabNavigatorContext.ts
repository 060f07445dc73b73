import { createContext, use } from 'react'

import type { HostTabs } from '@/navigation/hostTabs'

type HostTabNavigator = {
  /** The current tab's position among those that the host page shows. */
  index: number
  /** False until it's known which of the tabs to begin with the host has. */
  isTabKnown: boolean
  setIndex: (index: number) => void
  /** Opens the first of the tabs that the host shows; without any the current one stays. */
  navigateToTab: (tabs: readonly HostTabs[]) => void
  /** The position of the current tab within the sessions tab. */
  subTabIndex: number
  setSubTabIndex: (index: number) => void
}

export const HostTabNavigatorContext = createContext<HostTabNavigator | undefined>(undefined)

export const useHostTabNavigator = () => {
  const value = use(HostTabNavigatorContext)
  if (!value) {
    throw new Error('useHostTabNavigator hook can be used only inside HostTabNavigatorContext')
  }
  return value
}
