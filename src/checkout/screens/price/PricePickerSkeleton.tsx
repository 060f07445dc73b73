/*
 * Holds the place of a price picker during loading, with a tall bar above a low one.
 */
import { VStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

export function PricePickerSkeleton() {
  return (
    <VStack gap={SPACES[8]}>
      <Skeleton height={SPACES[44]} borderRadius={RADIUS_PX.xl} />
      <Skeleton height={SPACES[16]} borderRadius={RADIUS_PX.xl} />
    </VStack>
  )
}
