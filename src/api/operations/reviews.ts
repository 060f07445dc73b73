/*
 * Reads and stores the member's review of a subject, both at one path. The read names its subject
 * in the query, the write sends the whole review as the body.
 */
import { memberPath } from '@/api/core/apiPath'
import { API_CUSTOMER_REVIEWS } from '@/api/core/pathSegments'
import { authenticatedRequest } from '@/api/core/request'
import type { CustomerReview, CustomerReviewRequest, ReviewSubject } from '@/api/records/reviews'

export const getCustomerReview = (subject: ReviewSubject) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.get<CustomerReview | '' | null>(memberPath(user, API_CUSTOMER_REVIEWS), {
      params: subject,
    })
    // A subject without a review may be answered with '' or null; both become null.
    return data || null
  })

export const submitCustomerReview = (review: CustomerReviewRequest) =>
  authenticatedRequest(async ({ api, user }) => {
    const { data } = await api.put<unknown>(memberPath(user, API_CUSTOMER_REVIEWS), review)
    return data
  })
