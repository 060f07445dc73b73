import { MemberEventType } from '@/api/enumerations/wire'
import type { MemberEvent, SessionMemberEvent } from '@/api/records/memberEvents'

export const isSessionEvent = (event: MemberEvent): event is SessionMemberEvent =>
  event.type === MemberEventType.SESSION || event.type === MemberEventType.SESSION_WAITLIST

/** The id of the booking or of the waitlist place, whichever the entry is. */
export const getEventId = ({ event }: { event: MemberEvent }) => {
  switch (event.type) {
    case MemberEventType.SESSION:
      return event.sessionBookingId
    case MemberEventType.SESSION_WAITLIST:
      return event.sessionBookingWaitlistId
    case MemberEventType.APPOINTMENT:
      return event.appointmentReservationId
    case MemberEventType.APPOINTMENT_WAITLIST:
      return event.appointmentWaitlistRequestId
  }
}

/** Tells the entries of a list apart: a booking and an appointment can have the same id. */
export const getEventKey = ({ event }: { event: MemberEvent }) =>
  `${event.type}-${getEventId({ event })}-${event.startsAt}`
