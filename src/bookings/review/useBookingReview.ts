import { CustomerReviewStatus } from '@/api/enumerations/wire'
import { getCustomerReview } from '@/api/operations/reviews'
import { QUERY_CUSTOMER_REVIEW } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'
import type { CustomerReview, ReviewSubject } from '@/api/records/reviews'

const NOTHING: ReviewSubject = { sessionBookingId: 0 }

// A pending one has been asked for, not written.
const skipPending = (review: CustomerReview | null) =>
  review?.status === CustomerReviewStatus.PENDING ? null : review

/** What the member has written of a past booking; without a booking nothing is asked. */
export const useWrittenReview = (subject?: ReviewSubject) =>
  usePlavernQuery([QUERY_CUSTOMER_REVIEW, subject ?? NOTHING], getCustomerReview(subject ?? NOTHING), {
    enabled: subject !== undefined,
    select: skipPending,
  })

/** The same for a page that offers to write or to change it. */
export const useBookingReview = (subject?: ReviewSubject) => {
  const { data: review, isFetching, isLoadingError, refetch } = useWrittenReview(subject)

  return {
    existingReview: review ?? undefined,
    isFetchingReviewData: isFetching,
    /** Set when it isn't known whether there is one. */
    retryReview: isLoadingError ? () => void refetch() : undefined,
  }
}
