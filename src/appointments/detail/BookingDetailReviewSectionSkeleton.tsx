/*
 * Holds the place of the review section with grey shapes: a title, a row of stars and a line of
 * text.
 */
import { HStack, Skeleton, SPACES, VStack } from '@ui'

/**
 * The numbers serve as keys.
 */
const STARS = [1, 2, 3, 4, 5]

export function BookingDetailReviewSectionSkeleton() {
  return (
    <VStack gap={SPACES[8]}>
      <Skeleton height={SPACES[22]} width="20%" />
      <HStack justifyContent="space-around">
        {STARS.map(star => (
          <Skeleton key={star} height={SPACES[28]} width={SPACES[28]} />
        ))}
      </HStack>
      <Skeleton height={SPACES[22]} width="50%" />
    </VStack>
  )
}
