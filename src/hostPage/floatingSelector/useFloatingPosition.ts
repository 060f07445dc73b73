import { useEffect } from 'react'
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { phoneSystem } from '@/platform/device/device'

const HIDDEN_POSITION = -100
/** Keeps clear of what lies at the lower end of some tabs. */
const RAISED_BY = 55
const SPACE_BELOW = 10
/** The choosers close first. */
const CLOSING_TIME_MS = 200

type FloatingPosition = { isShown: boolean; isRaised: boolean }

/** Keeps the selector above the lower end of the page, and out of it while there is nothing to choose. */
export const useFloatingPosition = ({ isShown, isRaised }: FloatingPosition) => {
  const { bottom: inset } = useSafeAreaInsets()
  const needsSpace = phoneSystem === 'android' || inset === 0
  const position = inset + (needsSpace ? SPACE_BELOW : 0) + (isRaised ? RAISED_BY : 0)
  const bottom = useSharedValue(position)

  useEffect(() => {
    if (isShown) {
      bottom.set(bottom.get() === HIDDEN_POSITION ? position : withTiming(position))
      return
    }
    const timer = setTimeout(() => bottom.set(HIDDEN_POSITION), CLOSING_TIME_MS)
    return () => clearTimeout(timer)
  }, [isShown, position, bottom])

  return useAnimatedStyle(() => ({ bottom: bottom.get() }))
}
