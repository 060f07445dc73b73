import type { ComponentType, ReactElement, ReactNode, Ref } from 'react'
import type { ScrollViewProps, StyleProp, ViewStyle } from 'react-native'

/** Content for a place in a list: an element, or a component to render there. */
export type ListSlot = ReactElement | ComponentType | null

/** What the app uses of a virtualised list, on phones and in the browser alike. */
export interface ListViewProps<Item> extends Omit<ScrollViewProps, 'refreshControl' | 'children'> {
  data: readonly Item[]
  renderItem: (info: { item: Item; index: number }) => ReactNode
  keyExtractor: (item: Item, index: number) => string
  ItemSeparatorComponent?: ListSlot
  ListHeaderComponent?: ListSlot
  ListFooterComponent?: ListSlot
  numColumns?: number
  /** Style of a row of several columns. */
  columnWrapperStyle?: StyleProp<ViewStyle>
  /** The first item sits at the lower end, the next ones above it. */
  inverted?: boolean

  /** Where an item lies when that is known without rendering it. */
  getItemLayout?: (data: ArrayLike<Item> | null | undefined, index: number) => ItemLayout
  initialScrollIndex?: number
  onScrollToIndexFailed?: (info: { index: number }) => void

  /** Called when less than the threshold, in visible lengths, is left to scroll. */
  onEndReached?: () => void
  onEndReachedThreshold?: number
  onStartReached?: () => void
  onStartReachedThreshold?: number

  onRefresh?: () => void
  refreshing?: boolean
  progressViewOffset?: number

  initialNumToRender?: number
  /** These three pace the rendering on phones; the browser's list paces itself. */
  maxToRenderPerBatch?: number
  updateCellsBatchingPeriod?: number
  windowSize?: number

  ref?: Ref<ListViewHandle>
}

interface ItemLayout {
  length: number
  offset: number
  index: number
}

export interface ListViewHandle {
  scrollToOffset: (params: { offset: number; animated?: boolean }) => void
  scrollToIndex: (params: ScrollToIndexParams) => void
}

export interface ScrollToIndexParams {
  index: number
  animated?: boolean
  /** Pixels to stay before the item. */
  viewOffset?: number
  /** 0 puts the item at the start of the visible part, 1 at its end. */
  viewPosition?: number
}
