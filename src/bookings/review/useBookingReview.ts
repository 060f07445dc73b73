import { CustomerReviewStatus } from '@/api/enumerations/wire'
import { getCustomerReview } from '@/api/operations/reviews'
import { QUERY_CUSTOMER_REVIEW } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import type { ReviewSubject } from '@/api/records/reviews'

const NOTHING: ReviewSubject = { sessionBookingId: 0 }

/** The member's review of a past booking; without one nothing is asked. */
export const useBookingReview = (subject?: ReviewSubject) => {
  const {
    data: review,
    isFetching,
    isLoadingError,
    refetch,
  } = usePlavernQuery([QUERY_CUSTOMER_REVIEW, subject ?? NOTHING], getCustomerReview(subject ?? NOTHING), {
    enabled: subject !== undefined,
  })

  return {
    // A pending one has been asked for, not written.
    existingReview: review?.status === CustomerReviewStatus.PENDING ? undefined : (review ?? undefined),
    isFetchingReviewData: isFetching,
    /** Set when it isn't known whether there is one. */
    retryReview: isLoadingError ? () => void refetch() : undefined,
  }
}
