import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useAnimatedReaction } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import type { ScrollView } from 'react-native'

import { useCollapsibleHeader } from '@ui/collapsing-header/CollapsibleHeaderContext'
import { useScrollSharedValue } from '@ui/collapsing-header/ScrollSharedValueContext'
import type { ListViewHandle } from '@ui/platform/scroll/listViewTypes'
import { useTabView } from '@ui/tabs/TabView'

import { useHostTabNavigator } from './HostTabNavigatorContext'

/**
 * What a list in a host's tab takes: it moves the host's headers, is pulled from below them and begins
 * at its top whenever its tab is shown.
 */
export const useHostTabList = () => {
  const ref = useScrollUpOnTabChange()
  const { handleScroll } = useScrollSharedValue()
  const { totalAnimatedHeaderHeight } = useCollapsibleHeader()
  const [progressViewOffset, setProgressViewOffset] = useState(0)

  useAnimatedReaction(
    () => totalAnimatedHeaderHeight.get(),
    height => scheduleOnRN(setProgressViewOffset, height),
  )

  return { ref, onScroll: handleScroll, progressViewOffset }
}

/** Brings a tab's list back to its top, and the host's headers with it, whenever another tab is shown. */
const useScrollUpOnTabChange = () => {
  const list = useRef<ScrollView | ListViewHandle | null>(null)
  const { handleResetScroll } = useScrollSharedValue()
  const { route } = useTabView()
  const { index } = useHostTabNavigator()

  const scrollUp = useEffectEvent(() => {
    // First, so that the headers glide instead of following the list's jump.
    handleResetScroll()
    if (!list.current) return
    if ('scrollToOffset' in list.current) list.current.scrollToOffset({ offset: 0, animated: false })
    else list.current.scrollTo({ y: 0, animated: false })
  })

  useEffect(() => {
    scrollUp()
  }, [route?.key, index])

  return (shown: ScrollView | ListViewHandle | null) => {
    list.current = shown
  }
}
