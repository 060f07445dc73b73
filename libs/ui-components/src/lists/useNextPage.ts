import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react'
import type { NativeScrollEvent } from 'react-native'

export const END_REACHED_THRESHOLD = 0.1

interface NextPageInput {
  itemCount: number
  hasNextPage: boolean
  isFetchingNextPage: boolean
  fetchNextPage?: () => void
  isPulled: boolean
  horizontal: boolean
}

/**
 * Asks for one page at a time. A page that brings nothing has failed: the list's end is reported again
 * and again then, so only a pull, or a scroll that begins near the end, asks once more.
 */
export const useNextPage = ({
  itemCount,
  hasNextPage,
  isFetchingNextPage,
  fetchNextPage,
  isPulled,
  horizontal,
}: NextPageInput) => {
  const isAsked = useRef(false)
  useLayoutEffect(() => {
    isAsked.current = false
  }, [itemCount])

  const askForNextPage = () => {
    if (!hasNextPage || !fetchNextPage || isFetchingNextPage || isAsked.current) return
    isAsked.current = true
    fetchNextPage()
  }

  const askAgain = () => {
    if (!isAsked.current || isFetchingNextPage) return
    isAsked.current = false
    askForNextPage()
  }

  const wasPulled = useRef(false)
  const handlePullChange = useEffectEvent(() => {
    if (wasPulled.current && !isPulled) askAgain()
    wasPulled.current = isPulled
  })
  useEffect(() => handlePullChange(), [isPulled])

  const handleScrollBegin = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) => {
    const visible = horizontal ? layoutMeasurement.width : layoutMeasurement.height
    const left = horizontal
      ? contentSize.width - contentOffset.x - visible
      : contentSize.height - contentOffset.y - visible
    if (left <= visible * END_REACHED_THRESHOLD) askAgain()
  }

  return { askForNextPage, handleScrollBegin }
}
