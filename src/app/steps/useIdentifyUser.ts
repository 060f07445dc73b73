/*
 * Passes the signed-in member to error reporting, and the member's hosts to analytics once they
 * have loaded.
 */
import { useEffect } from 'react'

import { useAuth } from '@/api/auth/AuthContext'
import { useMemberHosts } from '@/host/memberHosts/MemberHostsContext'
import { analytics } from '@/platform/analytics/analytics'
import { errorReporting } from '@/platform/error-reporting/errorReporting'

/** Error reports and analytics know whose they are. */
export const useIdentifyUser = () => {
  const { user } = useAuth()
  const { hostIds, isHostSuccess } = useMemberHosts()
  const { id, email, memberId } = user
  // A text compares by value, so a new array with the same ids doesn't run the effect again: [3,
  // 7] gives '3,7', which is split back into numbers below. No hosts give '', which skips the
  // call.
  const hostIdsText = hostIds.join()

  useEffect(() => errorReporting.setUser({ id, email, memberId }), [id, email, memberId])

  useEffect(() => {
    if (isHostSuccess && hostIdsText)
      analytics.identifyMixpanelUser(memberId, hostIdsText.split(',').map(Number))
  }, [isHostSuccess, hostIdsText, memberId])
}
