/*
 * Holds the place of a loading host: in a height of 84, a circle of 64 sits at the top and the
 * name's bar at the bottom.
 */
import { VStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

/** As high as a host of the row. */
export function HostSelectorSkeletonItem() {
  return (
    <VStack height={84} alignItems="center" justifyContent="space-between">
      <Skeleton width={64} height={64} borderRadius={RADIUS_PX.full} />
      <Skeleton width={56} height={SPACES[12]} borderRadius={RADIUS_PX.full} />
    </VStack>
  )
}
