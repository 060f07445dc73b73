/*
 * Maps an entry's type, and the kind of list it stands in, to the state that sets the card's
 * button. The start time plays no part.
 */
import { MemberEventStateType, MemberEventType } from '@/api/enumerations/wire'
import type { MemberEvent } from '@/api/records/memberEvents'

type EventStateInput = {
  event: MemberEvent
  /** The entry stands in a list of past bookings. */
  isAttendedEventsOnly?: boolean
}

export const getEventState = ({
  event,
  isAttendedEventsOnly = false,
}: EventStateInput): MemberEventStateType | undefined => {
  switch (event.type) {
    case MemberEventType.SESSION:
      // Comes before the list check, so a late cancellation keeps its own state among past
      // bookings instead of becoming CLOSED.
      if (event.isLateCancelled) return MemberEventStateType.LATE_CANCELED
      return isAttendedEventsOnly ? MemberEventStateType.CLOSED : MemberEventStateType.BOOKED
    case MemberEventType.APPOINTMENT:
      return isAttendedEventsOnly ? MemberEventStateType.CLOSED : MemberEventStateType.BOOKED
    case MemberEventType.SESSION_WAITLIST:
    case MemberEventType.APPOINTMENT_WAITLIST:
      return isAttendedEventsOnly ? MemberEventStateType.CLOSED : MemberEventStateType.WAITLIST_BOOKED
  }
}
