import { useEffect, useEffectEvent } from 'react'

import { useScrollSharedValue } from './ScrollSharedValueContext'

/** Brings the headers back when a list runs empty: it has no scroll view then that could report it. */
export const useScrollUpOnEmptyData = (isEmpty: boolean) => {
  const { handleResetScroll } = useScrollSharedValue()
  const scrollUp = useEffectEvent(handleResetScroll)

  useEffect(() => {
    if (isEmpty) scrollUp()
  }, [isEmpty])
}
