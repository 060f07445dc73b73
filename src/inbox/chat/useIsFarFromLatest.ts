import { useState } from 'react'
import { useWindowDimensions } from 'react-native'
import { useAnimatedReaction, useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

/** Whether the member has scrolled more than a window's height away from the list's beginning. */
export const useIsFarFromLatest = () => {
  const { height } = useWindowDimensions()
  const scrolled = useSharedValue(0)
  const [isFar, setIsFar] = useState(false)

  const handleScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    // A browser counts downwards in a list that is rendered from below.
    scrolled.set(Math.abs(contentOffset.y))
  })
  useAnimatedReaction(
    () => scrolled.get() > height,
    (isNowFar, wasFar) => {
      if (isNowFar !== wasFar) scheduleOnRN(setIsFar, isNowFar)
    },
  )

  return { isFar, handleScroll }
}
