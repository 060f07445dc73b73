import type { CustomerReviewStatus } from '@/api/enumerations/wire'

/** The member's review of a session booking or an appointment. */
export type CustomerReview = {
  status: CustomerReviewStatus
  /** 1 to 5 stars. */
  grade: number
  comment: string
}

export type ReviewSubject = { sessionBookingId: number } | { appointmentReservationId: number }

export type CustomerReviewRequest = ReviewSubject & { grade: number; comment: string }
