import { useTranslation } from 'react-i18next'

import { readErrorBody } from '@/api/core/errors'
import type { Fetcher } from '@/api/core/request'
import {
  deleteAppointmentReservation,
  deleteAppointmentWaitlistReservation,
} from '@/api/operations/appointments'
import {
  cancelMemberSessionBooking,
  cancelMemberSessionBookingsWaitlist,
} from '@/api/operations/sessionBookings'
import {
  QUERY_HOST_EVENTS_UPCOMING_INFINITE,
  QUERY_HOST_SESSIONS,
  QUERY_MEMBER_BOUGHT_MEMBERSHIP,
  QUERY_MEMBER_BOUGHT_MEMBERSHIPS,
  QUERY_MEMBER_BOUGHT_MEMBERSHIPS_APPOINTMENT_COMPATIBLE,
  QUERY_MEMBER_BOUGHT_MEMBERSHIPS_SESSION_COMPATIBLE,
  QUERY_MEMBER_EVENTS_UPCOMING,
  QUERY_MEMBER_EVENTS_UPCOMING_INFINITE,
  QUERY_MEMBER_SESSION,
  QUERY_MEMBER_SESSION_FULL,
} from '@/api/queries/queryKeys'
import { useInvalidateQueries } from '@/api/queries/useInvalidateQueries'
import { useSingleMutation } from '@/api/queries/useSingleMutation'
import type { AppointmentCancellationResult } from '@/api/records/appointments'
import { useToast } from '@ui/toast/toastContext'

import type { BookingCancellationPayload } from './cancellableMember'
import { translateAppointmentCancelationMessage } from './translateAppointmentCancelationMessage'
import type { Withdrawal } from './withdrawals'

/** Only an appointment's answer says anything: the host's rules may keep the booking. */
const withdraw =
  ({ kind, id, member }: Withdrawal): Fetcher<AppointmentCancellationResult | undefined> =>
  async connection => {
    const isOwn = member.id === connection.user.memberId
    switch (kind) {
      case 'session-waitlist':
        await cancelMemberSessionBookingsWaitlist(id)(connection)
        return undefined
      case 'session-booking':
        await cancelMemberSessionBooking({ sessionBookingId: id, deleteForMemberId: member.id })(connection)
        return undefined
      case 'appointment':
        return deleteAppointmentReservation({
          appointmentReservationId: id,
          deleteForMemberId: isOwn ? undefined : member.id,
        })(connection)
      case 'appointment-waitlist':
        await deleteAppointmentWaitlistReservation({ appointmentWaitlistReservationId: id })(connection)
        return undefined
    }
  }

type WithdrawnFrom = Pick<BookingCancellationPayload, 'hostId' | 'sessionId'>

/** Withdraws a booking or a waitlist place and makes stale what shows it. */
export const useWithdraw = ({ hostId, sessionId }: WithdrawnFrom) => {
  const { t } = useTranslation()
  const { showToast, showError } = useToast()
  const invalidateQueries = useInvalidateQueries()

  const tellResult = ({ kind }: Withdrawal, result: AppointmentCancellationResult | undefined) => {
    if (kind === 'appointment-waitlist') {
      showToast({
        text: t('bookingCancellation.appointmentWaitlist.successMessage', {
          defaultValue: 'Your waitlist request has been removed.',
        }),
      })
    }
    if (!result) return
    const { isCancelled, messageCode, messageSettings } = result
    if (isCancelled) showToast({ text: translateAppointmentCancelationMessage(messageCode, messageSettings) })
    else {
      const reason = translateAppointmentCancelationMessage(messageCode)
      showError(reason || t('Something went wrong. Please try again later.'))
    }
  }

  return useSingleMutation(withdraw, {
    onSuccess: (result, withdrawal) => tellResult(withdrawal, result),
    onSettled: (_, failure) => {
      // Refused, everything is as before. Without an answer it may have been done.
      if (readErrorBody(failure)) return
      // Not the appointment itself: its page is about to close, and it may be gone.
      void invalidateQueries(
        [QUERY_HOST_SESSIONS, hostId],
        ...(sessionId
          ? ([
              [QUERY_MEMBER_SESSION, sessionId],
              [QUERY_MEMBER_SESSION_FULL, sessionId],
            ] as const)
          : []),
        [QUERY_HOST_EVENTS_UPCOMING_INFINITE, hostId],
        QUERY_MEMBER_EVENTS_UPCOMING,
        QUERY_MEMBER_EVENTS_UPCOMING_INFINITE,
        QUERY_MEMBER_BOUGHT_MEMBERSHIPS_SESSION_COMPATIBLE,
        QUERY_MEMBER_BOUGHT_MEMBERSHIPS_APPOINTMENT_COMPATIBLE,
        // They may have got their credits back.
        QUERY_MEMBER_BOUGHT_MEMBERSHIPS,
        QUERY_MEMBER_BOUGHT_MEMBERSHIP,
      )
    },
  })
}
