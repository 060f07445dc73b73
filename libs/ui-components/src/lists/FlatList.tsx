/*
 * Shows one of three things with the same padding: placeholders while loading, a text or card when
 * there is no data, or the list itself. Loading is tested first, so it hides data that is already
 * present. Rows are wrapped in a boundary that receives the fault handler found in context.
 */
import { type ReactNode, type Ref, use } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { ListView } from '@ui/platform/scroll/ListView'
import type { ListViewHandle, ListViewProps } from '@ui/platform/scroll/listViewTypes'
import { Box } from '@ui/primitives/Box'
import { Stack, VStack } from '@ui/primitives/Stack'
import { toPxValue } from '@ui/styles/px'

import { InfiniteListEmptyComponent } from './ListEmptyComponent'
import { ItemFaultContext, ListItemBoundary } from './ListItemBoundary'
import { DEFAULT_LIST_ITEM_SPACING, getListPadding, type ListSpacing } from './listSpacing'
import { repeat } from './repeat'

export interface FlatListProps<Item>
  extends
    ListSpacing,
    Omit<ListViewProps<Item>, keyof ListSpacing | 'data' | 'keyExtractor' | 'refreshing' | 'ref'> {
  /**
   * Null, undefined and an empty array are treated alike, as an empty list.
   */
  data?: readonly Item[] | null
  /**
   * Replaces the default key, which is the item's `key`, then its `id`, then its index.
   */
  keyExtractor?: ListViewProps<Item>['keyExtractor']
  isLoading?: boolean
  /** One placeholder item, rendered `loadingSkeletonCount` times while loading. */
  loadingSkeleton?: ReactNode
  loadingSkeletonCount?: number
  isRefreshing?: boolean
  ListEmptyComponent?: ReactNode
  /** Shown in place of `ListEmptyComponent`. */
  emptyComponentText?: string
  /**
   * Attached to the list view alone, so it holds no handle while the placeholders or the empty
   * state are shown.
   */
  ref?: Ref<ListViewHandle>
}

/** A list with even gaps, placeholders while it loads and a text or card when it is empty. */
export function FlatList<Item>({
  data,
  isLoading = false,
  loadingSkeleton,
  loadingSkeletonCount = 3,
  isRefreshing = false,
  ListEmptyComponent,
  emptyComponentText,
  itemSpacing = DEFAULT_LIST_ITEM_SPACING,
  initialSpace,
  noInitialSpace,
  horizontal = false,
  safeAreaBottom,
  extraBottomSpace,
  renderItem,
  ref,
  ...props
}: FlatListProps<Item>) {
  const { bottom } = useSafeAreaInsets()
  const handleFault = use(ItemFaultContext)
  // An `itemSpacing` of null means no gap: no separator in the list and a gap of 0 between
  // placeholders. Leaving it undefined picks the default instead.
  const spacing = { itemSpacing, initialSpace, noInitialSpace, horizontal, safeAreaBottom, extraBottomSpace }
  const leadingPadding = getListPadding(spacing, bottom)
  // The right padding copies the left one, so that the sides match. All three states use this
  // object, which keeps content from jumping when loading ends.
  const padding = { ...leadingPadding, paddingRight: leadingPadding.paddingLeft }

  if (isLoading) {
    return (
      <Stack direction={horizontal ? 'row' : 'column'} gap={toPxValue(itemSpacing ?? 0)} {...padding}>
        {repeat(loadingSkeleton, loadingSkeletonCount)}
      </Stack>
    )
  }
  if (!data?.length) {
    return (
      <VStack {...padding}>
        {emptyComponentText ? <InfiniteListEmptyComponent text={emptyComponentText} /> : ListEmptyComponent}
      </VStack>
    )
  }
  // `props` is spread last, so a caller can override the key extractor and the batch sizes, but
  // not the props taken out above.
  return (
    <ListView
      ref={ref}
      data={data}
      renderItem={info => <ListItemBoundary {...info} renderItem={renderItem} onFault={handleFault} />}
      keyExtractor={getOwnKey}
      horizontal={horizontal}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      ItemSeparatorComponent={itemSpacing === null ? null : <ListItemSeparator size={itemSpacing} />}
      refreshing={isRefreshing}
      contentContainerStyle={padding}
      initialNumToRender={5}
      maxToRenderPerBatch={5}
      updateCellsBatchingPeriod={100}
      windowSize={11}
      {...props}
    />
  )
}

/** The gap between two items, whichever way the list runs. */
export function ListItemSeparator({ size }: { size: number }) {
  // A square works for both directions: a column uses its height, a row its width.
  return <Box width={size} height={size} />
}

const getOwnKey = (item: unknown, index: number) => {
  // `Object()` turns null or undefined into an empty object and wraps primitives, so reading the
  // two fields cannot throw for them.
  const { key, id } = Object(item) as { key?: unknown; id?: unknown }
  // With `??` an id of 0 is kept and gives '0'. A plain string such as 'a' at index 3 has neither
  // field and gives '3', so its key follows the position, not the content.
  return String(key ?? id ?? index)
}
