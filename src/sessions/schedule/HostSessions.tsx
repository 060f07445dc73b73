import { CollapsibleBadgedTabBar } from '@/host/tabs/CollapsibleBadgedTabBar'
import { useHostTabNavigator } from '@/host/tabs/HostTabNavigatorContext'
import type { HostSessionsTabs } from '@/navigation/hostTabs'
import {
  CollapsibleHeaderContextProvider,
  useCollapsibleHeader,
} from '@ui/collapsing-header/CollapsibleHeaderContext'
import { BADGED_TAB_BAR_HEIGHT } from '@ui/tabs/BadgedTabBar'
import type { SceneProps } from '@ui/tabs/tabRoute'

import { Schedule } from './Schedule'
import { sessionTypesByTab, useScheduleTabs } from './useScheduleTabs'

const renderScene = ({ route }: SceneProps) => (
  <Schedule sessionType={sessionTypesByTab[route.key as HostSessionsTabs]} />
)

/** The host's sessions: a schedule by day, and one by month for each special kind. */
export function HostSessions() {
  const { totalAnimatedHeaderHeight } = useCollapsibleHeader()
  const { setSubTabIndex } = useHostTabNavigator()
  const tabs = useScheduleTabs()

  return (
    <CollapsibleHeaderContextProvider
      topOffsetValue={totalAnimatedHeaderHeight}
      shouldStickToTop
      expectedHeight={tabs.length > 1 ? BADGED_TAB_BAR_HEIGHT : 0}
    >
      <CollapsibleBadgedTabBar tabRoutes={tabs} renderScene={renderScene} onIndexChange={setSubTabIndex} />
    </CollapsibleHeaderContextProvider>
  )
}
