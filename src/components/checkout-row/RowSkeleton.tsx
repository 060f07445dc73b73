import { Box, RADIUS_PX, Skeleton, SPACES } from '@ui'

/** Stands for a row while its data loads. */
export function RowSkeleton() {
  return (
    <Box paddingH={SPACES[16]}>
      <Skeleton height={SPACES[44]} borderRadius={RADIUS_PX.xl} />
    </Box>
  )
}
