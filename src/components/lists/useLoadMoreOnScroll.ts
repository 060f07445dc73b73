import { type NativeScrollEvent, type NativeSyntheticEvent, useWindowDimensions } from 'react-native'

const END_THRESHOLD = 50
/** What a modal screen's header and footer take of the height. */
const FRAME_HEIGHT = 160

interface LoadMoreInput {
  hasMore: boolean
  isLoadingMore?: boolean
  onLoadMore: () => void
}

/** Properties of a scroll view that asks for more at its end, and at once where it isn't full yet. */
export const useLoadMoreOnScroll = ({ hasMore, isLoadingMore = false, onLoadMore }: LoadMoreInput) => {
  const { height } = useWindowDimensions()
  const loadMore = () => {
    if (hasMore && !isLoadingMore) onLoadMore()
  }

  return {
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { layoutMeasurement, contentOffset, contentSize } = nativeEvent
      if (layoutMeasurement.height + contentOffset.y >= contentSize.height - END_THRESHOLD) loadMore()
    },
    onContentSizeChange: (_width: number, contentHeight: number) => {
      if (contentHeight < height - FRAME_HEIGHT) loadMore()
    },
    scrollEventThrottle: 100,
  }
}
