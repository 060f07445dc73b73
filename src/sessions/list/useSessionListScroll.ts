import { useEffect, useEffectEvent, useRef, useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'

import type { HostSession } from '@/api/records/sessions'
import { getSessionEventState } from '@/bookings/availability/sessionState'
import { getIsEventButtonDisabled } from '@/bookings/eventCard/eventButton'
import { useHostTabNavigator } from '@/host/tabs/HostTabNavigatorContext'
import { useHostTabList } from '@/host/tabs/useHostTabList'
import { useHostTabs } from '@/host/tabs/useHostTabs'
import { HostTabs } from '@/navigation/hostTabs'
import type { SpecialSessionType } from '@/sessions/filter/filterParams'
import { useSessionTimeframe } from '@/sessions/schedule/SessionTimeframeContext'
import { useCollapsibleHeader } from '@ui/collapsing-header/CollapsibleHeaderContext'
import { useScrollSharedValue } from '@ui/collapsing-header/ScrollSharedValueContext'
import type { ListViewHandle } from '@ui/platform/scroll/listViewTypes'

import { useCollapseDistance } from './useCollapseDistance'

/** Leaves the strip of days, and a glimpse of the session before, above the one scrolled to. */
const SPACE_ABOVE = 100

/** The position of the first session that can still be booked; -1 when there is none. */
const getFirstBookableIndex = (sessions: readonly Pick<HostSession, 'sessionStatus'>[]) =>
  sessions.findIndex(
    ({ sessionStatus }) =>
      !getIsEventButtonDisabled(getSessionEventState({ sessionStatuses: sessionStatus }), false),
  )

type MorePages = { hasNextPage: boolean; fetchNextPage: () => Promise<unknown> }

/**
 * Each day's list begins at its top, today's at the first session that can still be booked. The headers
 * stay as they are meanwhile: the strip of days doesn't move away from the member's finger.
 */
export const useSessionListScroll = (
  sessions: readonly HostSession[],
  type: SpecialSessionType,
  { hasNextPage, fetchNextPage }: MorePages,
) => {
  const { ref, onScroll, progressViewOffset } = useHostTabList()
  const { totalAnimatedHeaderHeight } = useCollapsibleHeader()
  const { getRestingOffset } = useScrollSharedValue()
  const collapseDistance = useCollapseDistance()
  const { timeframe, now } = useSessionTimeframe()
  const { hostTabs } = useHostTabs()
  const { index, subTabIndex } = useHostTabNavigator()
  const [minHeight, setMinHeight] = useState(0)
  const list = useRef<ListViewHandle>(null)
  /** The list that has had its first layout. */
  const laidOutList = useRef<ListViewHandle>(null)
  /** Where the list rests while further pages are searched for a session that can be booked. */
  const soughtFrom = useRef<number>(undefined)

  const begin = () => {
    const offset = Math.min(Math.max(0, getRestingOffset()), collapseDistance.get())
    if (offset > 0) list.current?.scrollToOffset({ offset, animated: false })
  }

  const showFirstBookable = () => {
    // The headers follow the scrolling: a list out of sight must leave them alone.
    const isShown = hostTabs[index] === HostTabs.SESSIONS && subTabIndex === 0
    if (!isShown || type || !timeframe.date?.isSame(now, 'day')) return

    const first = getFirstBookableIndex(sessions)
    const isFurtherOn = first < 0 && hasNextPage
    soughtFrom.current = isFurtherOn ? getRestingOffset() : undefined
    if (isFurtherOn) void fetchNextPage()
    else if (first > 0) {
      const viewOffset = SPACE_ABOVE - totalAnimatedHeaderHeight.get()
      list.current?.scrollToIndex({ index: first, viewOffset })
    }
  }

  const seekOn = useEffectEvent(() => {
    // Who scrolls meanwhile has found a place.
    if (soughtFrom.current === getRestingOffset()) showFirstBookable()
  })
  useEffect(() => {
    if (sessions.length > 0) seekOn()
  }, [sessions.length])

  return {
    onScroll,
    progressViewOffset,
    /** Even a short list can scroll the headers away. */
    minHeight,
    ref: (shown: ListViewHandle | null) => {
      ref(shown)
      list.current = shown
      // A browser can scroll before its first picture of the list.
      if (shown !== laidOutList.current) begin()
    },
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      // A browser measures a covered screen as nothing.
      if (nativeEvent.layout.height === 0) return
      setMinHeight(nativeEvent.layout.height + collapseDistance.get())
      if (laidOutList.current === list.current) return
      laidOutList.current = list.current
      begin()
      showFirstBookable()
    },
  }
}
