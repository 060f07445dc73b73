import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'

import { useDebouncedValue } from '@/components/lists/useDebouncedValue'

export const DOUBLE_TAP_MS = 300

/** False for a moment after each step: the second half of a double tap would choose something in the new one. */
export const useIsAtRest = (step: string | number) => useDebouncedValue(step, DOUBLE_TAP_MS) === step

/** The same for a screen that has just come up, or come back, under the finger: there a press could cost money. */
export const useIsScreenAtRest = () => {
  const [isAtRest, setIsAtRest] = useState(false)
  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(() => setIsAtRest(true), DOUBLE_TAP_MS)
      return () => {
        clearTimeout(timer)
        setIsAtRest(false)
      }
    }, []),
  )
  return isAtRest
}
