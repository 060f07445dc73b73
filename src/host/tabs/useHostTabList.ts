import { useState } from 'react'
import { useAnimatedReaction } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

import { useCollapsibleHeader } from '@ui/collapsing-header/CollapsibleHeaderContext'
import { useScrollSharedValue } from '@ui/collapsing-header/ScrollSharedValueContext'

import { useScrollUpOnTabChange } from './useScrollUpOnTabChange'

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
