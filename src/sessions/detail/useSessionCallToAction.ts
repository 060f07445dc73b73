/*
 * Collects what the session detail context knows about one session and hands it to
 * getSessionCallToAction with the translation function. The choice is made there; this hook adds
 * no rule of its own.
 */
import { useHostTranslation } from '@/host/wording/useHostTranslation'

import { getSessionCallToAction } from './getSessionCallToAction'
import { useSessionDetail } from './SessionDetailContext'

export const useSessionCallToAction = () => {
  const { t } = useHostTranslation()
  const { basicSession, sessionState, existingReview, isInPast, bookedForMembers, waitlistMembers } =
    useSessionDetail()

  // Lists and records become plain yes or no here: a single booked or waitlisted member is enough.
  return getSessionCallToAction(
    {
      state: sessionState,
      sessionType: basicSession.type,
      isInPast,
      hasExistingReview: !!existingReview,
      isBookedIntoSession: bookedForMembers.length > 0,
      isBookedIntoWaitlist: waitlistMembers.length > 0,
    },
    t,
  )
}
