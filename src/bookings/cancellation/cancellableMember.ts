import { MemberEventType } from '@/api/enumerations/wire'
import type { MemberChild } from '@/api/records/children'
import type { MemberEvent } from '@/api/records/memberEvents'
import type { GroupedHybridSession, Session } from '@/api/records/sessions'

/** An account of the member, with what can be withdrawn for it. */
export type CancellableMember = {
  member: MemberChild
  sessionBookingId?: number | null
  sessionBookingWaitlistId?: number | null
  appointmentReservationId?: number | null
  /** The server calls it a waitlist request in its lists, and a waitlist reservation when withdrawing it. */
  appointmentWaitlistId?: number | null
  /** Tells apart the two bookings that a hybrid class can hold for one person. */
  isOnline?: boolean
}

export type BookingCancellationPayload = {
  hostId: number
  /** Given where the session's own data are shown. */
  sessionId?: number
  startsAt: string
  cancellableMembers: CancellableMember[]
  /** Ends the sheet above the device's bottom inset. */
  safeAreaBottom?: boolean
}

type BookedSession = Pick<
  Session | GroupedHybridSession,
  'id' | 'onlineSessionId' | 'sessionMemberStatuses'
> & {
  inPerson?: boolean
}

/** The bookings and waitlist places that the member's accounts have on a session. */
export const getSessionCancellableMembers = (session: BookedSession): CancellableMember[] => {
  const onlineId = session.inPerson === false ? session.id : session.onlineSessionId
  return session.sessionMemberStatuses.map(
    ({ member, sessionId, sessionBookingId, sessionBookingWaitlistId }) => ({
      member,
      sessionBookingId,
      sessionBookingWaitlistId,
      isOnline: sessionId === onlineId,
    }),
  )
}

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
export const getEventCancellableMembers = (event: MemberEvent): CancellableMember[] =>
  event.members.map(member => ({ member, ...getWithdrawnId(event) }))
