import type { MemberEventType, SessionType } from '@/api/enumerations/wire'

import type { MemberChild } from './children'
import type { Teacher } from './hosts'
import type { CustomerReview } from './reviews'

type MemberEventBase = {
  name: string
  startsAt: string
  endsAt: string
  durationMinutes: number
  imageUrl: string | null
  host: { id: number; profileImage: string }
  /** The accounts the booking is for. */
  members: MemberChild[]
  location: string
  /** -1: the venue is assigned later. */
  locationId: number
  customerReviews: CustomerReview[]
  placeInWaitlist: number | null
  /** The host lets members see their place. */
  showPlaceInWaitlist: boolean
}

/** A booked session, or a place on a session's waitlist. */
export type SessionMemberEvent = MemberEventBase & {
  type: typeof MemberEventType.SESSION | typeof MemberEventType.SESSION_WAITLIST
  sessionType: SessionType
  inPerson: boolean
  /** Null while nobody is named. */
  teacher: Teacher | null
  sessionId: number
  sessionBookingId: number | null
  sessionBookingWaitlistId: number | null
  roomSpotId: number | null
  isLateCancelled: boolean
}

/** A booked appointment, or a place on the appointment waitlist. */
export type AppointmentMemberEvent = MemberEventBase & {
  type: typeof MemberEventType.APPOINTMENT | typeof MemberEventType.APPOINTMENT_WAITLIST
  teachers: Teacher[]
  appointmentReservationId: number | null
  appointmentWaitlistRequestId: number | null
  isPaid: boolean
  isDepositPaid: boolean
}

/** One entry of the member's bookings. */
export type MemberEvent = SessionMemberEvent | AppointmentMemberEvent
