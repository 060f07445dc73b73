/*
 * Sends the cancel request that fits the kind of withdrawal, and checks afterwards from the
 * member's coming events whether it is gone. `onlyOnce` receives both halves, which take the same
 * arguments and each give a fetcher that waits for a connection. The check needs the host and
 * session, the request only the withdrawal itself.
 */
import { onlyOnce } from '@/api/clients/onlyOnce'
import type { Fetcher } from '@/api/core/request'
import { MemberEventsType } from '@/api/enumerations/memberEvents'
import { CursorPaginationSort } from '@/api/enumerations/wire'
import {
  deleteAppointmentReservation,
  deleteAppointmentWaitlistReservation,
} from '@/api/operations/appointments'
import { getMemberEvents } from '@/api/operations/memberEvents'
import {
  cancelMemberSessionBooking,
  cancelMemberSessionBookingsWaitlist,
} from '@/api/operations/sessionBookings'
import type { AppointmentCancellationResult } from '@/api/records/appointments'

import { type BookingCancellationPayload, getEventCancellableMembers } from './cancellableMember'
import { listWithdrawals, type Withdrawal } from './withdrawals'

/**
 * Neither id goes into a cancel request. `hostId` narrows the events that the check loads, and
 * `sessionId` finds a waitlist place that has turned into a booking.
 */
export type WithdrawnFrom = Pick<BookingCancellationPayload, 'hostId' | 'sessionId'>
type WithdrawArgs = { withdrawal: Withdrawal } & WithdrawnFrom

/**
 * Both the page size and the limit of what one page can prove, so the two uses below must stay the
 * same number.
 */
const MOST_BOOKINGS = 100

/** Whether the booking is no longer among the coming ones. */
const isWithdrawn =
  ({ withdrawal: { key, kind, member }, hostId, sessionId }: WithdrawArgs): Fetcher<boolean> =>
  async connection => {
    // The member's own events are asked for by leaving `childMemberIds` out; for anybody else the
    // list holds just that one id.
    const { payload } = await getMemberEvents({
      type: MemberEventsType.UPCOMING,
      hostIds: [hostId],
      childMemberIds: member.id === connection.user.memberId ? undefined : [member.id],
      sort: CursorPaginationSort.ASC,
      pageSize: MOST_BOOKINGS,
    })(connection)
    // Keys alone would miss a promotion: `2-session-waitlist-6` may have become
    // `2-session-booking-9`, which looks withdrawn. For a session waitlist place, the same person
    // in the same session therefore still counts as booked.
    const isBooked = payload.events.some(
      event =>
        event.members.some(({ id }) => id === member.id) &&
        // A waitlist place can have become a booking.
        ((kind === 'session-waitlist' && 'sessionId' in event && event.sessionId === sessionId) ||
          listWithdrawals(getEventCancellableMembers(event)).some(other => other.key === key)),
    )
    // A full page may have cut off later events. With 99 events and no match the answer is true;
    // with 100 and no match it is false, because the booking could be further on.
    return !isBooked && payload.events.length < MOST_BOOKINGS
  }

/** Only an appointment's answer says anything: the host's rules may keep the booking. */
export const withdraw = onlyOnce(
  ({ withdrawal: { kind, id, member } }: WithdrawArgs): Fetcher<AppointmentCancellationResult | undefined> =>
    async connection => {
      // Matters for an appointment only: a session booking names its member in every case, and the
      // waitlist requests carry nothing but the id of the place.
      const isOwn = member.id === connection.user.memberId
      switch (kind) {
        case 'session-waitlist':
          await cancelMemberSessionBookingsWaitlist(id)(connection)
          return undefined
        case 'session-booking':
          await cancelMemberSessionBooking({ sessionBookingId: id, deleteForMemberId: member.id })(connection)
          return undefined
        case 'appointment':
          // Handed on as it is, since the caller must read `isCancelled` from it.
          return deleteAppointmentReservation({
            appointmentReservationId: id,
            deleteForMemberId: isOwn ? undefined : member.id,
          })(connection)
        case 'appointment-waitlist':
          await deleteAppointmentWaitlistReservation({ appointmentWaitlistReservationId: id })(connection)
          return undefined
      }
    },
  isWithdrawn,
)
