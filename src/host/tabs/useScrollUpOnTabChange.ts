import { useEffect, useEffectEvent, useRef } from 'react'
import type { ScrollView } from 'react-native'

import { useHostTabNavigator } from './HostTabNavigatorContext'
import { useScrollSharedValue } from '@ui/collapsing-header/ScrollSharedValueContext'
import type { ListViewHandle } from '@ui/platform/scroll/listViewTypes'
import { useTabView } from '@ui/tabs/TabView'

/** Brings a tab's list back to its top, and the host's headers with it, whenever another tab is shown. */
export const useScrollUpOnTabChange = () => {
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
