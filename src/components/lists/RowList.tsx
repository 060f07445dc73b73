/*
 * Joins the pages of a query into one run of rows for `PagedList`, with lines between them and ten
 * placeholder rows while loading. The caller's properties are spread last, so they win over these
 * defaults.
 */
import { ListItemLineSeparator } from '@ui/lists/ListItemLineSeparator'
import { Box } from '@ui/primitives/Box'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { PagedList, type PagedListProps } from './PagedList'

interface RowListProps<Item> extends Omit<PagedListProps<Item>, 'items'> {
  query: PagedListProps<Item>['query'] & { data?: { pages: { payload: Item[] }[] } }
}

/** A paged list of plain rows with a line between them. */
export function RowList<Item>({ query, ...list }: RowListProps<Item>) {
  // Pages of [a, b] and [c] become a, b, c. Before the first page there is no `data`, and the
  // items stay undefined.
  return (
    <PagedList
      query={query}
      items={query.data?.pages.flatMap(({ payload }) => payload)}
      ItemSeparatorComponent={ListItemLineSeparator}
      itemSpacing={0}
      loadingSkeleton={<RowSkeleton />}
      loadingSkeletonCount={10}
      {...list}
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
