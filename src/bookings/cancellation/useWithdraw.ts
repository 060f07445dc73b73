/*
 * Carries out one chosen withdrawal for one event and tells the member how it went. The hook's
 * arguments fix the host, session and start time, while the withdrawal itself comes with each call
 * to the mutation. A success forgets the payment doubt for that booking and then picks a message
 * by kind; settling marks the lists, the session and the memberships stale whether or not the
 * request worked.
 */
import { useTranslation } from 'react-i18next'

import { useAuth } from '@/api/auth/AuthContext'
import { paymentsInDoubt } from '@/api/clients/paymentsInDoubt'
import { CancellationMessageCode } from '@/api/enumerations/wire'
import {
  QUERIES_OF_BOUGHT_MEMBERSHIPS,
  QUERY_HOST_EVENTS_UPCOMING_INFINITE,
  QUERY_HOST_SESSIONS,
  QUERY_MEMBER_EVENTS_UPCOMING,
  QUERY_MEMBER_EVENTS_UPCOMING_INFINITE,
  QUERY_MEMBER_SESSION,
  QUERY_MEMBER_SESSION_FULL,
} from '@/api/queries/queryKeys'
import { useInvalidateQueries } from '@/api/queries/useInvalidateQueries'
import { useSingleMutation } from '@/api/queries/useSingleMutation'
import type { AppointmentCancellationResult } from '@/api/records/appointments'
import { useToast } from '@ui/toast/toastContext'

import { translateAppointmentCancelationMessage } from './translateAppointmentCancelationMessage'
import { withdraw, type WithdrawnFrom } from './withdraw'
import type { Withdrawal } from './withdrawals'

/**
 * Has the same three fields that are read from a real answer, so both take the same path below.
 * `messageSettings` is undefined, so the message is built from the code alone.
 */
const FOUND_CANCELLED = {
  isCancelled: true,
  messageCode: CancellationMessageCode.CANCELED,
  messageSettings: undefined,
}

/** Withdraws a booking or a waitlist place and makes stale what shows it. */
export const useWithdraw = ({ hostId, sessionId, startsAt }: WithdrawnFrom & { startsAt: string }) => {
  const { t } = useTranslation()
  const { memberId } = useAuth().user
  const { showToast, showError } = useToast()
  const invalidateQueries = useInvalidateQueries()

  // A session booking or session waitlist place passes both checks without any message from here.
  // An appointment waitlist place gets a fixed text, and only an appointment looks at `result`.
  const tellResult = ({ kind }: Withdrawal, result: AppointmentCancellationResult | undefined) => {
    if (kind === 'appointment-waitlist') {
      showToast({
        text: t('bookingCancellation.appointmentWaitlist.successMessage', {
          defaultValue: 'Your waitlist request has been removed.',
        }),
      })
    }
    if (kind !== 'appointment') return
    // Without an answer it was found cancelled.
    const { isCancelled, messageCode, messageSettings } = result ?? FOUND_CANCELLED
    // A request that succeeded is not yet a cancellation: the answer can carry `isCancelled`
    // false, and that has to show as an error although `onSuccess` is running.
    if (isCancelled) showToast({ text: translateAppointmentCancelationMessage(messageCode, messageSettings) })
    else {
      const reason = translateAppointmentCancelationMessage(messageCode)
      // `||` also catches an empty translation, so the error never appears without words.
      showError(reason || t('Something went wrong. Please try again later.'))
    }
  }

  return useSingleMutation((withdrawal: Withdrawal) => withdraw({ withdrawal, hostId, sessionId }), {
    onSuccess: (result, withdrawal) => {
      // Found by the signed-in account, the host and the start time, not by the withdrawal's id or
      // its member.
      paymentsInDoubt.forgetBooking({ memberId, hostId }, startsAt)
      tellResult(withdrawal, result)
    },
    // Refused or not, the records know best. Not the appointment itself: its page is about to close, and it may be
    // gone.
    onSettled: () =>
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
        // They may have got their credits back.
        ...QUERIES_OF_BOUGHT_MEMBERSHIPS,
      ),
  })
}
