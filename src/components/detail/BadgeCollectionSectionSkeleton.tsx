/*
 * Draws placeholders for a titled group of badges: one bar for the title and a row of count pills
 * below. Narrow and wide pills alternate by index, so the group looks like real labels of mixed
 * length.
 */
import { BadgeCollection, BadgeLoadingSkeleton } from '@ui/badges/BadgeCollection'
import { VStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

interface BadgeCollectionSectionSkeletonProps {
  count: number
  widthMin?: number
  widthMax?: number
  /** Every so manieth pill is a narrow one. */
  widthMinIndex?: number
}

/**
 * The first pill is narrow, since index 0 divides evenly. With the defaults and a count of 6 the
 * widths are 60, 100, 60, 100, 60, 100.
 */
export function BadgeCollectionSectionSkeleton({
  count,
  widthMin = 60,
  widthMax = 100,
  widthMinIndex = 2,
}: BadgeCollectionSectionSkeletonProps) {
  return (
    <VStack gap={SPACES[8]}>
      <Skeleton height={SPACES[30]} width={220} borderRadius={RADIUS_PX.full} />
      <BadgeCollection>
        {Array.from({ length: count }, (_, index) => (
          <BadgeLoadingSkeleton
            key={index}
            width={index % widthMinIndex === 0 ? widthMin : widthMax}
            marginRight={SPACES[8]}
            marginBottom={SPACES[8]}
          />
        ))}
      </BadgeCollection>
    </VStack>
  )
}
