/*
 * Shows the member's review of a booking as read-only stars with the comment below, or a skeleton
 * while it loads. The skeleton is exported too, because the review sheet shows it while it looks
 * for an earlier review.
 */
import { useTranslation } from 'react-i18next'

import type { CustomerReview } from '@/api/records/reviews'
import { StarRating } from '@/components/rating/StarRating'
import { TitledSection } from '@ui/cards/TitledSection'
import { repeat } from '@ui/lists/repeat'
import { HStack, VStack } from '@ui/primitives/Stack'
import { Skeleton } from '@ui/skeleton/Skeleton'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

interface BookingDetailReviewSectionProps {
  existingReview?: CustomerReview | null
  isLoading: boolean
}

export function BookingDetailReviewSection({ existingReview, isLoading }: BookingDetailReviewSectionProps) {
  const { t } = useTranslation()

  // Checked before the review itself, so that one still loading isn't taken for none.
  if (isLoading) return <BookingDetailReviewSectionSkeleton />
  // Null and undefined both mean no review, and the section leaves no title behind.
  if (!existingReview) return null
  return (
    <TitledSection title={t('Review')}>
      <StarRating rating={existingReview.grade} />
      {!!existingReview.comment && <Text>{existingReview.comment}</Text>}
    </TitledSection>
  )
}

/**
 * The five boxes stand where the stars will be.
 */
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
