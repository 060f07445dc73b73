import type { ReactNode } from 'react'

import { LoadFailed } from '@/components/states/LoadFailed'
import { InfiniteList, type InfiniteListProps } from '@ui/lists/InfiniteList'
import { ListItemLineSeparator } from '@ui/lists/ListItemLineSeparator'
import { Box } from '@ui/primitives/Box'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { toListPaging } from './toListPaging'

type PagedQuery<Item> = Parameters<typeof toListPaging>[0] & {
  data?: { pages: { payload: Item[] }[] }
  isLoadingError: boolean
}

interface RowListProps<Item> extends Pick<
  InfiniteListProps<Item>,
  'keyExtractor' | 'renderItem' | 'ListHeaderComponent' | 'onScroll' | 'progressViewOffset' | 'ref'
> {
  query: PagedQuery<Item>
  emptyText: string
}

/** A paged list of plain rows with a line between them. */
export function RowList<Item>({ query, emptyText, ...list }: RowListProps<Item>) {
  const failed: ReactNode = query.isLoadingError && <LoadFailed onRetry={() => void query.refetch()} />

  return (
    <InfiniteList
      {...toListPaging(query)}
      {...list}
      data={query.data?.pages.flatMap(({ payload }) => payload)}
      ItemSeparatorComponent={ListItemLineSeparator}
      itemSpacing={0}
      loadingSkeleton={<RowSkeleton />}
      loadingSkeletonCount={10}
      ListEmptyComponent={failed}
      emptyComponentText={failed ? undefined : emptyText}
      safeAreaBottom
    />
  )
}

function RowSkeleton() {
  return (
    <Box padding={SPACES[16]} backgroundColor={COLORS.white}>
      <Skeleton height={SPACES[20]} width="70%" borderRadius={RADIUS_PX.full} />
    </Box>
  )
}
