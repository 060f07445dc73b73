import { useRef } from 'react'
import { type NativeScrollEvent, type NativeSyntheticEvent, useWindowDimensions } from 'react-native'

const END_THRESHOLD = 50
/** What a modal screen's header and footer take of the height. */
const FRAME_HEIGHT = 160

interface LoadMoreInput {
  /** How many items are there already. */
  itemCount: number
  hasMore: boolean
  isLoadingMore?: boolean
  onLoadMore: () => void
}

/** Properties of a scroll view that asks for more at its end, and once by itself where it isn't full yet. */
export const useLoadMoreOnScroll = ({
  itemCount,
  hasMore,
  isLoadingMore = false,
  onLoadMore,
}: LoadMoreInput) => {
  const { height } = useWindowDimensions()
  const countAskedBy = useRef(0)
  const lastOffset = useRef(0)

  const loadMore = () => {
    if (hasMore && !isLoadingMore) onLoadMore()
  }

  return {
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { layoutMeasurement, contentOffset, contentSize } = nativeEvent
      // A list that gets shorter, as when a skeleton leaves, scrolls too, but never down.
      const isGoingDown = contentOffset.y > lastOffset.current
      lastOffset.current = contentOffset.y
      const isAtEnd = layoutMeasurement.height + contentOffset.y >= contentSize.height - END_THRESHOLD
      if (isGoingDown && isAtEnd) loadMore()
    },
    onContentSizeChange: (_width: number, contentHeight: number) => {
      // Its size also changes when more could not be loaded: only more items are worth another try.
      if (contentHeight >= height - FRAME_HEIGHT || itemCount <= countAskedBy.current) return
      countAskedBy.current = itemCount
      loadMore()
    },
    scrollEventThrottle: 100,
  }
}
