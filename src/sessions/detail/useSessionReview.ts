import { CustomerReviewStatus } from '@/api/enumerations/wire'
import { getCustomerReview } from '@/api/operations/reviews'
import { QUERY_CUSTOMER_REVIEW } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'

/** The member's review of a booking; without a booking id nothing is asked. */
export const useSessionReview = (sessionBookingId = 0) => {
  const { data: review, isFetching } = usePlavernQuery(
    [QUERY_CUSTOMER_REVIEW, sessionBookingId],
    getCustomerReview({ sessionBookingId }),
    { enabled: sessionBookingId !== 0 },
  )

  return {
    // A pending one has been asked for, not written.
    existingReview: review?.status === CustomerReviewStatus.PENDING ? undefined : (review ?? undefined),
    isFetchingReviewData: isFetching,
  }
}
