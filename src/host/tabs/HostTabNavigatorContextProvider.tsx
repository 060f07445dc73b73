import { type PropsWithChildren, useState } from 'react'

import { useHostFeatureFlagsQuery } from '@/host/context/useHostFeatureFlags'
import type { HostTabs } from '@/navigation/hostTabs'

import { HostTabNavigatorContext } from './HostTabNavigatorContext'
import { useHostTabs } from './useHostTabs'

type HostTabNavigatorContextProviderProps = PropsWithChildren<{
  /** The tabs to begin with, the most preferred first. */
  initialTab?: readonly HostTabs[]
}>

/** Knows the tab of one visit to a host. */
export function HostTabNavigatorContextProvider({
  initialTab = [],
  children,
}: HostTabNavigatorContextProviderProps) {
  // A new visit asks again for what failed in an earlier one.
  useHostFeatureFlagsQuery({ retryOnMount: true })
  const { hostTabs, isLoading } = useHostTabs({ retryOnMount: true })
  // Kept for the whole visit: the host's own bookings lead to it again without any.
  const [firstTabs] = useState(initialTab)
  const [chosenTab, setChosenTab] = useState<HostTabs>()
  const [subTabIndex, setSubTabIndex] = useState(0)

  const findShown = (tabs: readonly HostTabs[]) => tabs.find(tab => hostTabs.includes(tab))
  // The choice is a tab, not a position: the list of tabs can change under it.
  const currentTab = findShown([...(chosenTab ? [chosenTab] : []), ...firstTabs])

  return (
    <HostTabNavigatorContext
      value={{
        index: currentTab && !isLoading ? hostTabs.indexOf(currentTab) : 0,
        isTabKnown: !isLoading || firstTabs.length === 0,
        setIndex: index => setChosenTab(hostTabs[index]),
        navigateToTab: tabs => setChosenTab(current => findShown(tabs) ?? current),
        subTabIndex,
        setSubTabIndex,
      }}
    >
      {children}
    </HostTabNavigatorContext>
  )
}
