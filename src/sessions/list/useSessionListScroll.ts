import { useRef } from 'react'

import type { HostSession } from '@/api/records/sessions'
import { useHostTabList } from '@/host/root/useHostTabList'
import { useHostTabNavigator } from '@/host/tabs/HostTabNavigatorContext'
import { useHostTabs } from '@/host/tabs/useHostTabs'
import { HostTabs } from '@/navigation/hostTabs'
import type { SpecialSessionType } from '@/sessions/filter/filterParams'
import { useSessionTimeframe } from '@/sessions/schedule/SessionTimeframeContext'
import type { ListViewHandle } from '@ui'

import { getFirstBookableIndex } from './getFirstBookableIndex'

/** Leaves the strip of days, and a glimpse of the session before, above the one scrolled to. */
const SPACE_ABOVE = 100

/** The list begins at its top; today's begins at the first session that can still be booked. */
export const useSessionListScroll = (sessions: readonly HostSession[], type: SpecialSessionType) => {
  const { ref, onLayout, ...scrolling } = useHostTabList()
  const list = useRef<ListViewHandle>(null)
  const { timeframe, now } = useSessionTimeframe()
  const { hostTabs } = useHostTabs()
  const { index, subTabIndex } = useHostTabNavigator()

  const showFirstBookable = () => {
    // The headers follow the scrolling: a list out of sight must leave them alone.
    const isShown = hostTabs[index] === HostTabs.SESSIONS && subTabIndex === 0
    if (!isShown || type || !timeframe.date?.isSame(now, 'day')) return

    const first = getFirstBookableIndex(sessions)
    if (first <= 0) return
    list.current?.scrollToIndex({ index: first, viewOffset: SPACE_ABOVE - scrolling.progressViewOffset })
  }

  return {
    ...scrolling,
    ref: (shown: ListViewHandle | null) => {
      list.current = shown
      ref(shown)
    },
    onLayout: () => {
      onLayout()
      showFirstBookable()
    },
  }
}
