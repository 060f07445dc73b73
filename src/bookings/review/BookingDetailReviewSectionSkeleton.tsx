/*
 * Draws a placeholder in the shape of a review: a short bar for the title, five boxes for the
 * stars and a half-width bar for the comment.
 */
import { HStack, VStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { SPACES } from '@ui/theme/spaces'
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
