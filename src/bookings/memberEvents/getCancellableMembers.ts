/*
 * Lists who can be withdrawn from an entry, pairing each of its members with the one id that the
 * entry's type calls for. Two members on session booking 90 give two records, both with
 * sessionBookingId 90.
 */
import { MemberEventType } from '@/api/enumerations/wire'
import type { MemberEvent } from '@/api/records/memberEvents'
import type { CancellableMember } from '@/bookings/cancellation/cancellableMember'

/**
 * Sets a single id, so a waitlist place is never passed on as a booking.
 */
const getWithdrawnId = (event: MemberEvent): Omit<CancellableMember, 'member'> => {
  switch (event.type) {
    case MemberEventType.SESSION:
      return { sessionBookingId: event.sessionBookingId }
    case MemberEventType.SESSION_WAITLIST:
      return { sessionBookingWaitlistId: event.sessionBookingWaitlistId }
    case MemberEventType.APPOINTMENT:
      return { appointmentReservationId: event.appointmentReservationId }
    case MemberEventType.APPOINTMENT_WAITLIST:
      return { appointmentWaitlistId: event.appointmentWaitlistRequestId }
  }
}

/** All accounts of one entry share its id. */
export const getCancellableMembers = (event: MemberEvent): CancellableMember[] =>
  event.members.map(member => ({ member, ...getWithdrawnId(event) }))
