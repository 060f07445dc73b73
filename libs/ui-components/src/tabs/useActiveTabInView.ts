/*
 * Keeps measurements in refs, so that storing them renders nothing, and scrolls when a layout or
 * the active index changes.
 */
import { useEffect, useEffectEvent, useRef } from 'react'
import type { LayoutChangeEvent, LayoutRectangle, ScrollView } from 'react-native'

/** Scrolls a row of tabs that is wider than the screen to the active one. */
export const useActiveTabInView = (activeIndex: number) => {
  const scrollView = useRef<ScrollView>(null)
  const visibleWidth = useRef(0)
  const tabs = useRef(new Map<number, LayoutRectangle>())

  const showActiveTab = (animated: boolean) => {
    const tab = tabs.current.get(activeIndex)
    // Layouts may arrive in either order; the later one does the scrolling.
    if (!tab || visibleWidth.current === 0) return
    // Centres the tab: at 300, 80 wide, in a view of 320, it gives 300 + 40 - 160 = 180. Near the
    // start it stops at 0.
    const x = Math.max(0, tab.x + tab.width / 2 - visibleWidth.current / 2)
    scrollView.current?.scrollTo({ x, animated })
  }
  const followActiveTab = useEffectEvent(() => showActiveTab(true))
  useEffect(() => followActiveTab(), [activeIndex])

  const handleLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    visibleWidth.current = nativeEvent.layout.width
    showActiveTab(false)
  }
  const handleTabLayout = (index: number, { nativeEvent }: LayoutChangeEvent) => {
    tabs.current.set(index, nativeEvent.layout)
    if (index === activeIndex) showActiveTab(false)
  }
  return { scrollView, handleLayout, handleTabLayout }
}
