/** The state of a payment transaction. */
export const PaymentStatus = {
  SUCCEEDED: 'succeeded',
  FAILED: 'failed',
  PENDING: 'pending',
  VOIDED: 'voided',
  UNPAID: 'unpaid',
  INCOMPLETE: 'incomplete',
} as const
export type PaymentStatus = (typeof PaymentStatus)[keyof typeof PaymentStatus]

/** What a payment transaction bought. */
export const PurchaseTypes = {
  MEMBERSHIP: 'membership',
  SESSION: 'session',
  APPOINTMENT: 'appointment',
  PRODUCT: 'product',
  VIDEO: 'video',
  COURSE: 'course',
  GIFT_CARD: 'gift-card',
} as const
export type PurchaseTypes = (typeof PurchaseTypes)[keyof typeof PurchaseTypes]

/** How an appointment is booked with the membership bought in the same request. */
export const AppointmentAutoBookType = {
  RESERVATION: 'reservation',
  ATTENDEE: 'attendee',
} as const
export type AppointmentAutoBookType = (typeof AppointmentAutoBookType)[keyof typeof AppointmentAutoBookType]
