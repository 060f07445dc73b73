/*
 * Draws the host's sessions as a tab bar with one page per tab. The key of a tab leads through
 * sessionTypesByTab to a session type, and null stands for the schedule by day. Each page has a
 * timeframe provider of its own, so a date chosen on one tab leaves the others as they were.
 */
import { CollapsibleBadgedTabBar } from '@/host/tabs/CollapsibleBadgedTabBar'
import { CollapsibleStrip } from '@/host/tabs/CollapsibleStrip'
import { useHostTabNavigator } from '@/host/tabs/HostTabNavigatorContext'
import type { HostSessionsTabs } from '@/navigation/hostTabs'
import type { SpecialSessionType } from '@/sessions/filter/filterParams'
import { SessionList } from '@/sessions/list/SessionList'
import { DateSelect } from '@ui/dates/DateSelect'
import type { SceneProps } from '@ui/tabs/tabRoute'

import { SessionMonthSelect } from './SessionMonthSelect'
import { useSessionTimeframe } from './SessionTimeframeContext'
import { SessionTimeframeContextProvider } from './SessionTimeframeContextProvider'
import { sessionTypesByTab, useScheduleTabs } from './useScheduleTabs'

/**
 * It stands outside the component, so it stays the same function from render to render. The cast
 * holds because useScheduleTabs takes its keys from HostSessionsTabs.
 */
const renderScene = ({ route }: SceneProps) => (
  <Schedule sessionType={sessionTypesByTab[route.key as HostSessionsTabs]} />
)

/** The host's sessions: a schedule by day, and one by month for each special kind. */
export function HostSessions() {
  const { setSubTabIndex } = useHostTabNavigator()
  const tabs = useScheduleTabs()

  return <CollapsibleBadgedTabBar tabRoutes={tabs} renderScene={renderScene} onIndexChange={setSubTabIndex} />
}

/** One page of the schedule: all sessions day by day, or those of one special kind month by month. */
function Schedule({ sessionType }: { sessionType: SpecialSessionType }) {
  return (
    <SessionTimeframeContextProvider>
      <CollapsibleStrip strip={sessionType ? <SessionMonthSelect /> : <ScheduleDateSelect />}>
        <SessionList type={sessionType} />
      </CollapsibleStrip>
    </SessionTimeframeContextProvider>
  )
}

function ScheduleDateSelect() {
  const { timeframe, selectDate, openedAt } = useSessionTimeframe()

  // The days begin with the week of opening, so they can start before the present day. Without a
  // chosen date the opening day is marked.
  return (
    <DateSelect
      minDate={openedAt.startOf('week')}
      selectedDate={timeframe.date ?? openedAt}
      onSelect={day => selectDate(day)}
    />
  )
}
