import { useTranslation } from 'react-i18next'

import type { CustomerReview } from '@/api/records/reviews'
import { StarRating } from '@/components/rating/StarRating'
import { VStack } from '@ui/primitives/Stack'
import { Text } from '@ui/text/Text'
import { SPACES } from '@ui/theme/spaces'

import { BookingDetailReviewSectionSkeleton } from './BookingDetailReviewSectionSkeleton'

interface BookingDetailReviewSectionProps {
  existingReview?: CustomerReview | null
  isLoading: boolean
}

export function BookingDetailReviewSection({ existingReview, isLoading }: BookingDetailReviewSectionProps) {
  const { t } = useTranslation()

  if (isLoading) return <BookingDetailReviewSectionSkeleton />
  if (!existingReview) return null
  return (
    <VStack gap={SPACES[8]}>
      <Text variant="headline" role="heading">
        {t('Review')}
      </Text>
      <StarRating rating={existingReview.grade} />
      {!!existingReview.comment && <Text>{existingReview.comment}</Text>}
    </VStack>
  )
}
