import type { AppointmentReservation } from '@/api/records/appointments'
import type { MemberAccount } from '@/api/records/children'

type BookedMembersInput = {
  appointment: Pick<AppointmentReservation, 'attendeeIds'>
  /** Those for whom the member looks at this host. */
  childIds: readonly number[]
  accounts: readonly MemberAccount[]
}

/** The member's accounts that attend, in the reservation's order. */
export const getBookedMembers = ({ appointment, childIds, accounts }: BookedMembersInput) =>
  appointment.attendeeIds.flatMap(attendeeId =>
    accounts.filter(
      ({ id, isChildAccount }) => id === attendeeId && (!isChildAccount || childIds.includes(id)),
    ),
  )
