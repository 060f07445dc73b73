import { checkMemberSessionBookingCancellationStatus } from '@/api/operations/sessionBookings'
import { QUERY_MEMBER_SESSION_BOOKING_CANCELATION_STATUS } from '@/api/queries/queryKeys'
import { usePlavernQuery } from '@/api/queries/usePlavernQuery'

import type { Withdrawal } from './withdrawals'

/** Whether cancelling now counts as late. Only a session booking can be cancelled late. */
export const useLateCancellationCheck = (withdrawal?: Withdrawal) => {
  const sessionBookingId = withdrawal?.kind === 'session-booking' ? withdrawal.id : 0

  return usePlavernQuery(
    [QUERY_MEMBER_SESSION_BOOKING_CANCELATION_STATUS, sessionBookingId],
    checkMemberSessionBookingCancellationStatus({ sessionBookingId }),
    { enabled: sessionBookingId !== 0 },
  )
}
