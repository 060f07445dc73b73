/*
 * Draws the placeholder of the review section: a narrow bar, five evenly spread squares and a
 * wider bar, with nothing to press.
 */
import { HStack, Skeleton, SPACES, VStack } from '@ui'
import { repeat } from '@ui/lists/repeat'

export function BookingDetailReviewSectionSkeleton() {
  return (
    <VStack gap={SPACES[8]}>
      <Skeleton height={SPACES[22]} width="20%" />
      <HStack justifyContent="space-around">
        {repeat(<Skeleton height={SPACES[28]} width={SPACES[28]} />, 5)}
      </HStack>
      <Skeleton height={SPACES[22]} width="50%" />
    </VStack>
  )
}
