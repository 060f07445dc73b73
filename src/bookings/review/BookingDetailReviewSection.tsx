import { useTranslation } from 'react-i18next'

import type { CustomerReview } from '@/api/records/reviews'
import { StarRating } from '@/components/rating/StarRating'
import { TitledSection } from '@ui/cards/TitledSection'
import { Text } from '@ui/text/Text'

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
    <TitledSection title={t('Review')}>
      <StarRating rating={existingReview.grade} />
      {!!existingReview.comment && <Text>{existingReview.comment}</Text>}
    </TitledSection>
  )
}
