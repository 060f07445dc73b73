/*
 * Reduces an event to what a press on its card hands on for navigation: the host, the session or
 * appointment to open, and whose booking it was. Ids that are null in the event become undefined
 * here, as the fields are optional and not nullable.
 */
import { MemberEventType } from '@/api/enumerations/wire'
import type { MemberChild } from '@/api/records/children'
import type { MemberEvent } from '@/api/records/memberEvents'

import { isSessionEvent } from './memberEventKinds'

/** Whose booking the session's detail was opened from. */
export type BookedForMember = {
  member?: MemberChild
  appointmentReservationId?: number
  sessionBookingId?: number
  roomSpotId?: number
  sessionBookingWaitlistId?: number
  placeInWaitlist?: number
}

export type EventCardPressParams = {
  hostId: number
  /**
   * Set for booked sessions and waitlist places alike; undefined for appointments.
   */
  sessionId?: number
  appointmentReservationId?: number
  hasImage: boolean
  bookedForMember: BookedForMember
}

export const getEventCardPressParams = ({ event }: { event: MemberEvent }): EventCardPressParams => {
  // An appointment request on the waitlist has no reservation to open, so it gets undefined.
  const appointmentReservationId =
    event.type === MemberEventType.APPOINTMENT ? (event.appointmentReservationId ?? undefined) : undefined

  return {
    hostId: event.host.id,
    sessionId: isSessionEvent(event) ? event.sessionId : undefined,
    appointmentReservationId,
    hasImage: Boolean(event.imageUrl),
    bookedForMember: { member: event.members[0], appointmentReservationId, ...getSessionStanding(event) },
  }
}

/**
 * A waiting member's place is passed on only if the event allows it to be shown. Appointments add
 * nothing here.
 */
const getSessionStanding = (event: MemberEvent): BookedForMember => {
  if (event.type === MemberEventType.SESSION) {
    return {
      sessionBookingId: event.sessionBookingId ?? undefined,
      roomSpotId: event.roomSpotId ?? undefined,
    }
  }
  if (event.type === MemberEventType.SESSION_WAITLIST) {
    return {
      sessionBookingWaitlistId: event.sessionBookingWaitlistId ?? undefined,
      placeInWaitlist: event.showPlaceInWaitlist ? (event.placeInWaitlist ?? undefined) : undefined,
    }
  }
  return {}
}
