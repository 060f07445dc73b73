/*
 * Shows skeletons during the first load and afterwards a list that fetches its own further pages.
 * The caller's query state goes through `useNextPage`, which yields the end-reached and
 * scroll-begin handlers, and through `usePullToRefresh`, which tells a pull from a refetch that
 * began by itself. The pull state feeds both the list's `isRefreshing` and the page logic, since
 * the end of a pull lets a page that brought nothing be asked for again. These hooks run on every
 * render, so they stay above the early return for loading.
 */
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { renderSlot } from '@ui/platform/scroll/renderSlot'
import { Box } from '@ui/primitives/Box'
import { Stack, VStack } from '@ui/primitives/Stack'
import { toPxValue } from '@ui/styles/px'

import { FlatList, type FlatListProps } from './FlatList'
import { InfiniteListEmptyComponent } from './ListEmptyComponent'
import { DEFAULT_LIST_ITEM_SPACING, getListPadding } from './listSpacing'
import { repeat } from './repeat'
import { END_REACHED_THRESHOLD, useNextPage } from './useNextPage'
import { usePullToRefresh } from './usePullToRefresh'

/** What a paged query tells the list that shows it. */
export interface InfiniteListPaging<Item> {
  /** The items of all loaded pages, in order. */
  data?: readonly Item[] | null
  fetchNextPage?: () => unknown
  /**
   * Absent counts as true, so a query that can end has to pass false.
   */
  hasNextPage?: boolean
  isFetchingNextPage?: boolean
  /** The first page is on its way and there is nothing to show yet. */
  isLoading?: boolean
  /** The whole list is being fetched again, whatever started that. */
  refreshing?: boolean
  onRefresh?: () => unknown
}

export interface InfiniteListProps<Item>
  extends
    InfiniteListPaging<Item>,
    Omit<FlatListProps<Item>, keyof InfiniteListPaging<Item> | 'isRefreshing'> {
  /**
   * False leaves out the end-reached handler; the scroll and pull paths can only repeat a request
   * that this handler made.
   */
  enableInfiniteScroll?: boolean
}

/** A list over a paged query: it asks for further pages itself and is refreshed by a pull. */
export function InfiniteList<Item>({
  data,
  fetchNextPage,
  hasNextPage = true,
  isFetchingNextPage = false,
  isLoading = false,
  refreshing = false,
  onRefresh,
  enableInfiniteScroll = true,
  loadingSkeleton,
  loadingSkeletonCount = 3,
  emptyComponentText,
  ListEmptyComponent,
  ListHeaderComponent,
  itemSpacing = DEFAULT_LIST_ITEM_SPACING,
  initialSpace,
  noInitialSpace,
  safeAreaBottom,
  extraBottomSpace,
  onScrollBeginDrag,
  ...props
}: InfiniteListProps<Item>) {
  const { bottom } = useSafeAreaInsets()
  const horizontal = Boolean(props.horizontal)
  // With a spacing of 12, an `extraBottomSpace` of 10 and a used inset of 34, a vertical list gets
  // 12 above, 0 at the left and 44 below.
  const padding = getListPadding(
    { itemSpacing, initialSpace, noInitialSpace, horizontal, safeAreaBottom, extraBottomSpace },
    bottom,
  )
  const { isPulled, handleRefresh } = usePullToRefresh(refreshing, onRefresh)
  // Missing data counts as zero items; a change of this count is what frees the hook to ask for
  // the next page.
  const { askForNextPage, handleScrollBegin } = useNextPage({
    itemCount: data?.length ?? 0,
    hasNextPage,
    isFetchingNextPage,
    fetchNextPage,
    isPulled,
    horizontal,
  })
  const header = renderSlot(ListHeaderComponent)

  // Loading wins over any data: no list is mounted then, so neither a pull nor the list's end can
  // start a request.
  if (isLoading) {
    return (
      <VStack paddingTop={padding.paddingTop}>
        {header}
        <Stack direction={horizontal ? 'row' : 'column'} gap={toPxValue(itemSpacing ?? 0)}>
          {repeat(loadingSkeleton, loadingSkeletonCount)}
        </Stack>
      </VStack>
    )
  }

  // `onScrollBeginDrag` is taken out of `props`, or the later spread would put the caller's
  // handler in place of this one.
  const handleScrollBeginDrag = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    handleScrollBegin(event.nativeEvent)
    onScrollBeginDrag?.(event)
  }
  // The margin has to face the items: an inverted list shows its footer above them, so the gap
  // lies under it. `horizontal` is tested first and wins over `inverted`.
  const footerSide = horizontal ? 'marginLeft' : props.inverted ? 'marginBottom' : 'marginTop'

  // The remaining props are spread last, so a caller's own `keyExtractor` replaces the key by
  // position. End-reached is unset while `data` is null, but an empty array still lets the list
  // ask.
  return (
    <FlatList
      data={data}
      keyExtractor={getPositionKey}
      itemSpacing={itemSpacing}
      onEndReached={enableInfiniteScroll && data ? askForNextPage : undefined}
      onEndReachedThreshold={END_REACHED_THRESHOLD}
      onScrollBeginDrag={handleScrollBeginDrag}
      isRefreshing={isPulled}
      onRefresh={handleRefresh}
      contentContainerStyle={padding}
      ListHeaderComponent={header}
      ListFooterComponent={
        isFetchingNextPage ? <Box {...{ [footerSide]: itemSpacing ?? 0 }}>{loadingSkeleton}</Box> : null
      }
      ListEmptyComponent={
        <>
          {header}
          {emptyComponentText ? <InfiniteListEmptyComponent text={emptyComponentText} /> : ListEmptyComponent}
        </>
      }
      {...props}
    />
  )
}

/**
 * Position keeps keys unique even if two pages hold the same record, but a row's state then
 * belongs to its place and not to its record.
 */
const getPositionKey = (_: unknown, index: number) => `item_${index}`
