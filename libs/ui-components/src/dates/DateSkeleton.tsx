/*
 * Draws seven placeholder cells in a row, each with a small bar above a larger one, in place of a
 * week of days.
 */
import { HStack, VStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

/**
 * The numbers serve only as keys, which can be fixed because the row never changes.
 */
const WEEK = [0, 1, 2, 3, 4, 5, 6]

export function DateSkeleton() {
  return (
    <HStack justifyContent="space-evenly">
      {WEEK.map(day => (
        <DateSkeletonItem key={day} />
      ))}
    </HStack>
  )
}

export function DateSkeletonItem() {
  return (
    <VStack alignItems="center" justifyContent="center" width={44} height={52} gap={SPACES[4]}>
      <Skeleton width={26} height={8} borderRadius={RADIUS_PX.sm} />
      <Skeleton width={19} height={22} borderRadius={RADIUS_PX.sm} />
    </VStack>
  )
}
