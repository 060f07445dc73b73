/*
 * Draws three placeholder bars, each followed by a separator, in the place of a table that is
 * loading. Only the outer corners of the first and last bar are rounded, like the ends of the real
 * table.
 */
import type { BoxProps } from '@ui/primitives/Box'
import { VStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { createStyles } from '@ui/styles/createStyles'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { RowSeparator, type RowSeparatorProps } from './RowSeparator'

interface TableViewSkeletonProps extends BoxProps {
  separatorLeftMargin?: RowSeparatorProps['separatorLeftMargin']
}

export function TableViewSkeleton({ separatorLeftMargin, ...box }: TableViewSkeletonProps) {
  // The `undefined` entry is the middle bar, which has no rounded corners. The list never changes,
  // so indexes serve as keys.
  return (
    <VStack {...box}>
      {[styles.first, undefined, styles.last].map((corners, index) => (
        <VStack key={index} height={SPACES[30]}>
          <Skeleton flex={1} height="auto" style={corners} />
          <RowSeparator separatorLeftMargin={separatorLeftMargin} />
        </VStack>
      ))}
    </VStack>
  )
}

const styles = createStyles({
  first: { borderTopLeftRadius: RADIUS_PX.xl, borderTopRightRadius: RADIUS_PX.xl },
  last: { borderBottomLeftRadius: RADIUS_PX.xl, borderBottomRightRadius: RADIUS_PX.xl },
})
