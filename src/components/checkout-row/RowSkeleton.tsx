import { Box } from '@ui/primitives/Box'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

/** Stands for a row while its data loads. */
export function RowSkeleton() {
  return (
    <Box paddingH={SPACES[16]}>
      <Skeleton height={SPACES[44]} borderRadius={RADIUS_PX.xl} />
    </Box>
  )
}
